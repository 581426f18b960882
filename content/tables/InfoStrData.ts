/** Texts that events and the diary use by id. Of several with one id, one is chosen each time. */
import type { InfoStrRow } from "../../src/data/tables/rows";
import { eventTexts } from "../events";

/**
 * Key for sorting: texts of different islands share sentences, and compress better side by side. That makes the first
 * download 16 kB smaller.
 */
const sortKey = (id: string) => id.replace(/_M\d/, "");

export const InfoStrData = Object.entries(eventTexts)
  .sort(([one], [other]) => sortKey(one).localeCompare(sortKey(other), "en"))
  .flatMap(([ID, variants]) => variants.map((Info): InfoStrRow => ({ ID, Info })));
