/**
 * What the game reads beside itself before all else: the operator's settings, which whoever runs the game fills in (see
 * src/core/config/settings.ts), and what only a release has: the versions of its files, and those that the home needs.
 */
import type { Job } from "./job";

export const settingsJobs = (): Job[] => [
  {
    name: "settings",
    reads: ["tools/content/settings.ts"],
    make: async () => ({ "settings.json": "{}\n", "version.json": "{}\n", "first.json": `{ "home": [] }\n` }),
  },
];
