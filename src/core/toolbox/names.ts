/** Whether a player may be called like that. */
import { late } from "../late";

const MOST = 16;

const faults: [is: (name: string) => boolean, tip: string][] = [
  [(name) => name === "", "名字还空着"],
  [(name) => name.length > MOST, `名字最多${MOST}个字`],
  [(name) => /[[\]《》]/.test(name), "名字里不能有括号"],
  [(name) => /[\n\r]/.test(name), "名字只能写一行"],
];

/** Tells the player what is wrong with it. */
export function CheckNameValid(name: string) {
  const fault = faults.find(([is]) => is(name));
  if (fault) late.GameHelper.ShowTip(fault[1]);
  return !fault;
}
