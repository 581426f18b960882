/**
 * What the game and its libraries take for granted, and script engines of mini-game hosts may lack. The build for these
 * hosts puts the values below wherever a script uses such a name; the methods are added to the language's own objects.
 */
import { Utf8Decoder, Utf8Encoder } from "./utf8";

const own = globalThis as Partial<typeof globalThis>;

export const TextDecoder = own.TextDecoder ?? Utf8Decoder;
export const TextEncoder = own.TextEncoder ?? Utf8Encoder;
export const navigator = own.navigator ?? { userAgent: "" };
export const performance = own.performance ?? Date; // for its `now` alone
const words = own.Intl ?? {};

export { words as Intl };
export const structuredClone = own.structuredClone ?? (<T>(data: T): T => JSON.parse(JSON.stringify(data)));

function add(owner: object, methods: Record<string, unknown>) {
  for (const [name, value] of Object.entries(methods))
    if (!(name in owner)) Object.defineProperty(owner, name, { value, writable: true, configurable: true });
}

type List = ArrayLike<unknown>;
type Test = (entry: unknown, at: number, list: List) => boolean;

function at(this: List, place: number) {
  return this[place < 0 ? this.length + place : place];
}
function findLastIndex(this: List, fits: Test) {
  let place = this.length - 1;
  while (place >= 0 && !fits(this[place], place, this)) place--;
  return place;
}

for (const { prototype } of [Array, String, Object.getPrototypeOf(Uint8Array)]) add(prototype, { at });
add(Array.prototype, {
  findLastIndex,
  findLast(this: List, fits: Test) {
    return this[findLastIndex.call(this, fits)];
  },
  toReversed(this: List) {
    return Array.from(this).reverse();
  },
  with(this: List, place: number, entry: unknown) {
    const copy = Array.from(this);
    copy[place < 0 ? copy.length + place : place] = entry;
    return copy;
  },
});
add(Object, {
  hasOwn: (owner: object, name: PropertyKey) => Object.getOwnPropertyDescriptor(owner, name) !== undefined,
});
