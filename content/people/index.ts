/** The people of the stage. The game loads each as the skeleton `Role1_<id>`. */
import { Alex } from "./Alex";
import { Ashley } from "./Ashley";
import { greeting, type Person } from "./acting";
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

/**
 * The greeting clips are spread last, so they replace a person's own clips of the same name.
 * `greeting` gets the person as imported, before this merge, and the imported objects stay
 * unchanged because new ones are built.
 */
export const people: Person[] = [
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
].map((person) => ({
  ...person,
  clips: { ...person.clips, ...greeting(person) },
}));
