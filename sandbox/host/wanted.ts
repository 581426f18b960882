/**
 * What the page's address wants of the host: ?host=wechat&player=2&login=refused&video=silent&ShareId=0. Whatever isn't
 * known here is the query with which the game was opened, as from a shared card.
 *   &account=3         another account has logged in on the device of that player
 *   &edition=velmor    the publisher's edition of our own app
 */

/** Late but whole, a plain no, nonsense, or no answer at all. */
const MOODS = ["slow", "refused", "broken", "silent"] as const;
export type Mood = (typeof MOODS)[number] | "";
/** What can be spoilt. */
const FEATURES = ["login", "video", "banner", "info", "profile", "disk"] as const;
type Feature = (typeof FEATURES)[number];

const address = new URLSearchParams(location.search);
const own: string[] = [
  ...["host", "player", "account", "edition", "services", "failedDownloads", "debug", "jump"],
  ...FEATURES,
];
const player = address.get("player") ?? "1";

export const wanted = {
  host: address.get("host") ?? /^\/miniGame\/(\w+)/.exec(location.pathname ?? "")?.[1] ?? "",
  player,
  account: address.get("account") ?? player,
  edition: address.get("edition") ?? "",
  failedDownloads: Number(address.get("failedDownloads")),
  query: Object.fromEntries([...address].filter(([name]) => !own.includes(name))),
};
for (const name of [wanted.player, wanted.account])
  if (!/^\w{1,20}$/.test(name)) throw new Error("A player's name has letters and digits only");

export function moodOf(feature: Feature): Mood {
  const mood = address.get(feature) ?? "";
  if (mood && !MOODS.includes(mood as never))
    throw new Error(`${feature} can be ${MOODS.join(", ")}, not ${mood}`);
  return mood as Mood;
}

/** Calls one of them, as the address wants it. */
export function answer(feature: Feature, good: () => void, bad: () => void, nonsense = bad) {
  const mood = moodOf(feature);
  if (mood === "silent") return;
  const run = mood === "refused" ? bad : mood === "broken" ? nonsense : good;
  setTimeout(run, mood === "slow" ? 3000 : 50);
}
