/**
 * Ships that come on a day which is named before, one line each. From it follow the warning on the evening before, the
 * arrival, and that the task book names no day that is over; see day/ships.ts.
 */
import type { Condition } from "./ruleTexts";

interface Ship {
  /** While this holds, the ship comes on its day. */
  comes: string;
  /** While this holds, the task book names the day. Default: `comes`. */
  isNamed?: string;
  /** While this holds, people can board, so everybody must be there. Default: `comes`. */
  takesPeople?: string;
  /** No earlier day is named, however often the ship was hurried. */
  earliest?: number;
}
const ship = <const Comes extends string>(comes: Condition<Comes>, more: Omit<Ship, "comes"> = {}): Ship => ({
  comes,
  ...more,
});

/** By the variable of the ship's day. */
export const ships = {
  FerryDay: ship("Sp(Code>=1)", { takesPeople: "Sp(Code>=3)||Bag(FinalSay>0)&&Sp(Code>=1)" }),
  SurveyDay: ship("Sp(Survey=2)"),
  GuestDay: ship("Sp(Guest=1)"),
  PirateDay: ship("Sp(Pirate_Act=3)"),
  MemberDay: ship("Sp(Member>=3)"),
  ThawDay: ship("Sp(Heat>=3)"),
  M3_TicketDay: ship("Sp(M3_Yest>=2)", { earliest: 15 }),
  M3_PostDay: ship("Sp(M3_Post=4)", { earliest: 15 }),
  M3_LeafDay: ship("Sp(M3_Leaf=3)", { isNamed: "Sp(M3_Leaf>=1)", earliest: 15 }),
  SignDay: ship("Sp(Sign=6)"),
  WallDay: ship("Sp(Wall=6)"),
  M5_BoatDay: ship("Sp(M5_Cancel=2)"),
  M5_TickDay: ship("Sp(M5_Tick=4)"),
};
export type ShipDay = keyof typeof ships;
export const shipDays = Object.keys(ships) as ShipDay[];
