/** Item pictures of tools, weapons and protective gear. */
import type { OwnItem } from "../ownItems";
import { at, circle, ellipse, line, path, rect, star } from "../shapes";

const confetti = (places: [x: number, y: number, colour: string][]) =>
  places.map(([x, y, colour], i) => at(x, y, 1, i * 40, rect(-5, -3.5, 10, 7, 2, colour))).join("");

export const tools: Record<string, OwnItem> = {
  waterGun: {
    size: [92, 250],
    svg:
      rect(20, 4, 18, 52, 5, "#ff8a2a") +
      rect(20, 4, 7, 52, 3, "#ffb56b") +
      rect(14, 46, 30, 118, 10, "#3fb04f") +
      rect(14, 46, 11, 118, 6, "#7ed87f") +
      rect(46, 52, 38, 74, 18, "#57bdf0") +
      path("M46 86h38v22a18 18 0 0 1-18 18h-2a18 18 0 0 1-18-18z", "#2f97d6") +
      rect(52, 60, 9, 50, 4.5, "#d8f3ff") +
      rect(8, 92, 42, 28, 9, "#ff8a2a") +
      path("M14 154h30l4 30-10 60q-20 8-34-2l8-50z", "#2f8f40") +
      path("M14 154h14l-4 90q-12 4-20-2l8-50z", "#3fb04f") +
      path(
        "M46 166q26 2 20 30-6 12-24 8",
        "none",
        'stroke="#ff8a2a" stroke-width="9" stroke-linecap="round"',
      ),
  },
  iceMarlin: {
    size: [92, 250],
    svg:
      path("M16 214h62l10 32H4z", "#8fd3ee") +
      path("M16 214h30l-6 32H4z", "#c9effc") +
      path("M46 2l7 78H40z", "#b9e8f8") +
      path("M46 62C74 84 78 128 62 164l-6 22H36l-6-22C14 128 18 84 46 62z", "#9adcf3") +
      path("M46 62C18 84 14 128 30 164l6 22h8C28 140 28 92 46 62z", "#e4f8ff") +
      path("M64 96q26 0 24 36-8-10-22-6zM28 100Q4 108 8 138q8-10 20-8z", "#7cc7e6") +
      path("M38 178Q18 190 10 216q18-4 36-4t36 4q-8-26-28-38z", "#7cc7e6") +
      circle(54, 92, 6, "#3f88a8") +
      line("M34 96q-4 20 0 40", 6, "#ffffff") +
      line("M22 232h14", 5, "#ffffff"),
  },
  confettiCannon: {
    size: [176, 262],
    svg:
      confetti([
        [30, 18, "#ff5a6e"],
        [62, 10, "#ffd23f"],
        [98, 16, "#4cc3f0"],
        [136, 10, "#7ed06a"],
        [158, 30, "#b07be0"],
      ]) +
      [
        ["#ff6a5c", "#d9403a"],
        ["#ffd84f", "#eba51f"],
        ["#5cc9f2", "#2f95cc"],
        ["#8fdc6a", "#57a93a"],
      ]
        .map(([light, dark], i) => {
          const x = 26 + i * 32;
          return (
            rect(x, 36, 28, 122, 7, light) +
            rect(x + 17, 36, 11, 122, 5, dark) +
            ellipse(x + 14, 40, 14, 7, "#5a3a2a")
          );
        })
        .join("") +
      rect(16, 86, 144, 24, 9, "#f4f0e4") +
      rect(16, 98, 144, 12, 6, "#cfc6b2") +
      rect(14, 140, 148, 64, 18, "#6a5acd") +
      path("M14 172h148v14a18 18 0 0 1-18 18H32a18 18 0 0 1-18-18z", "#4c3fa3") +
      path(star(88, 171, 22, 10, 5, -Math.PI / 2), "#ffd84f") +
      rect(32, 202, 22, 54, 9, "#3d3a4a") +
      rect(122, 202, 22, 54, 9, "#3d3a4a") +
      rect(24, 240, 38, 18, 8, "#8a8798") +
      rect(114, 240, 38, 18, 8, "#8a8798"),
  },
  auger: {
    size: [176, 262],
    svg:
      line("M22 40v34M154 40v34", 15, "#3d434c") +
      rect(8, 52, 160, 16, 8, "#5f6a76") +
      rect(44, 6, 88, 92, 20, "#f5a524") +
      path("M104 6h8a20 20 0 0 1 20 20v52a20 20 0 0 1-20 20h-8z", "#cf7d12") +
      rect(58, 22, 60, 26, 8, "#fff3d0") +
      circle(74, 35, 6, "#e2402f") +
      circle(94, 35, 6, "#47a84a") +
      rect(58, 62, 46, 8, 4, "#ffd583") +
      rect(66, 96, 44, 20, 6, "#5f6a76") +
      rect(79, 112, 18, 116, 4, "#7d8b97") +
      [124, 152, 180, 206]
        .map((y, i) => {
          const r = 42 - i * 8;
          return path(
            `M${88 - r} ${y + 14}Q88 ${y + 28} ${88 + r} ${y - 2}L${88 + r} ${y + 10}Q88 ${y + 42} ${88 - r} ${y + 26}z`,
            i % 2 ? "#b9c8d2" : "#d3dfe6",
          );
        })
        .join("") +
      path("M76 226h24L88 260z", "#d3dfe6"),
  },
  spaceShovel: {
    size: [74, 262],
    svg:
      line("M18 14h38l-8 26H26z", 10, "#ff8a2a") +
      rect(30, 38, 14, 128, 6, "#dfe8ee") +
      rect(38, 38, 6, 128, 3, "#a9bac6") +
      rect(28, 76, 18, 22, 4, "#3f95cc") +
      path("M10 160h54v52q0 30-27 46-27-16-27-46z", "#9fb4c4") +
      path("M10 160h27v98q-27-16-27-46z", "#c9d8e2") +
      path("M37 172v66", "none", 'stroke="#8095a5" stroke-width="5" stroke-linecap="round"') +
      path(star(37, 87, 7, 3.2, 5, -Math.PI / 2), "#fff2a8"),
  },
  exoskeleton: {
    size: [176, 262],
    svg:
      rect(56, 30, 64, 92, 16, "#4c5866") +
      line("M58 30q-4-26 30-26t30 26", 11, "#f5a524") +
      path("M40 34h28l8 46-30 22-18-22z", "#f5a524") +
      path("M136 34h-28l-8 46 30 22 18-22z", "#d8860f") +
      line("M34 84L20 128l8 34M142 84l14 44-8 34", 15, "#6c7a88") +
      circle(22, 128, 12, "#f5a524") +
      circle(154, 128, 12, "#d8860f") +
      path("M14 160h28v22q-14 10-28 0zM134 160h28v22q-14 10-28 0z", "#394450") +
      rect(50, 116, 76, 22, 10, "#f5a524") +
      rect(72, 52, 32, 40, 8, "#9be0f7") +
      path("M72 52h32L72 84z", "#d8f6ff") +
      line("M64 138l-6 50 4 50M112 138l6 50-4 50", 16, "#6c7a88") +
      circle(58, 188, 13, "#f5a524") +
      circle(118, 188, 13, "#d8860f") +
      path("M40 232h40v24H34q-4-18 6-24zM136 232H96v24h46q4-18-6-24z", "#394450"),
  },
  hardHat: {
    size: [150, 104],
    svg:
      path("M14 78C12 30 42 8 75 8s63 22 61 70z", "#ffc92e") +
      path("M96 11c28 8 42 32 40 67h-26c2-30-2-52-14-67z", "#e59f12") +
      path("M60 9q15-5 30 0l4 69H56z", "#ffe07a") +
      rect(3, 74, 144, 20, 10, "#f2ac18") +
      rect(12, 77, 90, 6, 3, "#ffe9a0") +
      line("M30 60q2-24 18-34", 7, "#fff3c4"),
  },
  flareGun: {
    size: [104, 190],
    svg:
      path(star(40, 22, 22, 9, 8), "#ffd23f") +
      circle(40, 22, 8, "#fff6c9") +
      rect(22, 44, 36, 72, 9, "#ff7a2c") +
      rect(22, 44, 13, 72, 6, "#ffab6e") +
      rect(17, 42, 46, 16, 7, "#d9481a") +
      path("M22 108h56q22 4 20 24l-4 48q-18 10-32 0l2-36H36q-14-4-14-18z", "#e85a1e") +
      path("M78 112q18 6 16 22l-4 46q-6 4-14 4z", "#b9400f") +
      path("M40 144q0 24 24 22", "none", 'stroke="#8a3412" stroke-width="8" stroke-linecap="round"'),
  },
  lighter: {
    size: [66, 132],
    svg:
      path("M32 2c4 12 16 18 16 32 0 9-7 15-15 15s-15-6-15-15c0-9 8-14 14-32z", "#ff8a2a") +
      path("M33 20c2 7 8 10 8 18 0 5-4 8-8 8s-8-3-8-8c0-6 6-9 8-18z", "#ffe98a") +
      rect(10, 46, 46, 26, 6, "#b9c6ce") +
      rect(10, 46, 18, 26, 6, "#e9f0f3") +
      circle(46, 52, 9, "#5c6670") +
      rect(8, 68, 50, 60, 10, "#e2483c") +
      path("M40 68h8a10 10 0 0 1 10 10v40a10 10 0 0 1-10 10h-8z", "#b22f27") +
      rect(15, 76, 8, 42, 4, "#ff9d8f"),
  },
  whistle: {
    size: [146, 108],
    svg:
      path("M62 20h74q8 0 8 8v20q0 7-8 7H96z", "#ff9d3a") +
      circle(50, 64, 41, "#ff7a2c") +
      path("M50 23a41 41 0 0 1 28 71A41 41 0 0 0 50 23z", "#d9551a") +
      rect(48, 18, 92, 22, 8, "#ffb35c") +
      path("M66 40h28l-10 18H66z", "#6b2a0f") +
      circle(46, 64, 17, "#ffd9a8") +
      circle(46, 64, 9, "#8a3412") +
      path(
        "M8 34q-6-24 12-28 16 0 12 20",
        "none",
        'stroke="#c9d6dd" stroke-width="8" stroke-linecap="round"',
      ),
  },
  costume: {
    size: [170, 160],
    svg:
      path("M52 52L8 84l14 50 30-12v34h66v-34l30 12 14-50-44-32z", "#c23a36") +
      path("M118 52l44 32-14 50-30-12V92zM85 60v96h33V58z", "#93262a") +
      path("M66 50h38l-4 60-15 12-15-12z", "#fff6e4") +
      line("M78 66q7 6 14 0M77 82q8 6 16 0M78 98q7 6 14 0", 4, "#dcc8a2") +
      line("M52 56v98M118 56v98", 6, "#ffd04a") +
      rect(48, 116, 74, 15, 4, "#4a2f1c") +
      rect(76, 112, 20, 22, 5, "#ffd04a") +
      path("M34 44q-4-14 14-16Q56 2 85 4t37 24q18 2 14 16-51-14-102 0z", "#33303f") +
      path("M34 44q51-14 102 0", "none", 'stroke="#ffd04a" stroke-width="6" stroke-linecap="round"') +
      circle(85, 20, 8, "#fff6e4"),
  },
  salute: {
    size: [88, 196],
    svg:
      confetti([
        [14, 14, "#ff5a6e"],
        [34, 6, "#ffd23f"],
        [56, 9, "#4cc3f0"],
        [76, 18, "#7ed06a"],
      ]) +
      path("M12 34h64l-8 148H20z", "#e5463b") +
      path("M52 34h24l-8 148H52z", "#b8302a") +
      path("M14 62l60 20-1 24-57-20zM17 112l54 18-2 24-50-18z", "#ffd04a") +
      ellipse(44, 34, 34, 11, "#ffe9a8") +
      ellipse(44, 34, 25, 7, "#7a2a1e") +
      rect(14, 172, 60, 20, 8, "#ffd04a") +
      line("M22 52l5 96", 5, "#ff9a88"),
  },
  pan: {
    size: [92, 196],
    svg:
      rect(37, 84, 18, 108, 9, "#8a4f22") +
      rect(37, 84, 7, 108, 4, "#c98a4a") +
      circle(46, 180, 4, "#5a3417") +
      rect(35, 82, 22, 22, 5, "#39424c") +
      circle(46, 46, 44, "#39424c") +
      circle(46, 46, 35, "#566472") +
      path("M46 20c14-4 26 8 24 20s-6 14-8 22-18 10-24 4-18-4-18-18 12-24 26-28z", "#fffdf4") +
      circle(46, 44, 12, "#ffb52e") +
      circle(42, 40, 4, "#ffe6a0") +
      line("M16 34q6-16 20-21", 5, "#8fa1ad"),
  },
};
