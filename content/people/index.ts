/** The people who live on the stage; the game loads each as the skeleton `Role1_<id>`. */
import { greeting, type Person } from "./acting";
import { Bobo } from "./Bobo";
import { Chuichui } from "./Chuichui";
import { Dandan } from "./Dandan";
import { Limei } from "./Limei";

export const people: Person[] = [Chuichui, Dandan, Bobo, Limei].map((person) => ({
  ...person,
  clips: { ...person.clips, ...greeting(person) },
}));
