/** What the machine of a day is made of: states with an action each, and lines between them with conditions. */
import type { RuleStateMachine } from "./RuleStateMachine";

export const RuleNodeType = { ActionNode: 0, LogicNode: 1, ConditionNode: 2 } as const;
export const RuleResult = { Failed: 0, Succeeded: 1, Running: 2 } as const;
export type RuleResult = (typeof RuleResult)[keyof typeof RuleResult];

export const resultOf = (holds: boolean): RuleResult => (holds ? RuleResult.Succeeded : RuleResult.Failed);

export abstract class RuleNode {
  /** Set by whoever builds the machine, as is the name. */
  handle!: RuleStateMachine;
  name = "";
}

export abstract class RuleConditionNode extends RuleNode {
  readonly type = RuleNodeType.ConditionNode;
  numValue = 0;
  strValue = "";
  /** It passes when it fails. */
  negation = false;

  /** Seconds of game time. */
  abstract Visit(dt: number): RuleResult;
}

export abstract class RuleLogicNode extends RuleNode {
  readonly type = RuleNodeType.LogicNode;

  abstract Visit(dt: number): RuleResult;
}

export abstract class RuleActionNode extends RuleNode {
  readonly type = RuleNodeType.ActionNode;
  /** It works all the time, whatever the state is. */
  isParallel = false;

  Enter() {}
  /** Once a step. Its state is left only after a success. */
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
  /** The first one that passes is taken. */
  lines: RuleTransition[] = [];
  /** The last visit of the action was a success. */
  isDone = false;

  constructor(
    readonly id: number,
    readonly action: RuleActionNode,
  ) {}
}
