/** Item pictures of 淡季岛 (off season). */
import { circle, ellipse, line, path, rect } from "../shapes";

export const winter = {
  // Heated stone
  warmStone: {
    size: [132, 140],
    svg:
      line("M40 46q-10 -10 0 -20t0 -20M66 42q-10 -10 0 -20t0 -20M92 46q-10 -10 0 -20t0 -20", 8, "#ffb54a") +
      path("M6 108C2 72 30 54 62 54C104 50 130 78 126 108C124 130 100 136 64 136S8 132 6 108Z", "#8d7f86") +
      path("M14 98C18 74 40 64 62 62C86 60 104 70 112 84C84 74 40 76 14 98Z", "#b5a6a8") +
      ellipse(66, 112, 34, 12, "#ff8a3a") +
      ellipse(66, 112, 20, 6, "#ffd45e"),
  },
  // Membership card with a photo from behind
  memberCard: {
    size: [150, 104],
    svg:
      rect(4, 4, 142, 96, 16, "#ffd34d") +
      rect(14, 12, 122, 9, 4, "#fff0b0") +
      rect(16, 28, 52, 62, 7, "#bfe3f2") +
      path("M20 90C20 62 30 50 42 44C54 50 64 62 64 90Z", "#7f9ab6") +
      rect(30, 36, 24, 9, 4, "#fffaf0") +
      line("M42 66v14", 4, "#6b86a2") +
      path("M82 40h48v9H82zM82 58h48v9H82z", "#c98a1f") +
      circle(122, 82, 9, "#e8483a"),
  },
} satisfies Record<string, { size: [number, number]; svg: string }>;
