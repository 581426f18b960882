/** Somebody else goes and looks, for a price. What he brings is one of the rows below him. */
import type { EntrustRow } from "../../src/data/tables/rows";
import { table } from "./table";

const usual = {
  Enable: false,
  Name: "",
  Info: "",
  Level: 0,
  ShowConditions: "",
  Conditions: "",
  Fun: "",
  Cost: [],
  Time: 0,
  Reward: "" as const,
  Weights: 0,
};

export const EntrustData = table<EntrustRow>(usual, [
  { ID: "Entrust1", Enable: true, Name: "寻找物资", Level: 1, Cost: ["Shell*5"], Time: 900 },
  { ID: "Entrust1_1", Reward: "Gun*1", Weights: 20 },
  { ID: "Entrust1_2", Reward: "Battery*2", Weights: 30 },
  { ID: "Entrust1_3", Reward: "Wood*3", Weights: 50 },
]);
