/** The configuration that the whole game reads. Until the start sets it up for its host it is that of a web page. */
import { addresses } from "./addresses";
import { fixed } from "./fixed";
import type { HostGlobals } from "./HostGlobals";
import { hostFlags } from "./hostFlags";
import { PlatformType } from "./PlatformType";
import { settings, useSettings } from "./settings";

function configFor(globals: HostGlobals) {
  const flags = hostFlags(globals, settings);
  return { ...fixed, ...flags, ...addresses(flags, settings) };
}

export const MyGameConfig = configFor({});

/**
 * The first thing that the start does: finds out where the game runs, by what the host put into the global scope, and
 * takes what stands in the operator's settings.json. Throws when something is wrong there.
 */
export function setUpConfig(globals: HostGlobals, given: unknown = {}) {
  useSettings(given);
  PlatformType.lookAt(globals);
  Object.assign(MyGameConfig, configFor(globals));
}
