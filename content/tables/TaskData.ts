/** What 周到 asks for, politely. */
import type { TaskRow } from "../../src/data/tables/rows";
import { table } from "./table";

const usual = {
  Enable: true,
  Type: "Main" as const,
  Level: 1,
  Name: "",
  Info: "",
  Weight: 0,
  ShowConditions: "",
  Conditions: "",
  ProgressValue: "",
  ProgressMax: "0" as const,
  PreFun: "",
  Fun: "",
  Reward: [],
};
/** One part of a task; `counted` is what has to reach that number. */
const part = (task: string, number: number, Info: string, counted: string, ProgressMax: `${number}`) => ({
  ID: `Sub_${task}_${number}`,
  Enable: false,
  Type: "" as const,
  Info,
  Conditions: counted.replace(")", `>=${ProgressMax})`),
  ProgressValue: `\${${counted}}`,
  ProgressMax,
});

export const TaskData = table<TaskRow>(usual, [
  // New players are led to the first two: the coins buy a talent, the things make an axe.
  { ID: "Stay1", Name: "请体验一次度假", Reward: ["Coin*800"] },
  part("Stay1", 1, "结束一次度假，怎么结束都行", "StatGlobal(GameOver)", "1"),
  {
    ID: "Stay2",
    Name: "请再体验一次度假",
    ShowConditions: "StatGlobal(GameOver>0)",
    Reward: ["Wood*2", "Dingzi*1"],
  },
  part("Stay2", 1, "再结束一次度假", "StatGlobal(GameOver)", "2"),
]);
