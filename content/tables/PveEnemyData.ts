/** Who can be fought: nobody is hurt, the one who has had enough goes home. The ids are those of the events. */
import type { PveEnemyRow } from "../../src/data/tables/rows";

type Enemy = [
  id: string,
  name: string,
  hp: number,
  attack: number,
  speed: number,
  level: 1 | 2 | 3,
  heavyAttack: string,
  info: string,
];

// biome-ignore format: one enemy, one line
const enemies: Enemy[] = [
  ["OutSide_PVE_Crab", "螃蟹", 50, 7, 2, 1, "侧身通过", "它要过去，你正好站在中间。"],
  ["OutSide_PVE_Gull", "海鸥", 60, 8, 6, 1, "代为保管", "看上了你手里的东西。"],
  ["OutSide_PVE_Monkey", "猴子", 80, 10, 5, 1, "先到先得", "果树的临时负责人。"],
  ["OutSide_PVE_Cart", "餐车", 100, 10, 2, 1, "请慢用", "托盘很硬，菜还没有。"],
  ["OutSide_PVE_Robot", "迎宾机器人", 110, 12, 3, 2, "热情拥抱", "只学会了欢迎光临。"],
  ["OutSide_PVE_Pirate", "海盗", 120, 13, 3, 2, "即兴发挥", "四点上班，五点下班。"],
  ["OutSide_PVE_Mower", "割草机", 130, 14, 4, 2, "沿线作业", "羊主管的下属。"],
  ["OutSide_PVE_Boar", "野猪", 160, 16, 4, 3, "刷卡冲门", "三号木屋的住户，有房卡。"],
  ["Space_PVE_Vacuum", "扫地机", 90, 11, 5, 1, "深度清洁", "地上不该有脚印，也不该有脚。"],
  ["Space_PVE_Vending", "售货机", 130, 13, 1, 2, "不找零", "收了钱，别的再说。"],
  ["Space_PVE_Guide", "讲解员", 140, 14, 3, 2, "下面请看", "已经讲了四年，没有人打断过。"],
  ["Space_PVE_Door", "自动门", 180, 17, 2, 3, "小心夹手", "有人，就开。是人，就关。"],
];

export const PveEnemyData = enemies.map(
  ([ID, Name, Hp, Atk, Speed, Level, Skill, SkillInfo]): PveEnemyRow => {
    return { ID, Name, Hp, Atk, Speed, MP: 3, Level, Skill, SkillInfo, Res: ID };
  },
);
