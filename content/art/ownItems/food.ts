/** Item pictures of food and drink. */
import type { OwnItem } from "../ownItems";
import { at, circle, ellipse, line, path, rect, star } from "../shapes";

const tin = (side: string, dark: string) =>
  path("M14 26v76q0 16 46 16t46-16V26z", side) +
  path("M78 26v91q28-2 28-15V26z", dark) +
  ellipse(60, 26, 46, 14, "#dfe8ec") +
  ellipse(60, 26, 37, 9.5, "#b3c4cc");

export const food: Record<string, OwnItem> = {
  halfBottle: {
    size: [84, 130],
    svg:
      rect(29, 4, 26, 18, 5, "#2f74c9") +
      rect(29, 4, 10, 18, 5, "#6aa9ee") +
      path(
        "M30 22h24c0 14 22 16 22 34v58c0 8-6 12-12 12H20c-6 0-12-4-12-12V56c0-18 22-20 22-34z",
        "#d6f0fb",
      ) +
      path("M8 80h68v34c0 8-6 12-12 12H20c-6 0-12-4-12-12z", "#46aee8") +
      path("M8 80q17-9 34 0t34 0v10q-17 9-34 0t-34 0z", "#7fd0f5") +
      path("M18 56q2-12 11-17v15q-5 4-5 10v46q-6-2-6-8z", "#ffffffcc"),
  },
  energyCan: {
    size: [74, 132],
    svg:
      path("M12 14h50l7 12v82l-7 14H12l-7-14V26z", "#2b3a67") +
      path("M52 14h10l7 12v82l-7 14H50z", "#1c2747") +
      path("M12 14h50l7 12H5zM5 108h64l-7 14H12z", "#c3d0d8") +
      ellipse(37, 13, 25, 7, "#eef4f7") +
      ellipse(37, 13, 18, 4, "#a9bac4") +
      path("M44 32L18 72h16l-6 30 29-42H40z", "#ffd02e") +
      path("M42 38L25 68h8z", "#fff2a8") +
      line("M12 34v62", 5, "#6a7fc0"),
  },
  bigFish: {
    size: [104, 240],
    svg:
      path("M40 176Q16 208 6 234q24-8 46-4 22-4 46 4-10-26-34-58z", "#2f79b5") +
      path("M52 182v44", "none", 'stroke="#205a8c" stroke-width="4"') +
      path("M92 96q18 14 6 44l-14-8zM12 92q-16 16-4 42l12-6z", "#2f79b5") +
      path(
        "M52 4C84 22 98 66 94 106 91 142 74 172 66 188H38C30 172 13 142 10 106 6 66 20 22 52 4z",
        "#4aa3dc",
      ) +
      path("M52 4C84 22 98 66 94 106 91 142 74 172 66 188H56C76 140 80 60 52 4z", "#2f86c4") +
      path("M52 4C20 22 6 66 10 106c3 36 20 66 28 82h10C28 140 24 60 52 4z", "#d9f1fb") +
      path(
        "M22 78q30 18 62 0M20 104q32 18 66 0M26 130q26 16 54 0",
        "none",
        'stroke="#1f6ea8" stroke-width="4" opacity=".55"',
      ) +
      circle(66, 46, 11, "#fff") +
      circle(68, 46, 6, "#22323c") +
      path("M42 14q10 8 22 0", "none", 'stroke="#205a8c" stroke-width="5" stroke-linecap="round"'),
  },
  seaUrchin: {
    size: [140, 140],
    svg:
      path(star(70, 70, 68, 36, 17, 0.1), "#4b2f6b") +
      path(star(70, 70, 56, 34, 17, 0.28), "#6d4596") +
      circle(70, 70, 38, "#8357b4") +
      path("M40 60a34 34 0 0 1 40-24q-26 2-36 26z", "#b492db") +
      circle(58, 72, 5, "#2b1a3f") +
      circle(82, 72, 5, "#2b1a3f") +
      line("M63 84q7 5 14 0", 4, "#2b1a3f"),
  },
  condensedMilk: {
    size: [120, 124],
    svg:
      tin("#4d8fd6", "#2f6cb0") +
      path("M14 50v36q0 14 46 14t46-14V50q-8 12-46 12T14 50z", "#fff7e4") +
      path("M60 70c9 11 14 16 14 22a14 9 0 0 1-28 0c0-6 5-11 14-22z", "#ffd46b") +
      path("M24 20q34-13 60-3 8 5 0 9-4 2-4 9v14a7 7 0 0 1-14 0V40q0-8-8-9-22 1-34-4-6-3 0-7z", "#fffdf4") +
      path("M30 22q26-7 44-2", "none", 'stroke="#e9dcc0" stroke-width="4" stroke-linecap="round"'),
  },
  seaweed: {
    size: [74, 250],
    svg:
      path(
        "M34 248C8 214 56 190 26 154S50 96 22 62 34 14 46 2c2 16-8 28 2 50s14 44-2 66 20 36 8 64-14 40-10 66z",
        "#2f8a4e",
      ) +
      path(
        "M44 248C70 220 34 196 54 160S30 104 58 72 44 30 60 20c8 18 2 34 8 52s-2 44-6 58 12 38-2 62-12 38-8 56z",
        "#46ab5f",
      ) +
      line(
        "M36 240C28 212 48 190 38 158S52 100 36 66 42 24 45 12M54 236C58 212 48 196 58 164S50 112 62 80",
        4,
        "#1f6a3a",
      ) +
      circle(30, 118, 7, "#7ed07f") +
      circle(60, 142, 7, "#7ed07f") +
      circle(34, 196, 7, "#7ed07f"),
  },
  greenBanana: {
    size: [150, 128],
    svg:
      path("M20 16l14-10 10 18-12 10z", "#5c6b2a") +
      path("M24 24C20 76 62 122 132 112q14-6 8-16C96 98 62 72 46 20z", "#6fae3a") +
      path("M24 24C20 76 62 122 132 112q6-3 8-8C86 108 44 76 34 22z", "#4f8a28") +
      path("M36 20C48 62 86 86 136 78q12-8 4-16C104 62 76 46 56 14z", "#9ad052") +
      path("M36 20C48 62 86 86 136 78q5-3 6-7C100 76 62 54 46 17z", "#7ab840") +
      path("M130 62q14 2 12 12l-8 4q-8-4-4-16zM128 96q14 0 14 10l-8 6q-10-4-6-16z", "#4a4f24"),
  },
  roastChicken: {
    size: [176, 140],
    svg:
      ellipse(88, 114, 86, 22, "#dfe7ea") +
      ellipse(88, 110, 86, 20, "#ffffff") +
      ellipse(88, 110, 66, 13, "#dfe7ea") +
      path("M26 96C12 50 50 14 92 16s74 34 60 78c-12 22-110 24-126 2z", "#d9832f") +
      path("M26 96C12 50 50 14 92 16c-40 18-44 60-30 92-16-1-30-4-36-12z", "#ee9f45") +
      path("M152 94c-12 22-60 22-90 14 40 2 74-14 82-56 10 12 14 26 8 42z", "#b5601c") +
      path("M118 108c-18-20-6-46 16-48s34 14 26 30-28 26-42 18z", "#e8933a") +
      path("M148 60l10-18 14 8-8 18z", "#fff3dc") +
      circle(160, 38, 8, "#fffaf0") +
      circle(172, 45, 8, "#fffaf0") +
      line("M50 44q14-14 34-14M60 60q8-10 20-12", 7, "#ffd79a") +
      at(36, 60, 1, -14, [rect(-20, -13, 40, 26, 5, "#fffdf2"), line("M-11 -4h22M-11 4h14", 4, "#c9503a")]),
  },
  tallCactus: {
    size: [92, 196],
    svg:
      line("M18 62v30q0 16 18 16M76 82v24q0 16-16 16", 21, "#3f9a46") +
      line("M14 62v30q0 6 4 10M72 82v24", 6, "#8ed27c") +
      path("M28 40q0-26 20-26t20 26v126H28z", "#4caf50") +
      path("M54 15q14 4 14 25v126H54z", "#37893e") +
      line("M38 38v116M50 32v122", 4, "#8ed27c", 'stroke-dasharray="9 9"') +
      circle(48, 13, 12, "#ff6f9c") +
      circle(48, 13, 5, "#ffe27a") +
      path("M14 156h68l-9 36H23z", "#e07a3c") +
      path("M58 156h24l-9 36H58z", "#b9582a") +
      rect(10, 148, 76, 16, 6, "#f09a58"),
  },
};
