/**
 * `ManBag(Can+1)`, `ManBag(Limei,Tag_Drink-1)`: adds or removes items that a survivor carries. With "@" he uses them:
 * `ManBag(Tag_Food@1)`.
 */
import { GameLog } from "../../core/log/GameLog";
import { checkItem } from "../conditions/items";
import { tables } from "../data";
import { ConditionMgr } from "../language/ConditionMgr";
import type { FunCallRecord } from "../language/FunCallRecord";
import { splitAtFirst } from "../language/text";
import { KeyboardCarried } from "../linke";
import { nextRandom, theRun } from "../run/now";
import type { UnitComponent } from "../state/UnitComponent";
import { Call, Equipment, Id, ItemTag, Tag } from "../words";
import { itemNotesOf, repeat, splitTarget } from "./changing";
import { EatFunction } from "./EatFunction";
import { effect } from "./effect";
import { drawGain, findableExceptHeld, moveItems, pickMatching } from "./items";
import { storedIds } from "./WareFunctionHandler";

/** Risk that a tool breaks, by how much it exceeds what the task requires. */
const breakRisks = [
  { above: 0.5, risk: 0.1 },
  { above: 0, risk: 0.2 },
  { above: -0.1, risk: 0.3 },
  { above: -0.5, risk: 0.5 },
];
const WORST_BREAK_RISK = 0.75;
const supplies = [ItemTag.Food, ItemTag.Drink, ItemTag.Fruits, ItemTag.Medicine].map((tag) => Tag + tag);

/** Removes the last matching item that the survivor carries. */
function SubOneItem({ bag }: UnitComponent, word: string) {
  const at = bag.lastIndexOf(pickMatching(bag, word) ?? "");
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

/** Items that the survivor can find. The gamer finds his keyboard before other items without a kind of their own. */
function findableBy({ id }: UnitComponent, tag: string, held: readonly string[]) {
  const wantsKeyBoard = tag === ItemTag.Item && id === Id.Linke && !KeyboardCarried();
  return wantsKeyBoard ? [Id.KeyBoard] : findableExceptHeld(tag, held);
}

function useItems(unit: UnitComponent, word: string, value: string, call: FunCallRecord) {
  const { lost } = itemNotesOf(call);
  const tool = { [Equipment.MainWeapon]: unit.Weapon, [Equipment.DigEquipment]: unit.Drill }[word];
  if (tool) {
    const spare = unit.Attack - Number.parseFloat(value);
    const risk = breakRisks.find(({ above }) => spare > above)?.risk ?? WORST_BREAK_RISK;
    const broken = nextRandom() < risk && SubOneItem(unit, tool);
    if (broken) lost.push(broken);
  }
  if (supplies.includes(word))
    repeat(ConditionMgr.GetDynamicValue(value), () => {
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
      const { who = call.target, changes: text } = splitTarget(call.funStr);
      const unit = theRun().unit(who);
      if (!unit) return;
      if (ManBagFunctionHandler.debug) GameLog.Warn(who, "道具变化:", text);
      const wear = splitAtFirst(text, ["@"]);
      if (wear) useItems(unit, wear.key, wear.value, call);
      moveItems(call, text, {
        "-": (word) => () => SubOneItem(unit, word),
        "+": (word) => {
          const held = [...storedIds(), ...unit.bag];
          const id = drawGain(word, held, (tag) => findableBy(unit, tag, held));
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
