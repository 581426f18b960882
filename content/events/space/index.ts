/**
 * 太空馆 (map7), the spaceship: a museum's ship with a guide, three weeks away from Earth. Its events have the mode Space,
 * so of the islands' rules only those run here that are marked `everywhere`.
 */
import type { Island } from "../island";
import { alike } from "./alike";
import { ashore } from "./ashore";
import { closing } from "./closing";
import { crew } from "./crew";
import { endings, endingTexts } from "./endings";
import { evening } from "./evening";
import { finds } from "./finds";
import { friends } from "./friends";
import { gear } from "./gear";
import { group } from "./group";
import { halls } from "./halls";
import { instead } from "./instead";
import { labels } from "./labels";
import { mishaps } from "./mishaps";
import { morning } from "./morning";
import { museum } from "./museum";
import { nearHome } from "./nearHome";
import { outings } from "./outings";
import { planets } from "./planets";
import { quarrels } from "./quarrels";
import { start } from "./start";
import { states, stateTexts } from "./states";
import { texts } from "./texts";
import { weightless } from "./weightless";

export const space: Island = {
  id: "Map7",
  after: {
    StartEvent_Tasks: start,
    Daily_Record: [...states, ...morning],
    Daily_Dusk: evening.dusk,
    Daily_Clever: [...evening.before, ...closing, ...evening.after],
  },
  instead,
  stories: [
    ...weightless,
    ...museum,
    ...mishaps,
    ...alike,
    ...crew,
    ...friends,
    ...quarrels,
    ...planets,
    ...ashore,
    ...halls,
    ...labels,
    ...group,
    ...nearHome,
    ...outings,
    ...finds,
    ...gear,
  ],
  endings,
  texts: { ...texts, ...stateTexts, ...endingTexts },
};
