/** The colour filters that the game has for people and things, by name. */
import { createColourFilter, greyMatrix } from "../../src/engine/node/colours";
import { DARK, ICE, POISON } from "../../src/world/systems/ColorFilterSystem";

const filters = {
  grey: createColourFilter(greyMatrix),
  dark: createColourFilter(DARK),
  ice: createColourFilter(ICE),
  poison: createColourFilter(POISON),
};
export const filterNames = Object.keys(filters);

/** `names`: joined with commas, such as "ice,grey". */
export const filtersNamed = (names: string) =>
  Object.entries(filters)
    .filter(([name]) => names.split(",").includes(name))
    .map(([, filter]) => filter);
