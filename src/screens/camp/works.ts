/** The bubble over a building: what is being made there, and how long it takes. */
import { ResPath } from "../../core/res/ResPath";
import { camp } from "../../rules/camp/Camp";
import type { Order } from "../../rules/camp/Order";
import type { TimedWork } from "../../rules/camp/TimedWork";
import { amountOf } from "../../rules/camp/things";
import { tables } from "../../rules/data";
import type { CampWorkCom } from "../../ui/bindings/InGameUI";
import { GameHelper } from "../../ui/GameHelper";

interface Shown {
  icon: string;
  work: TimedWork;
  /** It waits to be taken. */
  isDone?: boolean;
}

const pictureOf = (id: string) => ResPath.GetIcon(tables().item.GetByKey(id)?.Res ?? id);
const TOOLS = ResPath.GetToolkit_Icon("tools");
const TURTLE = ResPath.GetToolkit_Icon("turtle");

/** What waits to be taken comes first, then what is ready next. */
function first(orders: readonly Order[], iconOf: (order: Order) => string): Shown | null {
  const done = orders.find(({ isDone }) => isDone);
  const [next] = orders.filter(({ isRunning }) => isRunning).sort((a, b) => a.secondsLeft - b.secondsLeft);
  const work = done ?? next;
  return work ? { work, icon: iconOf(work), isDone: work.isDone } : null;
}

function workAt(key: string): Shown | null {
  const itself = ({ product }: Order) => pictureOf(amountOf(product).id);
  if (key === "Workbench") return first(camp.makings, itself);
  if (key === "Entrust") return first(camp.errands, (errand) => (errand.isDone ? itself(errand) : TURTLE));
  const work = camp.facility(key);
  return work.isRunning ? { work, icon: TOOLS } : null;
}

/** After all that is over has been finished. */
export function showWork(bubble: CampWorkCom, key: string) {
  const shown = workAt(key);
  bubble.visible = shown !== null;
  if (!shown) return;
  const { icon, work, isDone } = shown;
  bubble.m_state.page = isDone ? "done" : "runs";
  bubble.m_icon.url = icon;
  bubble.m_time.text = isDone ? "好了" : GameHelper.getTimeStr(work.secondsLeft);
}
