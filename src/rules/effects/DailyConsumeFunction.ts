/** A day costs a survivor water, food and mood, outside more than at home: `DailyConsume()`. */

import { MathTools } from "../../core/maths/MathTools";
import { theRun } from "../run/now";
import { Call } from "../words";
import { effect } from "./effect";

/** What is above the most; a full stomach lasts a little. */
const settle = (now: number, most: number, share: number) =>
  now > most ? MathTools.Lerp(now, most, share) : now;

export const DailyConsumeFunction = effect(Call.DailyConsume, ({ target }) => {
  const unit = theRun().unit(target);
  if (!unit) return;
  unit.WaterLevel -= unit.isAdventure ? unit.AdvWaterLevelCost : unit.WaterLevelCost;
  unit.FullLevel -= unit.isAdventure ? unit.AdvFullLevelCost : unit.FullLevelCost;
  unit.Mood -= unit.isAdventure ? unit.AdvMoodCost : unit.MoodCost;
  unit.LimitValue();
  unit.FullLevel = settle(unit.FullLevel, unit.MaxFullLevel, 0.5);
  unit.WaterLevel = settle(unit.WaterLevel, unit.MaxWaterLevel, 0.5);
  unit.Energy = settle(unit.Energy, unit.MaxEnergy, 1);
  unit.Mood = settle(unit.Mood, unit.MaxMood, 1);
});
