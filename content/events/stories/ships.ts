/**
 * Nobody hurries for guests who are happy: each point of `Happy` brings the ships that look for us a day later, and each
 * complaint a day sooner, whether they have named their day already or not. The task book tells it.
 */
const all = <By extends string>(by: By) =>
  `Sp(Happy${by});Sp(SmokeDay${by});Sp(GuestDay${by});Sp(SurveyDay${by});Sp(FerryDay${by})` as const;
export const aDayLater = all("+1");
export const aDaySooner = all("-1");
export const twoDaysSooner = all("-2");

/** A ship names its day. */
export const comes = <Day extends string, From extends number, To extends number>(
  day: Day,
  from: From,
  to: To,
) => `Sp(${day}=Random(${from},${to}));Sp(${day}+\${Sp(Happy)})` as const;
