/** Hats by the names of their pictures. They are drawn on the head that they are for, whose middle is 0,0. */
import { Bobo } from "./Bobo";
import { Chuichui } from "./Chuichui";
import { Dandan } from "./Dandan";
import { Limei } from "./Limei";

export const hats: Record<string, string> = { ...Chuichui, ...Dandan, ...Bobo, ...Limei };

/** All pictures are of this size, in dots, and their middle lies on the crown; `fine`: dots by px of the head. */
export const HAT = { width: 660, height: 556, fine: 3 };
