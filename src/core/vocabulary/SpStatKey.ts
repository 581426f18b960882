/** Special values of a run that are set at the start of every day: needs, resistances and luck of the people. */
export const SpStatKey = {
  HungerRatio: "Global_HungerRatio",
  ThirstyRatio: "Global_ThirstyRatio",
  DepressedRatio: "Global_DepressedRatio",
  ExploreSpeedRatio: "Global_ExploreSpeedRatio",
  EnergyRecoveryRatio: "Global_EnergyRecoveryRatio",
  WeatherResistance: "Global_WeatherResistance",
  SickResistance: "Global_SickResistance",
  Luck: "Global_Luck",
  SelfCure: "Global_SelfCure",
} as const;
export type SpStatKey = (typeof SpStatKey)[keyof typeof SpStatKey];
