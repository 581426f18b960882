/**
 * List of all hats by the name of their picture. They are drawn on the head that they are for, whose middle is at 0, 0.
 */
import { Alex } from "./Alex";
import { Ashley } from "./Ashley";
import { Bobo } from "./Bobo";
import { Brenwick } from "./Brenwick";
import { Chuck } from "./Chuck";
import { Chuichui } from "./Chuichui";
import { Dandan } from "./Dandan";
import { Jizai } from "./Jizai";
import { Limei } from "./Limei";
import { Linke } from "./Linke";
import { Paname } from "./Paname";
import { Rebecca } from "./Rebecca";
import { Wang } from "./Wang";

export const hats: Record<string, string> = {
  ...Chuichui,
  ...Dandan,
  ...Bobo,
  ...Limei,
  ...Alex,
  ...Ashley,
  ...Chuck,
  ...Jizai,
  ...Paname,
  ...Wang,
  ...Brenwick,
  ...Linke,
  ...Rebecca,
};

/**
 * Size of every hat's picture in pixels; the picture's middle lies on the crown of the head. `fine`: pixels per px of
 * the head.
 */
export const HAT = { width: 660, height: 556, fine: 3 };
