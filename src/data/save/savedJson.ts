/** Reads what was stored. Nobody vouches for it: devices break it, players change it, newer games write more. */

type Saved = Record<string, unknown>;

const isMap = (value: unknown): value is Saved =>
  value !== null && typeof value === "object" && !Array.isArray(value);

/** Inherits nothing, so what was never stored under "constructor" isn't found there. */
export const newMap = <Value>(from: object = {}): Record<string, Value> =>
  Object.assign(Object.create(null), from);

/** All maps in it are made by `newMap`. Throws unless it is one itself. */
export function parseSaved(text: string, each = (map: Saved): object => map): Saved {
  const saved = JSON.parse(text, (_, value) => (isMap(value) ? each(newMap(value)) : value));
  if (!isMap(saved)) throw new Error("存档的内容不对");
  return saved;
}

export const copyOf = <Value extends object>(value: Value) => parseSaved(JSON.stringify(value)) as Value;

const kindOf = (value: unknown) =>
  Array.isArray(value) ? "list" : value === null ? "nothing" : typeof value;

/** What is missing, or of another kind than in the pattern, comes from there. */
export function complete<Pattern extends object>(saved: object, pattern: Pattern): Pattern {
  const values = saved as Saved;
  for (const [name, standard] of Object.entries(copyOf(pattern))) {
    const value = values[name];
    if (kindOf(value) !== kindOf(standard)) values[name] = standard;
    else if (isMap(value)) complete(value, standard);
  }
  return values as Pattern;
}
