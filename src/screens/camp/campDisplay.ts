/** Texts and item tiles that several screens of the camp show. */
import { ResPath } from "../../core/res/ResPath";
import type { ResearchRow } from "../../data/tables/rows";
import type { TimedWork } from "../../rules/camp/TimedWork";
import { tables } from "../../rules/data";
import type { Controller, PictureLoader, Widget } from "../../toolkit/widgets";
import { GameHelper } from "../../ui/GameHelper";

/** Name of the facility, from a row's name: "升级战利品箱_1" gives "战利品箱". */
export const facilityName = ({ Name }: ResearchRow) => Name.split("_")[0].replace("升级", "");

/** Whether the building's picture is that of a tower. Safe boxes never grow into one. */
export const isTower = (type: string, level: number) => level > 4 && type !== "SafeBox";

const ARROW = "<img src='ui://InGameUI/becomes' style='width:44px;height:33px'/>";
/**
 * What the next level changes, from an info such as "战利品箱格子数12->16". The facility's name is left out, as it is shown
 * beside the text, and the new number is larger than the old one. In narrow places the numbers have a line of their own.
 */
export function levelUpText(row: ResearchRow, isNarrow = false) {
  const [what, from, to] = row.Info.replace(facilityName(row), "").split(/(\d+)->/);
  if (!to) return row.Info;
  const [gap, small, large] = isNarrow ? ["<br/>", 32, 38] : [" ", 38, 46];
  return `${what}${gap}[size=${small}][color=#7a5a30]${from}[/color][/size] ${ARROW} [size=${large}][color=#2f6a12]${to}[/color][/size]`;
}

export const finishPriceText = (work: TimedWork) => (work.isFree ? "本次免费" : `x${work.price}`);

interface ItemTile {
  m_Icon: PictureLoader;
  m_Quality: Controller;
}
/** Shows an item on the colour of its quality; a tap on `button` shows more about it. */
export function showItemTile(tile: ItemTile, id: string, button: Widget) {
  const row = tables().item.GetByKey(id);
  tile.m_Icon.url = ResPath.GetIcon(row?.Res ?? id);
  tile.m_Quality.select(row?.Quality ?? 0);
  button.onClick(() => GameHelper.ShowItemTipUI(id));
}
