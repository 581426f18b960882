/** Somebody goes out, and what he carried comes home. */
import { theRun } from "../run/now";
import { Call, ManKey } from "../words";
import { notesOf } from "./changing";
import { effect } from "./effect";

/** From the lower end to below the upper one. */
function drawFrom(range: readonly number[], luck: number) {
  const [low, high] = [Math.min(...range), Math.max(...range)];
  return low + Math.floor(luck * (high - low));
}

/** `GoAdventure(Limei)`: where to, and with what, the player chooses afterwards. */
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
  main.goOutMan = unit.id;
});

/** `ReturnBag()`: all that he carries is there to be put away; of what he had taken along, the event tells. */
export const ReturnBagFunction = effect(
  Call.ReturnBag,
  (call) => {
    const unit = theRun().unit(call.target);
    if (!unit) return;
    const { bag, takeOutItemList } = unit;
    notesOf(call).gained.push(...takeOutItemList.filter((id) => bag.includes(id)));
    theRun().main.newItem.push(...bag);
    unit.bag = [];
  },
  { debug: false },
);

/** `LoseTakenItems()`: the event tells that he took them along. */
export const LoseTakenItemsFunction = effect(
  Call.LoseTakenItems,
  (call) => {
    notesOf(call).lost.push(...(theRun().unit(call.target)?.takeOutItemList ?? []));
  },
  { debug: false },
);
