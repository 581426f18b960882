/** Pop-ups that want to be shown at the same time: one after another, the most important first. */
interface PriorityEntry {
  /** Higher comes first. */
  priorityValue: number;
  /** It is to be shown now. */
  ishow: boolean;
  succeedCall: (() => void) | null;
  /** Called in its turn when it is not to be shown. */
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

/** Shows nothing yet. */
export function PriorityShowStart(entries: PriorityEntry[]) {
  nowPriorityIndex = -1;
  PriorityShowList = entries.sort((a, b) => b.priorityValue - a.priorityValue);
}

/** Shows the next one that is to be shown; call it again when that one is closed. */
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
