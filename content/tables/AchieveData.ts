/** Deeds that are remembered. */
import type { AchieveRow } from "../../src/data/tables/rows";
import { table } from "./table";

const usual = {
  Enable: true,
  Name: "",
  Icon: "",
  Info: "",
  Conditions: "",
  Threshold: 1,
  TriggerTime: "Other" as const,
  Progress: "",
  Visible: "1" as const,
  UnlockFun: "",
  Reward: "Diamond_20" as const,
};

export const AchieveData = table<AchieveRow>(usual, [
  {
    ID: "FirstReport",
    Name: "体验官",
    Info: "交出第一份报告",
    Conditions: "StatGlobal(GameOver>=[Threshold])",
    TriggerTime: "GameOver",
    Progress: "${StatGlobal(GameOver)}",
  },
]);
