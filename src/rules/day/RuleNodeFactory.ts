/** Creates the nodes of the state machine by name. */
import { GameLog } from "../../core/log/GameLog";
import {
  AlwaysFailNode,
  AlwaysSucceedNode,
  AnyStateAction,
  RuleDay4DealAction,
  RunSpPositiveNode,
} from "./nodes/basic";
import { DayBeginAction } from "./nodes/DayBeginAction";
import { DayEventsAction } from "./nodes/DayEventsAction";
import { DayWrapUpAction } from "./nodes/DayWrapUpAction";
import { EventDealWaitAction } from "./nodes/EventDealWaitAction";
import { GameStartChooseAction } from "./nodes/GameStartChooseAction";
import { MapCreateAction } from "./nodes/MapCreateAction";
import { RunEndAction } from "./nodes/RunEndAction";

const nodes = [
  RunSpPositiveNode,
  AlwaysFailNode,
  AlwaysSucceedNode,
  AnyStateAction,
  DayBeginAction,
  DayEventsAction,
  EventDealWaitAction,
  RuleDay4DealAction,
  DayWrapUpAction,
  RunEndAction,
  MapCreateAction,
  GameStartChooseAction,
];

export class RuleNodeFactory {
  static GetNodeByName(name: string) {
    const Node = nodes.find(({ NodeName }) => NodeName === name);
    if (!Node) {
      GameLog.Log(`无法创建对应节点${name}`);
      return null;
    }
    return Object.assign(new Node(), { name });
  }
}
