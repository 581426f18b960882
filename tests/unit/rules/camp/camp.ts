/** The camp between runs, with a clock and a chance that the test holds in its hands. */
import { late } from "../../../../src/core/late";
import type { ResearchRow } from "../../../../src/data/tables/rows";
import { Camp } from "../../../../src/rules/camp/Camp";
import { ConditionMgr } from "../../../../src/rules/language/ConditionMgr";
import { RunHelper } from "../../../../src/rules/RunHelper";
import { registerRules } from "../../../../src/rules/registerRules";
import { startGame } from "../../data/game";
import { thing } from "../run";

const HOUR = 3_600_000;

export function openCamp(steps: Partial<ResearchRow>[] = []) {
  const game = startGame();
  Object.assign(late, { ConditionMgr, RunHelper });
  registerRules();
  game.user.LoadLocalSave();
  if (steps.length) game.tables.research.Parse({ ResearchDataList: steps as ResearchRow[] });
  const hands = { now: 1000 * HOUR, chance: 0 };
  const camp = new Camp(
    () => hands.now,
    () => hands.chance,
  );
  const data = () => game.user.GetData();
  return {
    ...game,
    camp,
    hands,
    data,
    wait: (seconds: number) => {
      hands.now += seconds * 1000;
    },
    /** How much of each thing the player has at home. */
    bring(things: Record<string, number>) {
      data().spoils = Object.entries(things).map(([id, count]) => thing(id, count));
    },
    things: () => Object.fromEntries(data().spoils.map(({ id, count }) => [id, count])),
    /** As if the game were closed and opened again. */
    restart() {
      game.user.ForceSave();
      game.user.LoadLocalSave();
    },
  };
}
