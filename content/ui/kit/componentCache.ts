/** Cache of shared components by name, so that equal parts are one component in the package. */
import type { Source } from "../author";

const cache = new Map<string, Source>();

/** Returns the component of this name, and makes it on the first call. */
export function cachedComponent<S extends Source>(name: string, make: (name: string) => S): S {
  const known = cache.get(name) ?? make(name);
  cache.set(name, known);
  return known as S; // a name always comes from the same call, so the type is the same
}
