/** Small nodes that only check something, or do nothing. */
import { nowRun, theRun } from "../../run/now";
import { RuleActionNode, RuleConditionNode, RuleLogicNode, RuleResult, resultOf } from "../RuleNode";

/** Whether the run has ended, lost or won. */
export const isRunOver = () => nowRun()?.isOver ?? false;

export class RunSpPositiveNode extends RuleConditionNode {
  static readonly NodeName = "RunIsOver";

  Visit() {
    return resultOf(isRunOver());
  }
}

export class AlwaysFailNode extends RuleConditionNode {
  static readonly NodeName = "Never";

  Visit() {
    return RuleResult.Failed;
  }
}

export class AlwaysSucceedNode extends RuleLogicNode {
  static readonly NodeName = "Always";

  Visit() {
    return RuleResult.Succeeded;
  }
}

export class AnyStateAction extends RuleActionNode {
  static readonly NodeName = "AnyState";
}

/** Waits until all events of the day have been dealt. */
export class RuleDay4DealAction extends RuleActionNode {
  static readonly NodeName = "RuleDay4Deal";

  override Visit() {
    return resultOf(!theRun().deal.startDeal);
  }
}
