/** Eases a progress from 0 to 1, with a gentle start and end. */
export const smoothstep = (progress: number) => progress * progress * (3 - 2 * progress);
