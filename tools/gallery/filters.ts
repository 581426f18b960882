/** The colour filters that the game has for people and things, by name. */
import { colourFilter, grey } from "../../src/engine/node/colours";
import { DARK, ICE, POISON } from "../../src/world/systems/ColorFilterSystem";

const filters = {
  grey: colourFilter(grey),
  dark: colourFilter(DARK),
  ice: colourFilter(ICE),
  poison: colourFilter(POISON),
};
export const filterNames = Object.keys(filters);

/** "ice,grey" */
export const filtersNamed = (names: string) =>
  Object.entries(filters)
    .filter(([name]) => names.split(",").includes(name))
    .map(([, filter]) => filter);
