/** What a survivor carries: `ManBag(Can+1)`, `ManBag(Limei,Tag_Drink-1)`; with "@" he uses it up: `ManBag(Tag_Food@1)`. */

import { GameLog } from "../../core/log/GameLog";
import { checkItem } from "../conditions/items";
import { tables } from "../data";
import { ConditionMgr } from "../language/ConditionMgr";
import type { FunCallRecord } from "../language/FunCallRecord";
import { splitAtFirst } from "../language/text";
import { KeyboardCarried } from "../linke";
import { chance, theRun } from "../run/now";
import type { UnitComponent } from "../state/UnitComponent";
import { Call, Equipment, Id, ItemTag, Tag } from "../words";
import { notesOf, parted, times } from "./changing";
import { EatFunction } from "./EatFunction";
import { effect } from "./effect";
import { drawnByWeight, findableBeside, moveItems, oneOf } from "./items";
import { storedIds } from "./WareFunctionHandler";

/** How likely a tool breaks that is so much better than the task asks for. */
const breaking = [
  { above: 0.5, risk: 0.1 },
  { above: 0, risk: 0.2 },
  { above: -0.1, risk: 0.3 },
  { above: -0.5, risk: 0.5 },
];
const breakingAtWorst = 0.75;
const supplies = [ItemTag.Food, ItemTag.Drink, ItemTag.Fruits, ItemTag.Medicine].map((tag) => Tag + tag);

/** The last one first. */
function SubOneItem({ bag }: UnitComponent, word: string) {
  const at = bag.lastIndexOf(oneOf(bag, word) ?? "");
  return at < 0 ? null : bag.splice(at, 1)[0];
}

function add({ bag }: UnitComponent, id: string) {
  if (!tables().item.HasKey(id)) {
    GameLog.Warn(`没有这个物品：${id}`);
    return null;
  }
  bag.push(id);
  return id;
}

/** A gamer finds his keyboard before anything else of that kind. */
function findableBy({ id }: UnitComponent, tag: string, held: readonly string[]) {
  const wantsKeyBoard = tag === ItemTag.Item && id === Id.Linke && !KeyboardCarried();
  return wantsKeyBoard ? [Id.KeyBoard] : findableBeside(tag, held);
}

function use(unit: UnitComponent, word: string, value: string, call: FunCallRecord) {
  const { lost } = notesOf(call);
  const tool = { [Equipment.MainWeapon]: unit.Weapon, [Equipment.DigEquipment]: unit.Drill }[word];
  if (tool) {
    const spare = unit.Attack - Number.parseFloat(value);
    const risk = breaking.find(({ above }) => spare > above)?.risk ?? breakingAtWorst;
    const broken = chance() < risk && SubOneItem(unit, tool);
    if (broken) lost.push(broken);
  }
  if (supplies.includes(word))
    times(ConditionMgr.GetDynamicValue(value), () => {
      const id = SubOneItem(unit, word);
      if (!id) return;
      EatFunction.Take(unit, id, call.eventuuId);
      lost.push(id);
    });
}

export const ManBagFunctionHandler = {
  ...effect(
    Call.ManBag,
    (call) => {
      const { who = call.target, deed: text } = parted(call.funStr);
      const unit = theRun().unit(who);
      if (!unit) return;
      if (ManBagFunctionHandler.debug) GameLog.Warn(who, "道具变化:", text);
      const wear = splitAtFirst(text, ["@"]);
      if (wear) use(unit, wear.key, wear.value, call);
      moveItems(call, text, {
        "-": (word) => () => SubOneItem(unit, word),
        "+": (word) => {
          const held = [...storedIds(), ...unit.bag];
          const id = drawnByWeight(word, held, (tag) => findableBy(unit, tag, held));
          return () => id && add(unit, id);
        },
      });
    },
    { debug: false },
  ),
  SubOneItem,

  Check(text: string) {
    const parts = splitAtFirst(text, ["+", "-", "@"]);
    if (!parts) GameLog.Warn(`Fun_ManBag 存在未定义符号风险${text}`);
    return (
      parts !== null &&
      (Object.hasOwn(Equipment, parts.key) || checkItem("Fun_ManBag", parts.key)) &&
      ConditionMgr.CheckDynamicValue(parts.value, true)
    );
  },
};
