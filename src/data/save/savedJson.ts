/** Parses stored JSON safely: it may be damaged, edited by the player, or from a newer version of the game. */

type SavedObject = Record<string, unknown>;

const isPlainObject = (value: unknown): value is SavedObject =>
  value !== null && typeof value === "object" && !Array.isArray(value);

/** Creates a map without a prototype, so that a name such as "constructor" isn't found unless it was stored. */
export const newMap = <Value>(from: object = {}): Record<string, Value> =>
  Object.assign(Object.create(null), from);

/**
 * Parses the JSON text of an object. All objects in it are made by `newMap`, and replaced by the result of `mapObject`.
 * Throws when the text isn't an object.
 */
export function parseSaved(text: string, mapObject = (map: SavedObject): object => map): SavedObject {
  const saved = JSON.parse(text, (_, value) => (isPlainObject(value) ? mapObject(newMap(value)) : value));
  if (!isPlainObject(saved)) throw new Error("存档的内容不对");
  return saved;
}

export const deepCopy = <Value extends object>(value: Value) => parseSaved(JSON.stringify(value)) as Value;

const typeName = (value: unknown) =>
  Array.isArray(value) ? "list" : value === null ? "nothing" : typeof value;

/** Adds the fields of the template that are missing in the saved object or have another type there. */
export function fillMissing<Template extends object>(saved: object, template: Template): Template {
  const values = saved as SavedObject;
  for (const [name, defaultValue] of Object.entries(deepCopy(template))) {
    const value = values[name];
    if (typeName(value) !== typeName(defaultValue)) values[name] = defaultValue;
    else if (isPlainObject(value)) fillMissing(value, defaultValue);
  }
  return values as Template;
}
