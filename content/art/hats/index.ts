/** Hats by the names of their pictures. They are drawn on the head that they are for, whose middle is 0,0. */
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

/** All pictures are of this size, in dots, and their middle lies on the crown; `fine`: dots by px of the head. */
export const HAT = { width: 660, height: 556, fine: 3 };
