/** ms for which a screen that has just appeared ignores taps: they are still meant for what was there before. */
export const TAP_GUARD_MS = 300;
