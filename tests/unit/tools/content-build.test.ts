import { mkdtempSync, readFileSync, rmSync, statSync, truncateSync, utimesSync } from "node:fs";
import { tmpdir } from "node:os";
import { setTimeout as sleep } from "node:timers/promises";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { forgetOld, keep } from "../../../tools/content/cache";
import { filesOf, writeWhole } from "../../../tools/content/files";
import { writtenLetters } from "../../../tools/content/letters";
import { publish } from "../../../tools/content/publish";

const home = process.cwd();
let folder: string;
beforeEach(() => {
  folder = mkdtempSync(`${tmpdir()}/content-`);
  process.chdir(folder);
});
afterEach(() => {
  process.chdir(home);
  rmSync(folder, { recursive: true });
});

/** Each build is a process of its own, which knows nothing of the last one. */
async function build(make: () => string) {
  vi.resetModules();
  const { lastResult, run } = await import("../../../tools/content/results");
  const job = { name: "job", reads: ["content/main.ts"], make: async () => ({ "res/a": make() }) };
  await sleep(20);
  return lastResult(job) ?? (await run(job, Date.now()));
}

test("a result serves until something that it was made from changes", async () => {
  const made = vi.fn(() => readFileSync("content/part.ts", "utf8"));
  writeWhole("content/main.ts", 'import { a } from "./part";\nimport type { B } from "./type";');
  writeWhole("content/part.ts", "one");
  writeWhole("content/type.ts", "");
  const first = await build(made);
  writeWhole("content/type.ts", "a type changes nothing");
  expect(await build(made)).toEqual(first);
  expect(made).toHaveBeenCalledTimes(1);

  writeWhole("content/part.ts", "two");
  expect(await build(made)).not.toEqual(first);
  writeWhole("content/part.ts", "one");
  expect(await build(made)).toEqual(first);
  expect(made).toHaveBeenCalledTimes(2);

  // Saved again while the job runs: the result belongs to neither version.
  writeWhole("content/part.ts", "three");
  await build(() => {
    writeWhole("content/part.ts", "four");
    return "four";
  });
  writeWhole("content/part.ts", "three");
  await build(made);
  expect(made).toHaveBeenCalledTimes(3);
});

test("what is in use is kept for good, and made again when a machine that lost its power has emptied it", async () => {
  const made = vi.fn(() => "one");
  writeWhole("content/main.ts", "");
  publish(await build(made));
  const monthAgo = new Date(Date.now() - 30 * 24 * 60 * 60 * 1000);
  const keptFiles = filesOf("build/cache/made");
  for (const file of keptFiles) utimesSync(file, monthAgo, monthAgo);
  await build(made);
  forgetOld();
  expect(filesOf("build/cache/made")).toEqual(keptFiles);
  expect(made).toHaveBeenCalledTimes(1);

  for (const file of keptFiles) truncateSync(file);
  publish(await build(made));
  expect(made).toHaveBeenCalledTimes(2);
  expect(readFileSync("build/content/res/a", "utf8")).toBe("one");
});

test("a page is written anew when a picture on it, its place or the way of writing changes, and only then", async () => {
  vi.resetModules();
  const { SkeletonPage } = await import("../../../tools/content/skeletonPage");
  const { encode } = await import("../../../tools/content/encode");
  const dots = vi.fn((colour: string) => Buffer.from(colour.repeat(24), "hex"));
  const picture = (colour: string) => {
    return { width: 6, height: 4, key: colour, pixels: async () => dots(colour) };
  };
  const [red, blue] = [picture("ff0000ff"), picture("0000ffff")];
  const first = await encode(red, "png", {});
  expect(await encode(red, "png", {})).toEqual(first);
  expect(dots).toHaveBeenCalledTimes(1);
  expect(await encode(blue, "png", {})).not.toEqual(first);
  expect(await encode(red, "png", { palette: true })).not.toEqual(first);

  const square = (colour: string, x = 0) => `<rect x="${x}" width="20" height="20" fill="${colour}"/>`;
  const page = async (...drawings: string[]) => {
    const one = new SkeletonPage("here");
    for (const [i, drawing] of drawings.entries()) await one.add(`${i}`, drawing);
    return one.finish();
  };
  const before = await page(square("red"), square("blue"));
  expect(await page(square("red"), square("blue"))).toEqual(before);
  expect((await page(square("red"), square("green"))).png).not.toEqual(before.png);
  expect((await page(square("blue"), square("red"))).png).not.toEqual(before.png);
  const moved = await page(square("red", 8), square("blue"));
  expect(moved.png).toEqual(before.png);
  expect(moved.pieces).not.toEqual(before.pieces);
});

test("publishing touches only what changed, and what nobody makes any more goes", () => {
  const published = () =>
    Object.fromEntries(filesOf("build/content").map((file) => [file.slice(14), readFileSync(file, "utf8")]));
  publish({ "res/a": keep("a"), "res/b": keep("b"), "old/c": keep("c") });
  expect(published()).toEqual({ "res/a": "a", "res/b": "b", "old/c": "c" });
  const { ino } = statSync("build/content/res/a");
  publish({ "res/a": keep("a"), "res/b": keep("new"), "res/same": keep("a") });
  expect(published()).toEqual({ "res/a": "a", "res/b": "new", "res/same": "a" });
  expect(statSync("build/content/res/a").ino).toBe(ino);
  expect(filesOf("build").filter((file) => file.includes("new-"))).toEqual([]);
});

test("letters count where players may read them, not in comments", () => {
  writeWhole(
    "content/ui/a.ts",
    `/* 注 */ text("好// 好", "★"); // 释\n/** 说\n 明 */ const b = \`\${c ? "一" : '二'}\`;`,
  );
  writeWhole("src/b.ts", `log("→ 三！"); // 四`);
  expect(writtenLetters().map(({ letter, file, line }) => `${letter} ${file}:${line}`)).toEqual([
    "好 content/ui/a.ts:1",
    "★ content/ui/a.ts:1",
    "一 content/ui/a.ts:3",
    "二 content/ui/a.ts:3",
    "三 src/b.ts:1",
    "！ src/b.ts:1",
  ]);
});
