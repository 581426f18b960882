/** Effects at the start and at the end of an outing. */
import { theRun } from "../run/now";
import { Call, ManKey } from "../words";
import { itemNotesOf } from "./changing";
import { effect } from "./effect";

/** A number from the lower end of the range to just below the upper end. */
function drawFrom(range: readonly number[], luck: number) {
  const [low, high] = [Math.min(...range), Math.max(...range)];
  return low + Math.floor(luck * (high - low));
}

/** `GoAdventure(Limei)`: starts the preparation of an outing. The player then chooses its destination and the items. */
export const GoAdventureFunction = effect(Call.GoAdventure, ({ funStr }) => {
  const { main } = theRun();
  const unit = theRun().unit(funStr);
  if (!unit) return;
  unit.isAdventure = unit.isOutside = 1;
  const [days, events] = unit.luck;
  unit.OutsideDay = drawFrom(unit.OutsideDayRange, days);
  unit.OutsideEvent = drawFrom(unit.OutSideEventRange, events);
  unit.sp[ManKey.AdvTag] = unit.sp[ManKey.WentOut] = 1;
  unit.sp[ManKey.AtHome] = unit.Energy;
  unit.Defence = unit.MaxDefence;
  unit.eatenOutside = [];
  main.goOutMan = unit.id;
});

/**
 * `ReturnBag()`: moves all items that the survivor carries to the newly gained ones. The event only lists those that he
 * had taken along from the camp.
 */
export const ReturnBagFunction = effect(
  Call.ReturnBag,
  (call) => {
    const unit = theRun().unit(call.target);
    if (!unit) return;
    const { bag, takeOutItemList } = unit;
    itemNotesOf(call).gained.push(...takeOutItemList.filter((id) => bag.includes(id)));
    theRun().main.newItem.push(...bag);
    unit.bag = [];
  },
  { debug: false },
);

/** `LoseTakenItems()`: lists the items that the survivor has taken along as lost in the event's text. */
export const LoseTakenItemsFunction = effect(
  Call.LoseTakenItems,
  (call) => {
    itemNotesOf(call).lost.push(...(theRun().unit(call.target)?.takeOutItemList ?? []));
  },
  { debug: false },
);
