// List of the thirteen survivors, in the order in which players meet them. To add one, write a file beside this one and
// a line here.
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

export const heroes = [
  Chuichui,
  Dandan,
  Bobo,
  Limei,
  Alex,
  Ashley,
  Chuck,
  Jizai,
  Paname,
  Wang,
  Brenwick,
  Linke,
  Rebecca,
];
