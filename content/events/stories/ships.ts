/**
 * Effects that move the days of rescue ships. Each point of `Happy` delays them by a day, and each complaint brings
 * them a day sooner, whether their day is known already or not. The task book explains it to the player.
 */
const moveShipDays = <By extends string>(by: By) =>
  `Sp(Happy${by});Sp(SmokeDay${by});Sp(GuestDay${by});Sp(SurveyDay${by});Sp(FerryDay${by})` as const;
export const aDayLater = moveShipDays("+1");
export const aDaySooner = moveShipDays("-1");
export const twoDaysSooner = moveShipDays("-2");

/** Draws the day on which a ship comes, and adds the delay. */
export const comes = <Day extends string, From extends number, To extends number>(
  day: Day,
  from: From,
  to: To,
) => `Sp(${day}=Random(${from},${to}));Sp(${day}+\${Sp(Happy)})` as const;
