/** `ApplyOtherChoices()`: also applies the choices of the event that the player didn't take. */
import { FunctionMgr } from "../language/FunctionMgr";
import { theRun } from "../run/now";
import { Call } from "../words";
import { eventOf } from "./changing";
import { effect } from "./effect";

export const ApplyOtherChoicesFunction = effect(
  Call.ApplyOtherChoices,
  (call, world) => {
    const event = eventOf(call);
    if (!event) return;
    for (const group of theRun().deal.chooseCards) {
      const isChosen = group.eventData.some(({ ID }) => ID === event.choose);
      if (isChosen || !group.IsReady()) continue;
      const { Fun, DayEndFun } = group.GetData();
      for (const text of [Fun, DayEndFun]) FunctionMgr.BatchDoFuns(world, text, call.target, call.eventuuId);
    }
  },
  { debug: false },
);
