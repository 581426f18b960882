/** Icons for answers that are about no item and no survivor: our name, and the file name of the picture. */
export const icons = {
  Wait: "alarm-clock",
  Sleep: "sleeping-face",
  Talk: "speech-balloon",
  Look: "eyes",
  Walk: "footprints",
  Work: "hammer-and-wrench",
  Write: "memo",
  Wave: "waving-hand",
  Clap: "clapping-hands",
  Leave: "door",
  Fire: "fire",
  Rain: "droplet",
  Heart: "red-heart",
  Luck: "game-die",
} as const;
export type IconName = keyof typeof icons;
