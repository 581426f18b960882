/** Describes the state of a run and its people as text, for testers. */
import { tables } from "../../rules/data";
import type { Run } from "../../rules/run/Run";
import type { UnitComponent } from "../../rules/state/UnitComponent";
import { nameOf } from "../../rules/text/names";

/** All values that are set and not 0. */
const values = (sp: Record<string, unknown>) =>
  Object.keys(sp)
    .sort()
    .filter((key) => sp[key])
    .map((key) => `[${key}]=${sp[key]},`)
    .join("");

/** Each kind of item once, with its count. */
function itemCounts(ids: readonly string[]) {
  const counts = new Map<string, number>();
  for (const id of ids) counts.set(id, (counts.get(id) ?? 0) + 1);
  return [...counts].map(([id, count]) => `[${id} ${tables().item.GetByKey(id)?.Name}=${count}]`).join("");
}

export function describeRun({ main, people, alive, atHome }: Run) {
  return [
    `【这一局】天数 day=${main.day}`,
    `存活 lifeCount=${alive.length}`,
    `洞内人数 StayMan=${atHome.length}`,
    values(main.sp),
    `仓库 ${itemCounts(main.ware.items.map(({ id }) => id))}`,
    ...people.map(describe),
  ].join("\n");
}

function describe(man: UnitComponent) {
  const [days, events] = [man.OutsideDayRange, man.OutSideEventRange].map(([from, to]) => `${from},${to}]`);
  return [
    `【${nameOf(man.id)}】`,
    `水WaterLevel=${man.WaterLevel}/${man.MaxWaterLevel}  饱FullLevel=${man.FullLevel}/${man.MaxFullLevel} ` +
      `精力Energy=${man.Energy}/${man.MaxEnergy} 心情Mood=${man.Mood}/${man.MaxMood} 生命Hp=${man.Hp}`,
    `发疯 isCrazy=${man.isCrazy}  死亡 isDead=${man.isDead}`,
    `在外 isOutside=${man.isOutside}  生病 isSick=${man.isSick}`,
    `智力INT=${man.INT}  力量STR=${man.STR}  精神SPI=${man.SPI}`,
    `出行天数范围 [${days} 出行天数 [${man.OutsideDay}] 出行事件范围 [${events} 出行事件 ${man.OutsideEvent}`,
    `受冻 coldLevel=${man.coldLevel}`,
    values(man.sp),
    `人携带:${itemCounts(man.bag)}`,
    "",
  ].join("\n");
}
