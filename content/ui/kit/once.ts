/** Keeps one component for all uses of the same look. */
import type { Source } from "../author";

const made = new Map<string, Source>();

/** The component of this name: made when it is first asked for. */
export function once<S extends Source>(name: string, make: (name: string) => S): S {
  const known = made.get(name) ?? make(name);
  made.set(name, known);
  return known as S; // equal names are made by the same line
}
