/** The configuration of the whole game. Until the start calls `setUpConfig`, it holds the values for a web page. */
import { addresses } from "./addresses";
import { commonConfig } from "./commonConfig";
import type { HostGlobals } from "./HostGlobals";
import { hostFlags } from "./hostFlags";
import { PlatformType } from "./PlatformType";
import { settings, useSettings } from "./settings";

function configFor(globals: HostGlobals) {
  const flags = hostFlags(globals, settings);
  return { ...commonConfig, ...flags, ...addresses(flags, settings) };
}

export const MyGameConfig = configFor({});

/**
 * Detects the host by its global objects, and applies the operator's settings.json. The start calls it before anything
 * else. Throws when a setting is invalid.
 */
export function setUpConfig(globals: HostGlobals, givenSettings: unknown = {}) {
  useSettings(givenSettings);
  PlatformType.setGlobals(globals);
  Object.assign(MyGameConfig, configFor(globals));
}
