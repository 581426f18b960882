/** Drawing of the tortoise that carries the mail (notice board screen). */
import { expressLetter, tortoiseParts } from "../postponed/tortoise";
import { at, circle, clipped, disc, join, line, rect } from "../shapes";

/** Open eyes that look ahead. */
const openEyes = [-20, 20].map((x) => [
  circle(-10 + x, -8, 14, "#fff", 5),
  circle(-14 + x, -6, 6, "#3a2416"),
  clipped(disc(-10 + x, -8, 12), rect(-26 + x, -26, 32, 11, 0, "#a4bf66")),
  line(`M${-22 + x} -15H${2 + x}`, 5),
]);
const shutEyes = [-20, 20].map((x) => line(`M${-22 + x} -6q12 10 24 0`, 6));

/** The postman: feet at 0, 0, about 250 high with his letter, looking to the left. */
export const postman = (isAsleep = false) =>
  join(
    tortoiseParts.body,
    !isAsleep && at(16, -204, 1, -5, expressLetter),
    at(
      -124,
      isAsleep ? -92 : -128,
      1,
      isAsleep ? -14 : -4,
      tortoiseParts.head,
      isAsleep ? shutEyes : openEyes,
      isAsleep ? line("M-24 18q12 10 26 2", 6) : line("M-26 22q14 -6 28 0", 6),
      tortoiseParts.cap,
    ),
  );
