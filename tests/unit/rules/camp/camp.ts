/** The camp between runs, with a clock and random numbers that the test controls. */
import { lateImports } from "../../../../src/core/lateImports";
import type { ResearchRow } from "../../../../src/data/tables/rows";
import { Camp } from "../../../../src/rules/camp/Camp";
import { ConditionMgr } from "../../../../src/rules/language/ConditionMgr";
import { RunHelper } from "../../../../src/rules/RunHelper";
import { registerRules } from "../../../../src/rules/registerRules";
import { startGame } from "../../data/game";
import { thing } from "../run";

const HOUR_MS = 3_600_000;

export function openCamp(steps: Partial<ResearchRow>[] = []) {
  const game = startGame();
  Object.assign(lateImports, { ConditionMgr, RunHelper });
  registerRules();
  game.user.LoadLocalSave();
  if (steps.length) game.tables.research.Parse({ ResearchDataList: steps as ResearchRow[] });
  const controls = { now: 1000 * HOUR_MS, randomNumber: 0 };
  const camp = new Camp(
    () => controls.now,
    () => controls.randomNumber,
  );
  const data = () => game.user.GetData();
  return {
    ...game,
    camp,
    controls,
    data,
    wait: (seconds: number) => {
      controls.now += seconds * 1000;
    },
    /** Returns the player these items at home. */
    setItems(things: Record<string, number>) {
      data().spoils = Object.entries(things).map(([id, count]) => thing(id, count));
    },
    things: () => Object.fromEntries(data().spoils.map(({ id, count }) => [id, count])),
    /** Simulates closing and opening the game. */
    restart() {
      game.user.ForceSave();
      game.user.LoadLocalSave();
    },
  };
}
