/** Texts that events and the diary take up by their id. Each of several with one id is told now and then. */
import type { InfoStrRow } from "../../src/data/tables/rows";
import { eventTexts } from "../events";

export const InfoStrData = Object.entries(eventTexts).flatMap(([ID, variants]) =>
  variants.map((Info): InfoStrRow => ({ ID, Info })),
);
