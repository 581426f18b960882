/** The operator's settings, empty: whoever runs the game fills them in (see src/core/config/settings.ts). */
import type { Job } from "./job";

export const settingsJobs = (): Job[] => [
  { name: "settings", reads: ["tools/content/settings.ts"], make: async () => ({ "settings.json": "{}\n" }) },
];
