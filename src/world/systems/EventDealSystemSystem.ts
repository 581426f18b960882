/** Deals the events of a day one after another: shows each, waits for the player's answer, and lets it come true. */
import { late } from "../../core/late";
import { GameLog } from "../../core/log/GameLog";
import { ChooseType, EventType } from "../../core/vocabulary/events";
import { GameUIEvents } from "../../core/vocabulary/GameUIEvents";
import type { EventRow } from "../../data/tables/rows";
import { SystemBase } from "../../ecs/SystemBase";
import { conditions, values } from "../../rules/conditions/registered";
import { tables } from "../../rules/data";
import { takeAnswer } from "../../rules/day/answers";
import { offerPeople } from "../../rules/day/rescue";
import type { EventCard } from "../../rules/events/EventCard";
import { EventQueue } from "../../rules/events/EventQueue";
import { ConditionMgr } from "../../rules/language/ConditionMgr";
import { FunctionMgr } from "../../rules/language/FunctionMgr";
import { RunHelper } from "../../rules/RunHelper";
import { DealState, EventDealComponent } from "../../rules/state/EventDealComponent";
import type { MainDataComponent } from "../../rules/state/MainDataComponent";
import type { EventRecord } from "../../rules/state/records";
import { boldSpans } from "../../rules/text/boldSpans";
import { EventTextFormatter } from "../../rules/text/EventTextFormatter";
import { NextPage } from "../../rules/words";

export class EventDealSystemSystem extends SystemBase {
  override systemName = "EventDealSystemSystem";

  override Init() {
    ConditionMgr.Register(conditions, values);
  }

  override FixedUpdate() {
    const deal = this.world.GetSingleComponent(EventDealComponent);
    const main = RunHelper.GetMainCom();
    if (!deal || !main) return;
    if (deal.startDeal) {
      deal.isDealing = true;
      try {
        this.dealEvents(deal, main);
      } finally {
        deal.isDealing = false;
      }
    }
    if (deal.startDealDayEndFun) this.closeDay(deal);
  }

  /** Goes on until the player is asked, or nothing is left. */
  private dealEvents(deal: EventDealComponent, main: MainDataComponent) {
    while (deal.state !== DealState.waiting) {
      const event = deal.events[deal.nowIndex];
      if (!event) {
        const next = deal.dailyEvents.shift();
        if (next) EventQueue.AddNewEvent(next.id, next.target);
        else {
          deal.startDeal = false;
          deal.nowIndex = 0;
          return;
        }
        continue;
      }
      const ground = late.GetUI("BgUI");
      if (ground.isShown) ground.Init(event);
      const card = tables().event.GetEventCard(event.id);
      if (!card) throw new Error(`There is no event ${event.id}`);
      if (deal.state === DealState.start) this.show(deal, main, event, card);
      // Some screens have answered already.
      if (deal.state === DealState.answered) this.comeTrue(deal, main, event, card);
    }
  }

  private show(deal: EventDealComponent, main: MainDataComponent, event: EventRecord, card: EventCard) {
    const { Fun, Type, ChooseType: type } = card.eventData;
    deal.dealtEvents.push(event);
    deal.InitChooseCards(event.id, event.target);
    deal.state = DealState.waiting;
    EventQueue.FillEventChars(event);
    this.run(Fun, event);
    if (Type === EventType.SaveMan) offerPeople(card);
    if (type === ChooseType.Auto) {
      deal.state = DealState.answered;
      event.choose = deal.AutoChoose()?.ID ?? event.choose;
      return;
    }
    if (type === ChooseType.Diary) this.write(deal, main, event);
    if (type === ChooseType.End) this.tellEnding(deal, main, event, card);
    GameUIEvents.IngameEventsDeal.Trigger(event);
  }

  /** Into the diary, behind what it has already. */
  private write(deal: EventDealComponent, main: MainDataComponent, event: EventRecord) {
    const row = deal.AutoChoose();
    if (!row) return;
    main.AddStr(NextPage);
    if (row.Info) main.AddStr(textOf(row, event));
    this.run(row.Fun, event);
  }

  private tellEnding(deal: EventDealComponent, main: MainDataComponent, event: EventRecord, card: EventCard) {
    const row = deal.AutoChoose();
    main.endEventID = card.eventData.ID;
    main.endEventBgRes = card.eventData.ChooseIcon;
    main.endEventTextRes = card.eventData.Choose;
    if (!row) return;
    if (row.Info) for (const page of textOf(row, event).split(NextPage)) main.AddEndStr(page);
    this.run(row.Fun, event);
  }

  private comeTrue(deal: EventDealComponent, main: MainDataComponent, event: EventRecord, card: EventCard) {
    const { ChooseType: type, Type } = card.eventData;
    const chosen = takeAnswer(type, deal, main, event);
    if (chosen) event.choose = chosen.ID;
    else if (type === ChooseType.Single) GameLog.Warn("没有这个选项", event.id, deal.choose);

    const row = card.GetChooseByID(event.choose);
    if (row) {
      this.run(row.Fun, event);
      tell(card, row, event);
    }
    main.dayEvents[main.day] ??= [];
    main.dayEvents[main.day].push(event);
    if (Type === EventType.Adventure) RunHelper.GetUnit(event.target)?.advEvent.push(event);
    deal.state = DealState.start;
    deal.nowIndex++;
  }

  /** What outings have brought is settled when their people are back. */
  private closeDay(deal: EventDealComponent) {
    for (; deal.nowIndex < deal.events.length; deal.nowIndex++) {
      const event = deal.events[deal.nowIndex];
      const card = tables().event.GetEventCard(event.id);
      if (!card || card.eventData.Type === EventType.Adventure) continue;
      this.run(card.GetChooseByID(event.choose)?.DayEndFun ?? "", event);
      this.run(card.eventData.DayEndFun, event);
    }
    deal.startDealDayEndFun = false;
    deal.nowIndex = 0;
  }

  private run(effects: string, event: EventRecord) {
    FunctionMgr.BatchDoFuns(this.world, effects, event.target, event.uuid);
  }
}

const textOf = ({ Info, Color }: EventRow, event: EventRecord) =>
  boldSpans(EventTextFormatter.GetEventStr(Info, event), Color);

function tell({ eventData: { Name, Info, Type } }: EventCard, row: EventRow, event: EventRecord) {
  if (!GameLog.IsNeedDebug(1, "")) return; // to fill in a text that nobody reads takes time
  const outside = Type === EventType.Adventure ? "探险" : "";
  const plain = (effects: string) => effects.replaceAll(";", "");
  GameLog.Log(`${outside}[${EventTextFormatter.GetTargetName(event.target)}:${Name}]`);
  GameLog.Log(
    `[内容:${EventTextFormatter.GetEventStr(Info, event, false)}][选择:${row.ID}${row.Info}]` +
      `[执行:${plain(row.Fun)}][结束执行:${plain(row.DayEndFun)}]`,
  );
}
