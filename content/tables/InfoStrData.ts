/** Texts that events and the diary take up by their id. Each of several with one id is told now and then. */
import type { InfoStrRow } from "../../src/data/tables/rows";
import { eventTexts } from "../events";

/** Islands share sentences. Side by side they are packed once, which spares the first visit 16 kB. */
const withoutIsland = (id: string) => id.replace(/_M\d/, "");

export const InfoStrData = Object.entries(eventTexts)
  .sort(([one], [other]) => withoutIsland(one).localeCompare(withoutIsland(other), "en"))
  .flatMap(([ID, variants]) => variants.map((Info): InfoStrRow => ({ ID, Info })));
