/** All pictures of the screens, by name. */
import { type Drawing, drawing } from "./drawing";
import { achievement } from "./drawings/achievement";
import { activity } from "./drawings/activity";
import { buttons } from "./drawings/buttons";
import { camp } from "./drawings/camp";
import { challenge } from "./drawings/challenge";
import { day } from "./drawings/day";
import { diary } from "./drawings/diary";
import { ending } from "./drawings/ending";
import { games } from "./drawings/games";
import { grids } from "./drawings/grids";
import { guests } from "./drawings/guests";
import { guide } from "./drawings/guide";
import { home } from "./drawings/home";
import { inventory } from "./drawings/inventory";
import { laboratory } from "./drawings/laboratory";
import { marks } from "./drawings/marks";
import { news } from "./drawings/news";
import { progression } from "./drawings/progression";
import { queue } from "./drawings/queue";
import { run } from "./drawings/run";
import { search } from "./drawings/search";
import { space } from "./drawings/space";
import { stores } from "./drawings/stores";
import { surfaces } from "./drawings/surfaces";
import { talents } from "./drawings/talents";
import { task } from "./drawings/task";
import { things } from "./drawings/things";
import { traits } from "./drawings/traits";

const files = {
  plain: {
    /** One white dot, tinted by code. */
    dot: drawing('<path d="M0 0h4v4h-4z" fill="#fff"/>', [4, 4]),
  },
  surfaces,
  buttons,
  marks,
  grids,
  things,
  home,
  inventory,
  day,
  diary,
  ending,
  run,
  games,
  search,
  progression,
  stores,
  task,
  talents,
  laboratory,
  achievement,
  camp,
  traits,
  guests,
  guide,
  news,
  space,
  queue,
  activity,
  challenge,
};

type Files = typeof files;
export type PictureName = { [File in keyof Files]: keyof Files[File] }[keyof Files];

export const pictures: Record<string, Drawing> = {};
for (const [name, picture] of Object.values<Record<string, Drawing>>(files).flatMap(Object.entries)) {
  if (pictures[name]) throw new Error(`Two pictures are called ${name}`);
  pictures[name] = picture;
}
