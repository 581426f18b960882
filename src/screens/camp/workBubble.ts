/** The bubble over a building in the camp: the current work there, and the time that is left. */
import { ResPath } from "../../core/res/ResPath";
import { camp } from "../../rules/camp/Camp";
import { amountOf } from "../../rules/camp/costs";
import type { Order } from "../../rules/camp/Order";
import type { TimedWork } from "../../rules/camp/TimedWork";
import { tables } from "../../rules/data";
import type { CampWorkCom } from "../../ui/bindings/InGameUI";
import { GameHelper } from "../../ui/GameHelper";

interface ShownWork {
  icon: string;
  work: TimedWork;
  /** The product is finished, and waits to be taken. */
  isDone?: boolean;
}

const pictureOf = (id: string) => ResPath.GetIcon(tables().item.GetByKey(id)?.Res ?? id);
const TOOLS_ICON = ResPath.GetToolkit_Icon("tools");
const TURTLE_ICON = ResPath.GetToolkit_Icon("turtle");

/** Picks the order to show: one that waits to be taken, or else the one that is ready next. */
function pickOrder(orders: readonly Order[], iconOf: (order: Order) => string): ShownWork | null {
  const done = orders.find(({ isDone }) => isDone);
  const [next] = orders.filter(({ isRunning }) => isRunning).sort((a, b) => a.secondsLeft - b.secondsLeft);
  const work = done ?? next;
  return work ? { work, icon: iconOf(work), isDone: work.isDone } : null;
}

function workAt(key: string): ShownWork | null {
  const productIcon = ({ product }: Order) => pictureOf(amountOf(product).id);
  if (key === "Workbench") return pickOrder(camp.makings, productIcon);
  if (key === "Entrust")
    return pickOrder(camp.errands, (errand) => (errand.isDone ? productIcon(errand) : TURTLE_ICON));
  const work = camp.facility(key);
  return work.isRunning ? { work, icon: TOOLS_ICON } : null;
}

/** Call it after all work whose time is over has been finished. `key` is that of the building. */
export function showWorkBubble(bubble: CampWorkCom, key: string) {
  const shown = workAt(key);
  bubble.visible = shown !== null;
  if (!shown) return;
  const { icon, work, isDone } = shown;
  bubble.m_state.page = isDone ? "done" : "runs";
  bubble.m_icon.url = icon;
  bubble.m_time.text = isDone ? "好了" : GameHelper.getTimeStr(work.secondsLeft);
}
