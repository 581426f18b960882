/** The words of the turn-based fight. */
export const PveAction = { atk: "atk", def: "def", thump: "thump", run: "run" } as const;
export type PveAction = (typeof PveAction)[keyof typeof PveAction];

export const PveFighterState = {
  /** Lets its turn pass. */
  dle: "dle",
  atk: "atk",
  def: "def",
  dead: "dead",
} as const;
export type PveFighterState = (typeof PveFighterState)[keyof typeof PveFighterState];

/** Lines of the battle log; `Tools.Text_F1F2` puts the names and numbers in. */
export const PveBattleText = {
  /** [F1] the enemy. */
  tip1: "[F1]来了，没有预约。",
  /** [F1] who attacks, [F2] whom. */
  tip2: "[F1]对[F2]发动攻击",
  /** [F1] who defends. */
  tip3: "[F1]进入防御状态",
  /** A heavy attack by the player: [F1] who, [F2] whom. */
  tip4: "[F1]对[F2]用上了全部力气",
  /** One by the enemy: [F1] who, [F2] whom, [F3] the name of the skill. */
  tip4_1: "[F1]对[F2]使出了[F3]",
  /** [F1] who got away. */
  tip5: "[F1]说了声失陪，走了。",
  tip6: "逃跑失败!",
  /** [F1] damage. */
  tip7: "造成了[F1]点伤害",
  /** [F1] whom nothing happened to. */
  tip8: "[F1]侧了侧身，什么也没发生。",
  /** [F1] who is beaten. */
  tip9: "[F1]认输，今天到此为止。",
  /** Through a defence: [F1] whom, [F2] by whom, [F3] what was held off, [F4] damage. */
  tip10: "[F1]挡下[F2]的[F3]点，受了[F4]点伤害",
} as const;
export type PveBattleText = (typeof PveBattleText)[keyof typeof PveBattleText];
