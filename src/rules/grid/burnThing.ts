/** Burns an item that a screen has taken out of its grid, and removes it from the run, wherever it was. */
import { runEffect } from "../language/effectClasses";
import { nowRun } from "../run/now";
import { Call } from "../words";
export function burnThing(id: string) {
  runEffect(Call.Burn, `${id},0`);
  const main = nowRun()?.main;
  if (!main) return;
  for (const items of [main.ware.items, main.safeBox]) {
    const at = items.findLastIndex((item) => item.id === id);
    if (at < 0) continue;
    items.splice(at, 1);
    return;
  }
  // A newly gained entry may stand for several items: "Wood*2".
  const at = main.newItem.findLastIndex((entry) => entry.split("*")[0] === id);
  if (at < 0) return;
  const left = Number(main.newItem[at].split("*")[1] ?? 1) - 1;
  main.newItem.splice(at, 1, ...(left > 0 ? [`${id}*${left}`] : []));
}
