/** What stands beside an answer that is about no thing and nobody in particular, by the picture that shows it. */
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
