/**
 * `DelayEvent(Qiyu_Radio2,3)`, `DelayEvent(Qiyu_Radio2,Random(2,5))`: adds an event after some days; after 0 days it
 * comes this evening.
 */
import { GameLog } from "../../core/log/GameLog";
import { ChooseType } from "../../core/vocabulary/events";
import { tables } from "../data";
import { EventQueue } from "../events/EventQueue";
import type { EffectClass } from "../language/EffectClass";
import { ParseFun } from "../language/text";
import { nextRandom } from "../run/now";
import { Call, Value } from "../words";
import { postponeEvent } from "./addingEvents";

function parseDelay(text: string) {
  const [id, ...delay] = text.split(",");
  return { id, delay: delay.join(",") };
}

function daysOf(delay: string) {
  if (!delay.includes(Value.Random)) return Number(delay);
  const [first, second] = ParseFun(delay)[1].split(",").map(Number);
  return first + Math.floor((second - first) * nextRandom());
}

export const DelayEventFunction: EffectClass = {
  FunName: Call.DelayEvent,
  debug: true,

  Init(_world, call) {
    const { id, delay } = parseDelay(call.funStr);
    call.t1 = daysOf(delay) + 1;
    GameLog.Log(call.t1, "天后触发事件", id);
  },
  FunctionDo() {},

  /** Adds the event when its day has come: at once if it needs no answer, else when events are dealt again. */
  FunctionDayDeal(_world, call) {
    call.t1--;
    const { id } = parseDelay(call.funStr);
    GameLog.Log("延迟事件", id, "还有天数", call.t1);
    if (!(call.t1 <= 0)) return;
    call.isOK = true;
    const card = tables().event.GetEventCard(id);
    if (!card) GameLog.Warn(`延迟事件${id} 请检查事件id是否正确`);
    else if (card.eventData.ChooseType === ChooseType.Auto)
      EventQueue.AddNewEvent(id, call.target, call.eventuuId);
    else {
      GameLog.Log(`【预存事件 ${id} ${card.eventData.Name}】`);
      postponeEvent(card, call.target, call.eventuuId);
    }
  },
};
