/** Actions, states and log lines of the turn-based fight. */
export const PveAction = { atk: "atk", def: "def", thump: "thump", run: "run" } as const;
export type PveAction = (typeof PveAction)[keyof typeof PveAction];

export const PveFighterState = {
  /** The fighter skips its turn. */
  dle: "dle",
  atk: "atk",
  def: "def",
  dead: "dead",
} as const;
export type PveFighterState = (typeof PveFighterState)[keyof typeof PveFighterState];

/** Lines of the battle log. `Tools.Text_F1F2` replaces [F1], [F2] and so on by names and numbers. */
export const PveBattleText = {
  /** [F1] name of the enemy. */
  tip1: "[F1]来了，没有预约。",
  /** [F1] attacker, [F2] target. */
  tip2: "[F1]对[F2]发动攻击",
  /** [F1] defender. */
  tip3: "[F1]进入防御状态",
  /** Heavy attack by the player: [F1] attacker, [F2] target. */
  tip4: "[F1]对[F2]用上了全部力气",
  /** Heavy attack by the enemy: [F1] attacker, [F2] target, [F3] name of the skill. */
  tip4_1: "[F1]对[F2]使出了[F3]",
  /** [F1] fighter who escaped. */
  tip5: "[F1]说了声失陪，走了。",
  tip6: "逃跑失败!",
  /** [F1] amount of damage. */
  tip7: "没躲开，少了[F1]点力气。",
  /** [F1] fighter who dodged the attack. */
  tip8: "[F1]侧了侧身，什么也没发生。",
  /** [F1] defeated fighter. */
  tip9: "[F1]认输，今天到此为止。",
  /** Attack on a defender: [F1] defender, [F2] attacker, [F3] blocked damage, [F4] remaining damage. */
  tip10: "[F1]挡下[F2]的[F3]点，少了[F4]点力气。",
} as const;
export type PveBattleText = (typeof PveBattleText)[keyof typeof PveBattleText];
