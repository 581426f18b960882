/**
 * `DailyConsume()`: subtracts the water, food and mood that a survivor uses up in a day; outings have costs of their own.
 */
import { MathTools } from "../../core/maths/MathTools";
import { theRun } from "../run/now";
import { Call } from "../words";
import { effect } from "./effect";

/** Reduces a value that exceeds its maximum: `share` 1 cuts it off at the maximum, and 0.5 removes half of the excess. */
const easeDownToMax = (now: number, max: number, share: number) =>
  now > max ? MathTools.Lerp(now, max, share) : now;

export const DailyConsumeFunction = effect(Call.DailyConsume, ({ target }) => {
  const unit = theRun().unit(target);
  if (!unit) return;
  unit.WaterLevel -= unit.isAdventure ? unit.AdvWaterLevelCost : unit.WaterLevelCost;
  unit.FullLevel -= unit.isAdventure ? unit.AdvFullLevelCost : unit.FullLevelCost;
  unit.Mood -= unit.isAdventure ? unit.AdvMoodCost : unit.MoodCost;
  unit.LimitValue();
  unit.FullLevel = easeDownToMax(unit.FullLevel, unit.MaxFullLevel, 0.5);
  unit.WaterLevel = easeDownToMax(unit.WaterLevel, unit.MaxWaterLevel, 0.5);
  unit.Energy = easeDownToMax(unit.Energy, unit.MaxEnergy, 1);
  unit.Mood = easeDownToMax(unit.Mood, unit.MaxMood, 1);
});
