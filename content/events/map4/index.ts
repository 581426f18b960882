/**
 * 满房岛: every cup is hot, every chair still warm, and nobody is ever seen. Its stories are told there alone.
 *
 * What a run keeps: the doors (see doors.ts), how far `Wall`, `Sign` and `Doze` are, `Hog` what the hedgehog thinks of us,
 * `M4_Kitchen` a door that knows us, `M4_Cup` a hole in the wall, `M4_Open` no wall. `StatGlobal(M4_Book)`: the last guests
 * have written into the book.
 */
import type { Island } from "../island";
import { again } from "./again";
import * as day from "./day";
import { doors, doorTexts } from "./doors";
import { endings, endingTexts } from "./endings";
import { feelings, feelingTexts } from "./feelings";
import { floors } from "./floors";
import { garden } from "./garden";
import { instead } from "./instead";
import { mishaps } from "./mishaps";
import { people } from "./people";
import { pool } from "./pool";
import { quiet, quietTexts } from "./quiet";
import { service } from "./service";
import { sign, signTexts } from "./sign";
import { texts } from "./texts";
import { traces } from "./traces";
import { wall, wallTexts } from "./wall";
import { weather } from "./weather";

export const fullHouse: Island = {
  id: "Map4",
  after: {
    StartEvent_Stock: [day.stock, ...day.arrival],
    Daily_Weather: day.mornings,
    Status_Mad_Rebecca: feelings,
    Daily_Dusk: doors,
    Daily_Night: day.night,
  },
  without: ["End_NoOneSurvived", "End_GrandOpening"],
  instead,
  stories: [
    ...traces,
    ...service,
    ...people,
    ...weather,
    ...again,
    ...wall,
    ...sign,
    ...quiet,
    ...pool,
    ...garden,
    ...floors,
    ...mishaps,
  ],
  endings,
  texts: {
    ...texts,
    ...feelingTexts,
    ...doorTexts,
    ...wallTexts,
    ...signTexts,
    ...quietTexts,
    ...endingTexts,
  },
};
