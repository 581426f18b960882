/** Tests how music is read, and checks the songs by the rules of harmony, which find a wrong note without listening. */
import { describe, expect, test } from "vitest";
import { CoverBGM } from "../../../content/sounds/CoverBGM";
import { DayBGM } from "../../../content/sounds/DayBGM";
import { FullHouseBGM } from "../../../content/sounds/FullHouseBGM";
import { HomesteadBGM } from "../../../content/sounds/HomesteadBGM";
import { OffSeasonBGM } from "../../../content/sounds/OffSeasonBGM";
import { PostponedBGM } from "../../../content/sounds/PostponedBGM";
import { RefundBGM } from "../../../content/sounds/RefundBGM";
import { type Note, readSong, type Score, type Section, type Song } from "../../../tools/content/audio/score";

/** A song in bars of three steps, each half a second long. */
const song = (...sections: Section[]): Song => ({
  ...{ tempo: 60, swing: 0.5, loose: 0, bar: [1, 0.5, 0.5], softer: {} },
  sections,
});

describe("a line", () => {
  test.each([
    ["holds a note over the bar", "C4 - - | - Bb3 .", "60 from 0 to 4, 58 from 4 to 5"],
    ["starts over when it is short", ". F#5 -", "78 from 1 to 3, 78 from 4 to 6"],
    [
      "takes strings of the chord of its time",
      "4 1 . | . . 1",
      "67 from 0 to 1, 72 from 1 to 2, 69 from 5 to 6",
    ],
    ["strikes chords upwards", ". . ^ | . . .", "72 from 2 to 3, 64 from 2 to 3, 60 from 2 to 3"],
  ])("%s", (_, ukulele, sounds) => {
    const { notes, seconds } = readSong("", song({ chords: "C | Am", ukulele }));
    expect(notes.map(({ pitch, from, to }) => `${pitch} from ${from} to ${to}`).join(", ")).toBe(sounds);
    expect(seconds).toBe(3);
  });

  test.each<[fault: string, section: Section]>([
    ["bass: bar 2 has 2 signs instead of 3", { chords: "C | C", bass: "C3 - - | C3 -" }],
    ['bass: "H3" is neither', { chords: "C", bass: "C3 H3 -" }],
    ['chords: chords.ts doesn\'t say how to take "Cm"', { chords: "C | Cm" }],
  ])("with a mistake is reported with its place: %s", (fault, section) => {
    expect(() => readSong("Day.ts", song({ chords: "C" }, section))).toThrow(`Day.ts: section 2, ${fault}`);
  });
});

/** Finds mistakes in the melodies, as a listener would hear them. */
function mistakes({ chords, notes }: Score, bar: number) {
  const strong = bar === 8 ? 4 : bar; // four-four time has a second strong beat
  const found: string[] = [];
  const report = (step: number, problem: string) =>
    found.push(`bar ${Math.floor(step / bar) + 1}: ${problem}`);
  const fits = ({ pitch }: Note, step: number) =>
    chords.findLast(({ from }) => from <= step)?.pitches.some((one) => (one - pitch) % 12 === 0);

  // A woodblock has no key.
  const written = notes.filter(({ instrument, sign }) => instrument !== "wood" && /^[A-G]/.test(sign));
  const lines = [...new Set(written.map(({ instrument }) => instrument))].map((instrument) =>
    written.filter((note) => note.instrument === instrument),
  );
  for (const line of lines) {
    for (const [i, note] of line.entries()) {
      const beat = Math.ceil(note.from / strong) * strong;
      const next = line[i + 1];
      const resolves = next && Math.abs(next.pitch - note.pitch) <= 2 && fits(next, next.from);
      if (beat < note.to && !fits(note, beat) && !resolves)
        report(beat, `${note.instrument} ${note.sign} is foreign to the chord`);
    }
  }

  const last = Math.max(...written.map(({ to }) => to));
  const at = (line: Note[], step: number) => line.find(({ from, to }) => from <= step && step < to);
  for (const [i, high] of lines.entries()) {
    for (const low of lines.slice(i + 1)) {
      for (let step = 1; step < last; step++) {
        const [a, b, c, d] = [at(high, step - 1), at(low, step - 1), at(high, step), at(low, step)];
        if (!a || !b || !c || !d || (a.pitch - b.pitch - c.pitch + d.pitch) % 12 !== 0) continue;
        const together = (c.pitch - a.pitch) * (d.pitch - b.pitch) > 0;
        if (together && [0, 7].includes(Math.abs(a.pitch - b.pitch) % 12))
          report(step, `${c.instrument} ${c.sign} and ${d.instrument} ${d.sign} run side by side`);
      }
    }
  }
  return found;
}

test("notes outside their chord and parallel voices are found", () => {
  const faulty = song({
    chords: "C | G7 | C",
    kalimba: "E5 - - | E5 - - | C5 D5 E5",
    bass: "C3 - - | G2 - - | C3 D3 -",
  });
  expect(mistakes(readSong("", faulty), 3)).toEqual([
    "bar 2: kalimba E5 is foreign to the chord",
    "bar 3: kalimba D5 and bass D3 run side by side",
  ]);
});

describe.each([
  ["CoverBGM", CoverBGM, "kalimba"],
  ["DayBGM", DayBGM, "marimba"],
])("%s", (name, music, tune) => {
  const score = readSong(name, music);

  test("has no mistakes", () => expect(mistakes(score, music.bar.length)).toEqual([]));

  test("lasts for a minute, and ends on the tonic", () => {
    expect(score.seconds).toBeGreaterThan(60);
    const end = (instrument: string) =>
      score.notes.findLast((note) => note.instrument === instrument)?.pitch ?? 1;
    expect([end(tune) % 12, end("bass") % 12, score.chords.at(-1)?.sign]).toEqual([0, 0, "C"]);
  });
});

test("PostponedBGM has no mistakes, and its tune reaches the last note after the bass", () => {
  const score = readSong("PostponedBGM", PostponedBGM);
  expect(mistakes(score, PostponedBGM.bar.length)).toEqual([]);
  const last = (name: string) => score.notes.findLast(({ instrument }) => instrument === name);
  expect(last("kalimba")?.sign).toBe("F5");
  expect(Number(last("kalimba")?.from)).toBeGreaterThan(Number(last("bass")?.from));
});

test("in FullHouseBGM two instruments alternate, until they play together at the end", () => {
  const score = readSong("FullHouseBGM", FullHouseBGM);
  expect(mistakes(score, FullHouseBGM.bar.length)).toEqual([]);
  const playing = (name: string) => score.notes.filter(({ instrument }) => instrument === name);
  const meets = playing("kalimba").filter((a) =>
    playing("marimba").some((b) => a.from < b.to && b.from < a.to),
  );
  expect(meets[0].from).toBe((score.chords.at(-1)?.from ?? 0) - 7 * FullHouseBGM.bar.length);
});

test("OffSeasonBGM has no mistakes, and ends on the dominant", () => {
  const score = readSong("OffSeasonBGM", OffSeasonBGM);
  expect(mistakes(score, OffSeasonBGM.bar.length)).toEqual([]);
  expect(score.chords.at(-1)?.sign).toBe("G7");
});

test("RefundBGM has no mistakes, seven beats of the stamp, and ends on the tonic", () => {
  const score = readSong("RefundBGM", RefundBGM);
  expect(mistakes(score, RefundBGM.bar.length)).toEqual([]);
  const played = (name: string) => score.notes.filter(({ instrument }) => instrument === name);
  expect(played("wood").filter(({ sign }) => sign === "A5")).toHaveLength(7);
  expect(played("kalimba").at(-1)?.sign).toBe("C5");
});

test("HomesteadBGM has no mistakes, and each of its verses ends on the tonic", () => {
  const score = readSong("HomesteadBGM", HomesteadBGM);
  expect(mistakes(score, HomesteadBGM.bar.length)).toEqual([]);
  const ends = [10, 18, 34].map((bars) =>
    score.notes.findLast(({ instrument, from }) => instrument === "kalimba" && from < 8 * bars),
  );
  expect(ends.map((note) => note?.sign)).toEqual(["C5", "C5", "C5"]);
});
