/** What the tests of the page share: its usual windows, pictures of it, and no patience with errors. */
import { test as base, expect } from "@playwright/test";

/** Give one to test.use(). */
export const windows = {
  design: { viewport: { width: 720, height: 1280 } },
  phone: { viewport: { width: 390, height: 844 }, deviceScaleFactor: 3, hasTouch: true, isMobile: true },
  tablet: { viewport: { width: 810, height: 1080 }, deviceScaleFactor: 1, hasTouch: true, isMobile: true },
  desktop: { viewport: { width: 1280, height: 720 } },
};

interface Help {
  /** Saves what is seen now as build/shots/<name>.png. */
  shoot(name: string): Promise<void>;
}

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
  shoot: ({ page }, use) =>
    use(async (name) => {
      await page.screenshot({ path: `build/shots/${name}.png` });
    }),
});
export { expect };
