/** Who stands on both sides of a fight, with what the tables and the day make of them. */
import type { HeroRow, PveEnemyRow } from "../../../data/tables/rows";
import { PveFighter } from "./PveFight";

/** Of everybody, before the own strength comes to it. */
const [ATTACK, HEALTH, SPEED] = [10, 100, 3];
/** Percent of the attack: by level of the survivor, and by point of illness. */
const [BY_LEVEL, BY_ILLNESS] = [52, 5];

/** Percent by which illness makes an attack weaker. */
export const weakness = (isSick: number) => BY_ILLNESS * Math.max(0, isSick);

/** `hero` is null for somebody whom no table knows. */
export function playerOf(hero: Pick<HeroRow, "Name" | "STR" | "Hp"> | null, isSick: number, level = 0) {
  const strength = ATTACK * (1 + (hero?.STR ?? 0) / 10 + (level * BY_LEVEL) / 100);
  const hp = HEALTH * (1 + (hero?.Hp ?? 0) / 10);
  return new PveFighter({
    name: hero?.Name ?? "cc",
    atk: strength * (1 - weakness(isSick) / 100),
    hp,
    hpMax: hp,
    speed: SPEED,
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
