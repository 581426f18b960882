/** How the screens of the camp write what they all show. */
import { ResPath } from "../../core/res/ResPath";
import type { ResearchRow } from "../../data/tables/rows";
import type { TimedWork } from "../../rules/camp/TimedWork";
import { tables } from "../../rules/data";
import type { Controller, PictureLoader, Widget } from "../../toolkit/widgets";
import { GameHelper } from "../../ui/GameHelper";

/** "升级战利品箱_1" is about the 战利品箱. */
export const facilityName = ({ Name }: ResearchRow) => Name.split("_")[0].replace("升级", "");

/** Of buildings that have grown so far; safes never do. */
export const isTower = (type: string, level: number) => level > 4 && type !== "SafeBox";

const ARROW = "<img src='ui://InGameUI/becomes' style='width:44px;height:33px'/>";
/**
 * "战利品箱格子数12->16": without the name, which stands beside it, and the new number is the larger one. In a narrow place
 * the numbers stand below the words.
 */
export function gives(row: ResearchRow, isNarrow = false) {
  const [what, from, to] = row.Info.replace(facilityName(row), "").split(/(\d+)->/);
  if (!to) return row.Info;
  const [gap, small, large] = isNarrow ? ["<br/>", 32, 38] : [" ", 38, 46];
  return `${what}${gap}[size=${small}][color=#7a5a30]${from}[/color][/size] ${ARROW} [size=${large}][color=#2f6a12]${to}[/color][/size]`;
}

/** What it costs to have it done at once. */
export const priceOf = (work: TimedWork) => (work.isFree ? "本次免费" : `x${work.price}`);

interface Tile {
  m_Icon: PictureLoader;
  m_Quality: Controller;
}
/** A thing on the colour of its quality; `button` is what tells more when it is tapped. */
export function showItem(tile: Tile, id: string, button: Widget) {
  const row = tables().item.GetByKey(id);
  tile.m_Icon.url = ResPath.GetIcon(row?.Res ?? id);
  tile.m_Quality.select(row?.Quality ?? 0);
  button.onClick(() => GameHelper.ShowItemTipUI(id));
}
