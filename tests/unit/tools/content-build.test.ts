import { mkdtempSync, readFileSync, rmSync, statSync, truncateSync, utimesSync } from "node:fs";
import { tmpdir } from "node:os";
import { setTimeout as sleep } from "node:timers/promises";
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { deleteOldEntries, storeInCache } from "../../../tools/content/cache";
import { filesOf, writeAtomically } from "../../../tools/content/files";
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

/** Runs the job as a new process would, without anything in memory from the last build. */
async function build(make: () => string) {
  vi.resetModules();
  const { cachedResult, runJob } = await import("../../../tools/content/jobResults");
  const job = { name: "job", reads: ["content/main.ts"], make: async () => ({ "res/a": make() }) };
  await sleep(20);
  return cachedResult(job) ?? (await runJob(job, Date.now()));
}

test("a job's result is reused until one of its sources changes", async () => {
  const made = vi.fn(() => readFileSync("content/part.ts", "utf8"));
  writeAtomically("content/main.ts", 'import { a } from "./part";\nimport type { B } from "./type";');
  writeAtomically("content/part.ts", "one");
  writeAtomically("content/type.ts", "");
  const first = await build(made);
  writeAtomically("content/type.ts", "a type changes nothing");
  expect(await build(made)).toEqual(first);
  expect(made).toHaveBeenCalledTimes(1);

  writeAtomically("content/part.ts", "two");
  expect(await build(made)).not.toEqual(first);
  writeAtomically("content/part.ts", "one");
  expect(await build(made)).toEqual(first);
  expect(made).toHaveBeenCalledTimes(2);

  // The source changes while the job runs, so the result belongs to neither version.
  writeAtomically("content/part.ts", "three");
  await build(() => {
    writeAtomically("content/part.ts", "four");
    return "four";
  });
  writeAtomically("content/part.ts", "three");
  await build(made);
  expect(made).toHaveBeenCalledTimes(3);
});

test("cached files in use are never deleted, and are made again when a power failure has emptied them", async () => {
  const made = vi.fn(() => "one");
  writeAtomically("content/main.ts", "");
  publish(await build(made));
  const monthAgo = new Date(Date.now() - 30 * 24 * 60 * 60 * 1000);
  const keptFiles = filesOf("build/cache/made");
  for (const file of keptFiles) utimesSync(file, monthAgo, monthAgo);
  await build(made);
  deleteOldEntries();
  expect(filesOf("build/cache/made")).toEqual(keptFiles);
  expect(made).toHaveBeenCalledTimes(1);

  for (const file of keptFiles) truncateSync(file);
  publish(await build(made));
  expect(made).toHaveBeenCalledTimes(2);
  expect(readFileSync("build/content/res/a", "utf8")).toBe("one");
});

test("an atlas page is encoded again only when a picture on it, its place or the options change", async () => {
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

test("publishing replaces only changed files, and removes those that no job makes any more", () => {
  const published = () =>
    Object.fromEntries(filesOf("build/content").map((file) => [file.slice(14), readFileSync(file, "utf8")]));
  publish({ "res/a": storeInCache("a"), "res/b": storeInCache("b"), "old/c": storeInCache("c") });
  expect(published()).toEqual({ "res/a": "a", "res/b": "b", "old/c": "c" });
  const { ino } = statSync("build/content/res/a");
  publish({ "res/a": storeInCache("a"), "res/b": storeInCache("new"), "res/same": storeInCache("a") });
  expect(published()).toEqual({ "res/a": "a", "res/b": "new", "res/same": "a" });
  expect(statSync("build/content/res/a").ino).toBe(ino);
  expect(filesOf("build").filter((file) => file.includes("new-"))).toEqual([]);
});

test("only letters that players may read are counted, not those in comments", () => {
  writeAtomically(
    "content/ui/a.ts",
    `/* 注 */ text("好// 好", "★"); // 释\n/** 说\n 明 */ const b = \`\${c ? "一" : '二'}\`;`,
  );
  writeAtomically("src/b.ts", `log("→ 三！"); // 四`);
  expect(writtenLetters().map(({ letter, file, line }) => `${letter} ${file}:${line}`)).toEqual([
    "好 content/ui/a.ts:1",
    "★ content/ui/a.ts:1",
    "一 content/ui/a.ts:3",
    "二 content/ui/a.ts:3",
    "三 src/b.ts:1",
    "！ src/b.ts:1",
  ]);
});
