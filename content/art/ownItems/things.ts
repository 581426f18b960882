/** Item pictures of materials, and of things for other purposes. */
import type { OwnItem } from "../ownItems";
import { at, circle, ellipse, group, line, path, rect } from "../shapes";
import { word } from "../text";

const nail = (turn: number, light: string, dark: string) =>
  at(60, 62, 1, turn, [
    path("M-5 -44h10v74L0 50l-5-20z", light),
    path("M1 -44h4v74L0 50z", dark),
    rect(-15, -54, 30, 12, 5, light),
    rect(-15, -48, 30, 6, 3, dark),
  ]);

const keys = Array.from({ length: 33 }, (_, i) => {
  const [column, row] = [i % 3, Math.floor(i / 3)];
  const colours = ["#ff6f91", "#ffb347", "#ffe45c", "#7be07a", "#5cc9f2", "#a58bf0"];
  return rect(10 + column * 15.5, 11 + row * 20.8, 13, 17, 3.5, colours[(row + column) % 6]);
});

export const things: Record<string, OwnItem> = {
  nails: {
    size: [124, 124],
    svg: nail(38, "#c6d3db", "#8fa1ad") + nail(-34, "#e3ecf1", "#a9bac4"),
  },
  tape: {
    size: [146, 124],
    svg:
      path("M64 104h78v16H56z", "#ffe2a0") +
      path("M128 104h14v16h-20z", "#f2c25e") +
      circle(62, 62, 58, "#ffd987") +
      path("M62 4a58 58 0 0 1 0 116 58 58 0 0 0 34-58A58 58 0 0 0 62 4z", "#f2bd55") +
      circle(62, 62, 33, "#b97a35") +
      circle(62, 62, 25, "#f6ead2") +
      line("M20 52q6-24 28-32", 8, "#fff6d8"),
  },
  goldOre: {
    size: [146, 124],
    svg:
      path("M8 84L28 34 70 8l48 16 22 48-20 42-58 6-42-10z", "#8d7f78") +
      path("M70 8l48 16 22 48-20 42-36 4-8-52z", "#6e615c") +
      path("M28 34L70 8l6 58-46 14z", "#a89a92") +
      path("M34 62l22-14 18 12-4 22-26 6z", "#ffc928") +
      path("M34 62l22-14 4 20-16 20z", "#ffe583") +
      path("M88 30l20 6 4 20-20 4-12-14z", "#ffb81c") +
      path("M88 30l20 6-14 10z", "#ffe583") +
      path("M92 84l20-8 10 14-10 16-20-2z", "#f5a81c") +
      path("M92 84l20-8-8 18z", "#ffdf70"),
  },
  banner: {
    size: [168, 250],
    svg:
      rect(4, 6, 160, 17, 8, "#c98a4a") +
      rect(4, 6, 160, 7, 4, "#eab878") +
      path("M20 20h128v190l-32 30-32-22-32 22-32-30z", "#e0402f") +
      path("M116 20h32v190l-32 30z", "#b72b20") +
      line("M32 34h104v166", 4, "#ffb27a", 'stroke-dasharray="9 8"') +
      word("下", 80, 82, 78, "#ffe27a") +
      word("周", 80, 162, 78, "#ffe27a"),
  },
  emptyBottle: {
    size: [70, 150],
    svg:
      rect(25, 2, 20, 20, 5, "#c98a4a") +
      path(
        "M24 18h22v30c0 14 20 18 20 38v48c0 8-5 14-13 14H17c-8 0-13-6-13-14V86c0-20 20-24 20-38z",
        "#8fd9b4",
      ) +
      path("M40 18h6v30c0 14 20 18 20 38v48c0 8-5 14-13 14H42c12-30 8-60 0-80z", "#5cb58a") +
      rect(22, 24, 26, 8, 4, "#5cb58a") +
      line("M17 92v34", 8, "#e3fbee"),
  },
  wire: {
    size: [140, 124],
    svg:
      group(
        'fill="none" stroke-linecap="round"',
        line("M122 100C104 122 30 124 14 74S40 6 78 14s50 48 26 68-58 12-60-12", 12, "#3f8fe0"),
        line("M128 76C120 112 44 128 22 82S46 18 80 28s38 40 20 52-42 8-42-8", 12, "#e8493e"),
      ) +
      line("M122 100l10 10M128 76l8-12", 7, "#f0a85a") +
      line("M24 60q8-30 36-36", 4, "#ffb3a8"),
  },
  plasticFruit: {
    size: [124, 136],
    svg:
      line("M64 28q0-14 10-22", 8, "#7a4a2a") +
      path("M72 20q18-18 40-8-12 20-38 16z", "#58b04a") +
      path("M62 30C90 14 120 36 118 74s-30 58-54 56C38 132 8 112 6 74S34 14 62 30z", "#ff7fa0") +
      path("M62 30C90 14 120 36 118 74s-30 58-54 56c26-24 26-76-2-100z", "#e2557e") +
      line("M63 32q14 48 0 96", 3, "#c23f66") +
      path("M118 60a15 15 0 0 0-20 10 14 14 0 0 0 2 24 15 15 0 0 0 8 14q12-22 10-48z", "#fff6ee") +
      line("M24 62q4-18 18-22", 9, "#ffd3df"),
  },
  keyboard: {
    size: [64, 250],
    svg: rect(2, 2, 60, 246, 12, "#2f2d3d") + rect(2, 2, 6, 246, 3, "#5a5670") + keys.join(""),
  },
  wishingLamp: {
    size: [116, 214],
    svg:
      path("M36 8h44l26 66H10z", "#ffe08a") +
      path("M62 8h18l26 66H70z", "#f5b93f") +
      path("M10 74h96v10H10z", "#e08a2a") +
      line("M46 14L30 66", 6, "#fff6cf") +
      rect(53, 82, 11, 62, 4, "#d99a2a") +
      line("M82 84v26", 4, "#c98a2a") +
      circle(82, 114, 6, "#e2483c") +
      path("M96 152q18-4 16-22 8 30-18 40z", "#e0a02c") +
      path("M6 138q14 0 22 14h66q4 26-22 38H40Q22 182 16 158 14 146 6 138z", "#ffc93c") +
      path("M62 152h32q4 26-22 38H58z", "#d9931f") +
      rect(34, 188, 48, 11, 5, "#b9761a") +
      rect(22, 197, 72, 14, 7, "#ffc93c") +
      line("M34 162h18", 6, "#fff0b0"),
  },
  blanket: {
    size: [170, 146],
    svg:
      rect(6, 92, 158, 46, 18, "#b83f52") +
      rect(6, 50, 158, 52, 20, "#d9576a") +
      rect(6, 8, 158, 54, 22, "#ee7b86") +
      line(
        "M42 10v48M72 10v50M102 10v50M132 10v48M42 64v34M72 64v36M102 64v36M132 64v34",
        7,
        "#fff1de",
        'opacity=".75"',
      ) +
      line("M12 34h146M14 78h142M14 116h142", 7, "#ffd39a", 'opacity=".8"') +
      line("M24 138v6M44 138v6M64 138v6M84 138v6M104 138v6M124 138v6M146 138v6", 6, "#fff1de"),
  },
  bathrobe: {
    size: [170, 164],
    svg:
      line("M85 18V10q0-8 9-6", 5, "#8a97a0") +
      path("M60 20h50l50 40-14 48-22-8v56H46v-56l-22 8L10 60z", "#ffffff") +
      path("M110 20l50 40-14 48-22-8v56H92l6-90z", "#dbe6ec") +
      path("M60 20l25 58 25-58-9-4-16 34-16-34z", "#c3d6df") +
      rect(42, 92, 86, 15, 6, "#7ec3da") +
      path("M76 104h14l6 38H82zM92 104h12l14 30-12 4z", "#5ea9c4") +
      circle(110, 72, 9, "#ffce4a") +
      path("M104 75a6 6 0 0 1 12 0z", "#fff"),
  },
  instantCamera: {
    size: [120, 200],
    svg:
      path("M26 96h68v96H26z", "#fffdf6") +
      rect(34, 106, 52, 54, 3, "#6fcbe8") +
      path("M34 142q26-14 52 0v18H34z", "#f2cf86") +
      circle(72, 122, 8, "#fff0a8") +
      rect(4, 10, 112, 92, 18, "#f4ead6") +
      path("M4 66h112v18a18 18 0 0 1-18 18H22A18 18 0 0 1 4 84z", "#e2574c") +
      rect(14, 22, 26, 18, 6, "#3b4652") +
      rect(18, 25, 10, 6, 3, "#a9c4d3") +
      circle(97, 30, 8, "#ffc93c") +
      circle(62, 56, 27, "#3b4652") +
      circle(62, 56, 18, "#5f8ea8") +
      circle(55, 49, 6, "#dff4ff") +
      rect(20, 90, 80, 8, 4, "#8f2f2a"),
  },
  badge: {
    size: [116, 156],
    svg:
      path("M24 4h16l24 44-8 8zM92 4H76L52 48l8 8z", "#3f95cc") +
      rect(50, 44, 16, 16, 5, "#b9c6ce") +
      rect(6, 56, 104, 96, 14, "#fffaf0") +
      path("M6 70a14 14 0 0 1 14-14h76a14 14 0 0 1 14 14v8H6z", "#47a84a") +
      // The goat's face
      path("M34 92q-8-12-16-8 2 14 16 16zM82 92q8-12 16-8-2 14-16 16z", "#d8c9ae") +
      path("M38 86q20-10 40 0l-4 36q-16 18-32 0z", "#f3ead8") +
      line("M44 84q-6-8 0-12M72 84q6-8 0-12", 6, "#b08a5c") +
      circle(50, 102, 4, "#3a2416") +
      circle(66, 102, 4, "#3a2416") +
      ellipse(58, 120, 8, 5, "#e0a79a") +
      line("M30 142h56", 6, "#c9b48c"),
  },
  guestRules: {
    size: [112, 164],
    svg:
      rect(8, 4, 100, 156, 12, "#1f7f78") +
      rect(4, 4, 98, 150, 12, "#2fa79c") +
      rect(4, 4, 18, 150, 8, "#1c6e68") +
      rect(32, 22, 60, 86, 8, "#fff3d6") +
      path("M42 78a20 20 0 0 1 40 0z", "#ffc93c") +
      rect(38, 78, 48, 8, 4, "#c98a1f") +
      circle(62, 54, 5, "#c98a1f") +
      line("M36 124h52M36 138h34", 6, "#a6e3dc"),
  },
  balm: {
    size: [146, 112],
    svg:
      path("M8 52v26q0 30 65 30t65-30V52z", "#2c8f58") +
      path("M98 104q40-6 40-26V52H98z", "#1f6e42") +
      ellipse(73, 50, 65, 34, "#46b873") +
      ellipse(73, 47, 52, 25, "#ffe9a6") +
      path("M73 28q30 10 22 34-8 6-22 4-14 2-22-4-8-24 22-34z", "#3da868") +
      line("M73 34v28M73 50l10-7M73 56l-10-7", 4, "#d8f5c0"),
  },
};
