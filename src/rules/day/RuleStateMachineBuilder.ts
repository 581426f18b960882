/** Builds the machine that leads through a run, day after day. */
import { AnyStateAction, RuleDay4DealAction, RunSpPositiveNode } from "./nodes/basic";
import { DayBeginAction } from "./nodes/DayBeginAction";
import { DayEventsAction } from "./nodes/DayEventsAction";
import { DayWrapUpAction } from "./nodes/DayWrapUpAction";
import { EventDealWaitAction } from "./nodes/EventDealWaitAction";
import { GameStartChooseAction } from "./nodes/GameStartChooseAction";
import { MapCreateAction } from "./nodes/MapCreateAction";
import { RunEndAction } from "./nodes/RunEndAction";
import { RuleActionNode, RuleConditionNode, type RuleNode, RuleState, RuleTransition } from "./RuleNode";
import { RuleNodeFactory } from "./RuleNodeFactory";
import { RuleStateMachine } from "./RuleStateMachine";

const DAY = "RuleDay";
const ANY = 1;
const START = 2;

/** Where a state leads: the first line whose condition holds is taken. */
type Line = readonly [to: number, condition?: string];
const states: readonly (readonly [id: number, action: string, ...lines: Line[]])[] = [
  [ANY, AnyStateAction.NodeName],
  [START, MapCreateAction.NodeName, [12]],
  [7, DayBeginAction.NodeName, [8]],
  [8, DayEventsAction.NodeName, [9]],
  [9, EventDealWaitAction.NodeName, [10]],
  [10, RuleDay4DealAction.NodeName, [11]],
  [11, DayWrapUpAction.NodeName, [13, RunSpPositiveNode.NodeName], [7]],
  [12, GameStartChooseAction.NodeName, [7]],
  [13, RunEndAction.NodeName],
];

export class RuleStateMachineBuilder {
  /** A new one each time; null for a name that there isn't. */
  static GetFSM(name: string) {
    if (name !== DAY) return null;
    const machine = new RuleStateMachine();
    machine.anyStateId = ANY;
    machine.startStateId = START;
    machine.states = states.map(([id, action, ...lines]) => {
      const state = new RuleState(id, node(machine, action, RuleActionNode));
      state.lines = lines.map(([to, condition]) => {
        const line = new RuleTransition(to);
        if (condition) line.conditions = [node(machine, condition, RuleConditionNode)];
        return line;
      });
      return state;
    });
    return machine;
  }
}

function node<Kind extends RuleNode>(handle: RuleStateMachine, name: string, Kind: abstract new () => Kind) {
  const made: RuleNode | null = RuleNodeFactory.GetNodeByName(name);
  if (!(made instanceof Kind)) throw new Error(`${name} can't stand there`);
  made.handle = handle;
  return made;
}
