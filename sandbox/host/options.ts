/**
 * Options of the simulated host, from the page's address: ?host=wechat&player=2&login=refused&video=silent&ShareId=0.
 * Unknown parameters become the launch query of the game, as if it had been opened from a shared card.
 *   &account=3         another account has logged in on the device of that player
 *   &edition=velmor    the publisher's edition of our own app
 */

/**
 * How an answer of the host can fail: "slow" is late but complete, "refused" an error, "broken" an invalid answer,
 * "silent" none at all.
 */
const FAILURES = ["slow", "refused", "broken", "silent"] as const;
export type Failure = (typeof FAILURES)[number] | "";
/** Features of the host that can fail. */
const FEATURES = ["login", "video", "banner", "info", "profile", "disk", "webp"] as const;
type Feature = (typeof FEATURES)[number];

const address = new URLSearchParams(location.search);
const knownParameters: string[] = [
  ...["host", "player", "account", "edition", "services", "failedDownloads", "debug", "jump"],
  ...FEATURES,
];
const player = address.get("player") ?? "1";

export const options = {
  host: address.get("host") ?? /^\/miniGame\/(\w+)/.exec(location.pathname ?? "")?.[1] ?? "",
  player,
  account: address.get("account") ?? player,
  edition: address.get("edition") ?? "",
  failedDownloads: Number(address.get("failedDownloads")),
  query: Object.fromEntries([...address].filter(([name]) => !knownParameters.includes(name))),
};
for (const name of [options.player, options.account])
  if (!/^\w{1,20}$/.test(name)) throw new Error("A player's name has letters and digits only");

export function failureOf(feature: Feature): Failure {
  const failure = address.get(feature) ?? "";
  if (failure && !FAILURES.includes(failure as never))
    throw new Error(`${feature} can be ${FAILURES.join(", ")}, not ${failure}`);
  return failure as Failure;
}

/** Calls one of the callbacks after a delay, depending on the feature's failure in the page's address. */
export function simulateAnswer(
  feature: Feature,
  onSuccess: () => void,
  onRefused: () => void,
  onBroken = onRefused,
) {
  const failure = failureOf(feature);
  if (failure === "silent") return;
  const run = failure === "refused" ? onRefused : failure === "broken" ? onBroken : onSuccess;
  setTimeout(run, failure === "slow" ? 3000 : 50);
}
