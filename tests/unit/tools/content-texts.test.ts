/** Whether a text has room where it stands. */
import { beforeEach, expect, test } from "vitest";
import { HeadlessDevice } from "../../../src/engine/device/HeadlessDevice";
import { startEngine } from "../../../src/engine/Engine";
import type { Look } from "../../../src/toolkit/format";
import { Component, RichText, TextField } from "../../../src/toolkit/widgets";
import { misfits } from "../../../tools/content/texts/misfits";
import { textsOn } from "../../../tools/content/texts/sight";

beforeEach(() => {
  startEngine(new HeadlessDevice());
});

const line = { x: 100, y: 100, width: 300, height: 40, letters: 30 };
/** A screen with these texts, and what is wrong with them. */
function judge(...looks: Look[]) {
  const screen = new Component();
  for (const look of looks)
    screen.addChild(look.text?.includes("[") ? new RichText() : new TextField()).wear(look);
  return misfits(textsOn(screen)).map(({ problem, px }) => `${px} ${problem}`);
}

test("what fits is no fault: ten letters of 30 px in 300, three lines in 130, letters that just touch a clip", () => {
  const ten = "今天也没有船来接我们";
  expect(judge({ ...line, text: ten })).toEqual([]);
  expect(judge({ ...line, text: ten.repeat(3), lines: "wrap", height: 130 })).toEqual([]);
  expect(judge({ ...line, text: ten }, { ...line, y: 140, text: ten })).toEqual([]);
});

test.each<[why: string, fault: string, looks: Look[]]>([
  [
    "the other font has narrower letters",
    "4 px too wide for its place",
    [{ ...line, font: "Title", text: "今天也没有船来接我们了" }],
  ],
  ["a letter too many", "30 px too wide for its place", [{ ...line, text: "今天也没有船来接我们了" }]],
  [
    "a line too many",
    "34 px too high for its place",
    [{ ...line, text: "今天也没有船来接我们了", lines: "wrap" }],
  ],
  [
    "letters squeezed until they fit",
    "7 px smaller than 22 px",
    [{ ...line, text: "今天也没有船来接我们".repeat(2), lines: "shrink" }],
  ],
  [
    "small letters in a large text",
    "4 px smaller than 22 px",
    [{ ...line, text: "今天[size=18]也没有船[/size]" }],
  ],
  [
    "it begins on the screen and ends beside it",
    "80 px cut off",
    [{ ...line, x: 500, text: "今天也没有船来接我们" }],
  ],
  [
    "two on one place",
    "20 px over “船”",
    [
      { ...line, text: "船" },
      { ...line, y: 110, text: "没有" },
    ],
  ],
])("%s: %s", (_, fault, looks) => expect(judge(...looks)).toEqual([fault]));
