/**
 * Makes the small files that the game reads before all others. `settings.json` holds the settings of the operator
 * (src/core/config/settings.ts). `version.json` and `first.json` are filled by a release only: with the versions of its
 * files, and with those that the home needs.
 */
import type { Job } from "./job";

export const settingsJobs = (): Job[] => [
  {
    name: "settings",
    reads: ["tools/content/settings.ts"],
    make: async () => ({ "settings.json": "{}\n", "version.json": "{}\n", "first.json": `{ "home": [] }\n` }),
  },
];
