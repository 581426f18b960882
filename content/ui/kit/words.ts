/** Shared UI parts: text styles. Every text is centred vertically in the height that it is given, but for `bodyText`. */
import type { Look } from "../../../src/toolkit/format";
import { INK } from "../../art/shapes";
import { type At, rich, text } from "../author";

/** White letters with a dark edge, for buttons, ribbons and texts on pictures. */
export const white = (size: number): Look => ({
  font: "Title",
  fontSize: size,
  colour: "#ffffff",
  outline: [size * 0.2, INK],
  align: "center",
  valign: "middle",
  lines: "shrink",
});
/** Title letters in one colour, for names and numbers on paper. */
export const plain = (size: number, colour = "#5a3417"): Look => ({
  font: "Title",
  fontSize: size,
  colour,
  align: "center",
  valign: "middle",
  lines: "shrink",
});
/** Letters for whole sentences. */
export const bodyText = (size = 28, colour = "#4a2f1c"): Look => ({
  font: "Text",
  fontSize: size,
  colour,
  lines: "wrap",
});

/** Colours of texts on paper. */
export const textColours = {
  title: "#7a3312",
  name: "#ab2f17",
  refusal: "#84210f",
  good: "#2f580c",
  bad: "#a81e15",
};

export const title = (words: string, at: At, size = 44, look: Look = {}) =>
  text(words, at, { ...white(size), ...look });
export const heading = (words: string, at: At, size = 44, look: Look = {}) =>
  text(words, at, { ...plain(size, textColours.title), ...look });
export const lines = (words: string, at: At, look: Look = {}) => text(words, at, { ...bodyText(), ...look });
/** Sentences with colours and small pictures in them. */
export const richLines = (words: string, at: At, look: Look = {}) =>
  rich(words, at, { ...bodyText(), ...look });
