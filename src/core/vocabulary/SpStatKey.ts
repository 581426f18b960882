/** The special values of a run that every day begins with: what people need, what they withstand, and their luck. */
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
