/** What the tests of the page share: its usual windows, pictures of it, and no patience with errors. */
import { test as base, expect } from "@playwright/test";
import sharp from "sharp";

/** Give one to test.use(). */
export const windows = {
  design: { viewport: { width: 720, height: 1280 } },
  phone: { viewport: { width: 390, height: 844 }, deviceScaleFactor: 3, hasTouch: true, isMobile: true },
  tablet: { viewport: { width: 810, height: 1080 }, deviceScaleFactor: 1, hasTouch: true, isMobile: true },
  desktop: { viewport: { width: 1280, height: 720 } },
};

interface Help {
  /** Saves what is seen now as build/shots/<name>.png. */
  shoot(name: string): Promise<Buffer>;
  /** What the game has told the console, line by line. */
  told: string[];
  /**
   * Taps in the middle, so far above the lower edge of the stage, until the game has said these words so often. Of several
   * places it is the green one. The picture is the last one before a tap.
   */
  tapUntil(words: string, times: number, above: number | number[], picture: string): Promise<void>;
}

/** Where the home's green button may be: an activity, as there is one from January to September, lies below it. */
export const GO = [118, 255];
/** From the middle of the button, which has letters on it, to its plain end. In px of the stage, like all here. */
const END = 186;
const [WIDTH, HEIGHT] = [720, 1280];

export const test = base.extend<Help>({
  // biome-ignore lint/correctness/noEmptyPattern: the runner reads what is needed from the pattern
  baseURL: ({}, use) => use(process.env.GAME_ADDRESS),
  page: async ({ page }, use) => {
    const errors: string[] = [];
    page.on("pageerror", (error) => errors.push(error.stack ?? error.message));
    page.on("console", (message) => {
      if (message.type() === "error") errors.push(`${message.text()} (${message.location().url})`);
    });
    await use(page);
    expect(errors, "errors of the page").toEqual([]);
  },
  shoot: ({ page }, use) => use((name) => page.screenshot({ path: `build/shots/${name}.png` })),
  told: async ({ page }, use) => {
    const told: string[] = [];
    page.on("console", (line) => told.push(line.text()));
    await use(told);
  },
  tapUntil: ({ page, shoot, told }, use) =>
    use(async (words, times, above, picture) => {
      const { width, height } = page.viewportSize() ?? { width: WIDTH, height: HEIGHT };
      const scale = Math.min(width / WIDTH, height / HEIGHT);
      const tap = async () => {
        const seen = await shoot(picture);
        for (const place of [above].flat()) {
          const y = height - place * scale;
          if (Array.isArray(above) && !(await isGreen(seen, width / 2 - END * scale, y))) continue;
          await page.touchscreen.tap(width / 2, y);
        }
        return told.filter((line) => line.includes(words)).length;
      };
      await expect.poll(tap).toBeGreaterThanOrEqual(times);
    }),
});
export { expect };

/** Of a picture with one dot for each px of the page. */
async function isGreen(picture: Buffer, x: number, y: number) {
  const dot = { left: Math.round(x), top: Math.round(y), width: 1, height: 1 };
  const [red, green, blue] = await sharp(picture).extract(dot).raw().toBuffer();
  return green > red + 40 && green > blue + 40;
}
