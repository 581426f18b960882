/** Parts of the day's state machine: states with one action each, and transitions with conditions. */
import type { RuleStateMachine } from "./RuleStateMachine";

export const RuleNodeType = { ActionNode: 0, LogicNode: 1, ConditionNode: 2 } as const;
export const RuleResult = { Failed: 0, Succeeded: 1, Running: 2 } as const;
export type RuleResult = (typeof RuleResult)[keyof typeof RuleResult];

export const resultOf = (holds: boolean): RuleResult => (holds ? RuleResult.Succeeded : RuleResult.Failed);

export abstract class RuleNode {
  /** The machine that contains this node; set with `name` when the machine is built. */
  handle!: RuleStateMachine;
  name = "";
}

export abstract class RuleConditionNode extends RuleNode {
  readonly type = RuleNodeType.ConditionNode;
  numValue = 0;
  strValue = "";
  /** Inverts the result of the condition. */
  negation = false;

  /** `dt` is in seconds of game time. */
  abstract Visit(dt: number): RuleResult;
}

export abstract class RuleLogicNode extends RuleNode {
  readonly type = RuleNodeType.LogicNode;

  abstract Visit(dt: number): RuleResult;
}

export abstract class RuleActionNode extends RuleNode {
  readonly type = RuleNodeType.ActionNode;
  /** The action runs all the time, independent of the current state. */
  isParallel = false;

  Enter() {}
  /** Called once per step. The state can only be left after this has succeeded. */
  Visit(_dt: number): RuleResult {
    return RuleResult.Succeeded;
  }
  Exit() {}
}

export class RuleTransition {
  conditions: RuleConditionNode[] = [];

  constructor(public targetId = 0) {}
}

export class RuleState {
  /** Transitions to other states. The first one whose conditions hold is taken. */
  lines: RuleTransition[] = [];
  /** The last `Visit` of the action succeeded. */
  isDone = false;

  constructor(
    readonly id: number,
    readonly action: RuleActionNode,
  ) {}
}
