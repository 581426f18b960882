/** Skills of animals in the scene, which they use now and then. */
import type { SkillRow } from "../../src/data/tables/rows";
import { empty, none, table } from "./table";

const defaults = {
  ...none("F1", "F2", "F3", "F4", "F5", "F6"),
  ...empty("F7", "F8", "Res", "UIRes"),
  ChineseName: "",
  CD: 20_000,
  keepTime: 2_000,
  SkillFun: "BaseSkill",
};

export const SkillData = table<SkillRow>(defaults, [
  { SkillID: "Goat_Approve", ChineseName: "盖章", CD: 60_000 },
  { SkillID: "Goat_Chew", ChineseName: "审阅", keepTime: 5_000 },
  { SkillID: "Crab_Pass", ChineseName: "侧身通过" },
  { SkillID: "Mouse_Count", ChineseName: "盘点", CD: 45_000, keepTime: 3_000 },
]);
