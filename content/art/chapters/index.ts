/** Postcards of all islands, by the id of their row in the table. */
import { first } from "./first";
import { lowSeason } from "./lowSeason";
import { newDate } from "./newDate";
import { others } from "./others";

export { POSTCARD } from "./ground";
export const chapters = {
  Map0: first,
  Map1: lowSeason,
  Map2: newDate,
  Map3: others.fullHouse,
  Map4: others.refund,
  Map5: others.longStay,
  Map6: others.museum,
  // Daily challenges are played on the first island.
  Map100: first,
  Map101: first,
  Map102: first,
};
