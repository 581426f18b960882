/** Selects the values of an item that matter now, and are shown on it. */
import { SpCondition } from "../conditions/SpCondition";
import { nowRun } from "../run/now";
import { RunKey } from "../words";

const always = ["Food", "Water", "Energy", "Mood"] as const;
const inSnow = ["Cold", "Hot", "Fuel"] as const;
/** Points that the ship's workshop makes of the item. */
const inSpace = ["RecoMat"] as const;
export type ShownValue = (typeof always | typeof inSnow | typeof inSpace)[number];

export function GetThemeShowItemAttrList(): ShownValue[] {
  const isRun = nowRun()?.isPlayed;
  return [
    ...always,
    ...(isRun && SpCondition.GetValue(RunKey.Theme) === "Snow" ? inSnow : []),
    ...(isRun && nowRun()?.isInSpace ? inSpace : []),
  ];
}
