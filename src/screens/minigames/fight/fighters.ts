/** Creates both fighters of a fight from the tables and the player's illness. */
import type { HeroRow, PveEnemyRow } from "../../../data/tables/rows";
import { PveFighter } from "./PveFight";

/** Values of every survivor, before his own strength and health are added. */
const [BASE_ATTACK, BASE_HEALTH, BASE_SPEED] = [10, 100, 3];
const ATTACK_PERCENT_PER_LEVEL = 52;
/** Percent that each point of illness takes from the attack. */
const ATTACK_PERCENT_PER_ILLNESS = 5;

/** Percent by which illness makes an attack weaker. */
export const attackLossPercent = (isSick: number) => ATTACK_PERCENT_PER_ILLNESS * Math.max(0, isSick);

/** `hero` is the survivor's row in the table; null if there is none. */
export function playerOf(hero: Pick<HeroRow, "Name" | "STR" | "Hp"> | null, isSick: number, level = 0) {
  const strength = BASE_ATTACK * (1 + (hero?.STR ?? 0) / 10 + (level * ATTACK_PERCENT_PER_LEVEL) / 100);
  const hp = BASE_HEALTH * (1 + (hero?.Hp ?? 0) / 10);
  return new PveFighter({
    name: hero?.Name ?? "cc",
    atk: strength * (1 - attackLossPercent(isSick) / 100),
    hp,
    hpMax: hp,
    speed: BASE_SPEED,
    lv: level + 1,
  });
}

export const enemyOf = ({ ID, Name, Hp, Atk, Speed, MP, Level }: PveEnemyRow) =>
  new PveFighter({
    ID,
    name: Name,
    hp: Hp,
    hpMax: Hp,
    atk: Atk,
    speed: Speed,
    mp: MP,
    lv: Level,
    isAi: true,
  });
