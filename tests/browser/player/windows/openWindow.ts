/** Opens a window of any browser by its name. */
import { UserError } from "../../../../tools/run/basics.mjs";
import { ChromiumWindow } from "./ChromiumWindow";
import { FirefoxWindow } from "./FirefoxWindow";
import type { GameWindow, Size } from "./GameWindow";
import { WebKitWindow } from "./WebKitWindow";

const browsers: Record<string, { launch(size: Size): Promise<GameWindow> }> = {
  chromium: ChromiumWindow,
  firefox: FirefoxWindow,
  webkit: WebKitWindow,
};

export async function openWindow(browser: string, size: Size) {
  if (!Object.hasOwn(browsers, browser))
    throw new UserError(`There is no browser ${browser}, only ${Object.keys(browsers).join(", ")}.`);
  return browsers[browser].launch(size);
}
