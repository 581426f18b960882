/**
 * Declares components: name, id, and each field once, with its type and initial value.
 *
 *   export class SoundComponent extends component("SoundComponent", 29, {
 *     showSound: text(),
 *     usePos: flag(true),
 *   }) {}
 *
 * This defines the class with its typed fields, and their JSON in prefab files and saves: the same names, in this order.
 * Properties that are never stored, such as nodes and caches, are declared in the class body, like methods. An initial value
 * that must be computed is set there too: `override _day = NumConvert.Encode_Num(0);`
 *
 * Files and saves refer to components by name. The id, 0 to 95, is the component's bit in the masks of entities. Each class
 * must also be in the list that the start passes to `ComponentRegistry.InitComponentIds`.
 */
import { Vector2, Vector3 } from "../../engine/space/Vector";
import { ComponentBase, type Id } from "../ComponentBase";

interface Field<Value = unknown, Stored = Value> {
  /** Creates the initial value; a new object for each component. */
  initial(): Value;
  /** Whether a value from a file can be used. An invalid or missing value leaves the initial one. */
  isValid(stored: unknown): boolean;
  /** Converts a value from a file. The result is a copy, so later changes of the file's object don't affect it. */
  parse(stored: Stored): Value;
  /** Merges a value from a file into the current one; without this function, the file's value replaces it. */
  merge?(stored: Stored, now: Value): Value;
}
export type Fields = Readonly<Record<string, Field>>;

const plain = <Value>(value: Value): Field<Value> => ({
  initial: () => value,
  isValid: (stored) => stored !== undefined,
  parse: (stored) => stored,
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
const point2 = { isValid: isPoint("x", "y"), parse: ({ x, y }: Point2) => new Vector2(x, y) };
const point3 = { isValid: isPoint("x", "y", "z"), parse: ({ x, y, z }: Point3) => new Vector3(x, y, z) };
export const vector2 = (): Field<Vector2, Point2> => ({ initial: () => new Vector2(), ...point2 });
export const vector3 = (x = 0, y = 0, z = 0): Field<Vector3, Point3> => ({
  initial: () => new Vector3(x, y, z),
  ...point3,
});

/** A list of texts, numbers or records, which are stored unchanged. */
export const list = <Item>(): Field<Item[]> => ({
  initial: () => [],
  isValid: Array.isArray,
  parse: (stored) => [...stored],
});

const points = <Vector, Stored>({ isValid, parse }: Pick<Field<Vector, Stored>, "isValid" | "parse">) => ({
  initial: (): Vector[] => [],
  isValid: (stored: unknown) => Array.isArray(stored) && stored.every(isValid),
  parse: (stored: Stored[]) => stored.map(parse),
  merge: (stored: Stored[], now: Vector[]) => [...now, ...stored.map(parse)],
});
export const vectors2 = () => points(point2);
export const vectors3 = () => points(point3);

type Values<F extends Fields> = { -readonly [Name in keyof F]: ReturnType<F[Name]["initial"]> };
/** JSON of a component in files. */
export type Stored<F extends Fields> = { [Name in keyof F]?: Parameters<F[Name]["parse"]>[0] };

interface ComponentDeclaration<Name extends string, F extends Fields> {
  new (): ComponentBase<Name> & Values<F>;
  readonly id: Id<Name>;
  readonly componentName: Name;
  readonly fields: F;
}

export function component<Name extends string, F extends Fields>(componentName: Name, id: number, fields: F) {
  const entries = Object.entries(fields);
  class Component extends ComponentBase<Name> {
    static readonly id = id;
    static readonly componentName = componentName;
    static readonly fields = fields;
    constructor() {
      super();
      for (const [name, field] of entries) (this as Record<string, unknown>)[name] = field.initial();
    }
  }
  return Component as unknown as ComponentDeclaration<Name, F>;
}
