/**
 * How a component is declared: its name, its number, and each field once, with its kind and first value.
 *
 *   export class SoundComponent extends component("SoundComponent", 29, {
 *     showSound: text(),
 *     usePos: flag(true),
 *   }) {}
 *
 * That makes the class with its typed fields, and their form in prefab files and saves: the same names, in this order.
 * What is never stored, such as a node or a cache, is an ordinary property in the class body, and so are operations.
 * A first value that must be worked out is set there too: `override _day = NumConvert.Encode_Num(0);`
 *
 * Files and saves hold the names; the number is the place of the component's bit in the masks of entities, 0 to 95.
 * Each class also stands in the list that the start hands to `ComponentRegistry.InitComponentIds`.
 */
import { Vector2, Vector3 } from "../../engine/space/Vector";
import { ComponentBase, type Id } from "../ComponentBase";

interface Field<Value = unknown, Stored = Value> {
  /** The first value, made anew for each component. */
  first(): Value;
  /** Whether what a file holds can be read. What can't, or isn't there, leaves the first value. */
  fits(stored: unknown): boolean;
  /** What a file holds, as the component's own: later changes of the file's object don't reach it. */
  read(stored: Stored): Value;
  /** Adds what a file holds to what the component has; without it, the new value takes the place of the old one. */
  join?(stored: Stored, now: Value): Value;
}
export type Fields = Readonly<Record<string, Field>>;

const plain = <Value>(value: Value): Field<Value> => ({
  first: () => value,
  fits: (stored) => stored !== undefined,
  read: (stored) => stored,
});
export const number = (value = 0) => plain<number>(value);
export const flag = (value = false) => plain<boolean>(value);
export const text = (value = "") => plain<string>(value);

type Point2 = { x: number; y: number };
type Point3 = Point2 & { z: number };
const isPoint =
  (...axes: string[]) =>
  (stored: unknown) =>
    axes.every((axis) => typeof (stored as Record<string, unknown> | null)?.[axis] === "number");
const flat = { fits: isPoint("x", "y"), read: ({ x, y }: Point2) => new Vector2(x, y) };
const deep = { fits: isPoint("x", "y", "z"), read: ({ x, y, z }: Point3) => new Vector3(x, y, z) };
export const vector2 = (): Field<Vector2, Point2> => ({ first: () => new Vector2(), ...flat });
export const vector3 = (x = 0, y = 0, z = 0): Field<Vector3, Point3> => ({
  first: () => new Vector3(x, y, z),
  ...deep,
});

/** Texts, numbers or records, which are stored as they are. */
export const list = <Item>(): Field<Item[]> => ({
  first: () => [],
  fits: Array.isArray,
  read: (stored) => [...stored],
});

const points = <Vector, Stored>({ fits, read }: Pick<Field<Vector, Stored>, "fits" | "read">) => ({
  first: (): Vector[] => [],
  fits: (stored: unknown) => Array.isArray(stored) && stored.every(fits),
  read: (stored: Stored[]) => stored.map(read),
  join: (stored: Stored[], now: Vector[]) => [...now, ...stored.map(read)],
});
export const vectors2 = () => points(flat);
export const vectors3 = () => points(deep);

type Values<F extends Fields> = { -readonly [Name in keyof F]: ReturnType<F[Name]["first"]> };
/** A component as files hold it. */
export type Stored<F extends Fields> = { [Name in keyof F]?: Parameters<F[Name]["read"]>[0] };

interface Declared<Name extends string, F extends Fields> {
  new (): ComponentBase<Name> & Values<F>;
  readonly id: Id<Name>;
  readonly componentName: Name;
  readonly fields: F;
}

export function component<Name extends string, F extends Fields>(componentName: Name, id: number, fields: F) {
  const all = Object.entries(fields);
  class Component extends ComponentBase<Name> {
    static readonly id = id;
    static readonly componentName = componentName;
    static readonly fields = fields;
    constructor() {
      super();
      for (const [name, field] of all) (this as Record<string, unknown>)[name] = field.first();
    }
  }
  return Component as unknown as Declared<Name, F>;
}
