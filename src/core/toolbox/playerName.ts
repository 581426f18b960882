/** Checks the name that a player enters. */
import { lateImports } from "../lateImports";

const MAX_NAME_LENGTH = 16;

const nameFaults: [isWrong: (name: string) => boolean, tip: string][] = [
  [(name) => name === "", "名字还空着"],
  [(name) => name.length > MAX_NAME_LENGTH, `名字最多${MAX_NAME_LENGTH}个字`],
  [(name) => /[[\]《》]/.test(name), "名字里不能有括号"],
  [(name) => /[\n\r]/.test(name), "名字只能写一行"],
];

/** Whether the name is valid. If it isn't, shows the player what is wrong with it. */
export function CheckNameValid(name: string) {
  const fault = nameFaults.find(([isWrong]) => isWrong(name));
  if (fault) lateImports.GameHelper.ShowTip(fault[1]);
  return !fault;
}
