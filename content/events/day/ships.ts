/** What each day does with the ships of ../ships.ts: it keeps their days in the future, and says in the evening which come. */
import { shipDays, ships } from "../ships";
import { called, daily } from "./rule";

/** Rules for the day that the task book names: a ship whose day is over, or that was asked to wait, comes tomorrow. */
const namedDays = shipDays.flatMap((day) => {
  const { comes, isNamed = comes, earliest } = ships[day];
  const change = (name: string, condition: string, does: string) =>
    daily(`Daily_${name}_${day}`, {
      if: `${isNamed}&&${condition}` as string,
      does: does as string,
      row: called,
    });
  return [
    change("Late", `Sp(Day>=\${Sp(${day})})`, `Sp(${day}=\${Sp(Day)});Sp(${day}+1)`),
    ...(earliest ? [change("Early", `Sp(${day}<${earliest})`, `Sp(${day}=${earliest})`)] : []),
  ];
});

/**
 * `ShipDay` is the day of the next ship, or 999. The map uses it to say whether a person who leaves would miss the ship.
 * `Sails` is 1 when it comes tomorrow: the question who goes out says that everybody must be there. `Due_` and the name of a
 * ship's day is 1 from that evening until the ship comes, so that none comes unannounced, whatever is done to its day.
 */
export const nextShips = [
  // Also runs after answers that name or move a ship, since players may open the book right after them.
  daily("Daily_ShipDays", {
    does: namedDays.map(({ rows: [{ ID }] }) => `PriorAddEvent(${ID})`).join(";") as string,
  }),
  ...namedDays,
  daily("Daily_NoShip", {
    does: [
      "Sp(ShipDay=999);Sp(Sails=0);Sp(NextDay=${Sp(Day)});Sp(NextDay+1)",
      ...shipDays.map((day) => `Sp(Due_${day}=0)`),
    ].join(";") as string,
  }),
  ...shipDays.flatMap((day) => {
    const { comes, takesPeople = comes } = ships[day];
    return [
      daily(`Daily_Due_${day}`, {
        if: `${comes}&&Sp(${day}<=\${Sp(NextDay)})` as string,
        does: `Sp(Due_${day}=1)` as string,
      }),
      daily(`Daily_Ship_${day}`, {
        if: `${takesPeople}&&Sp(ShipDay>\${Sp(${day})})` as string,
        does: `Sp(ShipDay=\${Sp(${day})})` as string,
      }),
    ];
  }),
  daily("Daily_Eve", { if: "Sp(ShipDay<=${Sp(NextDay)})", does: "Sp(Sails=1)" }),
];
