/** Queue of pop-ups that want to be shown at the same time: they are shown one after another, by priority. */
interface PriorityEntry {
  /** Pop-ups with a higher value are shown first. */
  priorityValue: number;
  /** Whether the pop-up is to be shown. */
  ishow: boolean;
  succeedCall: (() => void) | null;
  /** Called in place of `succeedCall` when the pop-up isn't to be shown. */
  failCall: (() => void) | null;
}

export let PriorityShowList: PriorityEntry[] = [];
export let nowPriorityIndex = -1;

export const PriorityShowItem = (
  priorityValue: number,
  ishow: boolean,
  succeedCall: PriorityEntry["succeedCall"] = null,
  failCall: PriorityEntry["failCall"] = null,
): PriorityEntry => ({ priorityValue, ishow, succeedCall, failCall });

/** Fills the queue. `PriorityShowNext` then shows the first pop-up. */
export function PriorityShowStart(entries: PriorityEntry[]) {
  nowPriorityIndex = -1;
  PriorityShowList = entries.sort((a, b) => b.priorityValue - a.priorityValue);
}

/** Shows the next pop-up of the queue. To be called again when that pop-up is closed. */
export function PriorityShowNext() {
  while (++nowPriorityIndex < PriorityShowList.length) {
    const { ishow, succeedCall, failCall } = PriorityShowList[nowPriorityIndex];
    if (ishow) {
      succeedCall?.();
      return;
    }
    failCall?.();
  }
  PriorityShowList = [];
}
