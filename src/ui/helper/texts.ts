/** What all screens write alike: times and dates, texts that must fit, colours of quality. */
import { ResPath } from "../../core/res/ResPath";
import { Text_Cut } from "../../core/toolbox/text";
import { GetNewTime, Time_SetTimeTransition } from "../../core/toolbox/time";
import { type Component, PictureLoader, type TextField } from "../../toolkit/widgets";

const two = (number: number) => String(Math.floor(number)).padStart(2, "0");

/** By quality from 1 on: on dark ground, and on paper. */
const colours = ["#86cf4d", "#58b4ea", "#c69bff", "#ff804e", "#ff5f6b"];
const deepColours = ["#2f6f12", "#1c6596", "#6a3cb4", "#a8450c", "#b3261c"];
const NO_QUALITY = "#8a5a2e";

/** Days that a run has lasted, and the share of players whom it leaves behind, in percent. */
const survived = [
  [0, 5],
  [15, 20],
  [30, 50],
  [40, 70],
  [65, 80],
  [80, 90],
  [100, 99],
];

export const texts = {
  /** 3725 is 01:02:05. */
  getTimeStr(seconds: number) {
    const left = Math.max(0, seconds);
    return [left / 3600, (left / 60) % 60, left % 60].map(two).join(":");
  },
  /** 2023/01/05; `now` in ms. */
  GetDateText(now = GetNewTime()) {
    const { nian, yue, day } = Time_SetTimeTransition(now);
    return `${nian}/${two(yue)}/${two(day)}`;
  },

  ShortenText: (text: string, most = 5) => Text_Cut(text, most),
  /** Squeezes the letters until they fit. */
  FitTextWidth(maxWidth: number, field: TextField) {
    field.squeeze = Math.min(1, maxWidth / field.textWidth);
  },
  /** Breaks what takes two lines of so many letters after the comma or full stop that is nearest to its middle. */
  InTwoLines(text: string, line: number) {
    if (text.length <= line || text.length > 2 * line || text.includes("\n")) return text;
    const stops = [...text.slice(0, -1).matchAll(/[，。：；！？]/g)].map(({ index }) => index + 1);
    const fits = stops.filter((stop) => stop <= line && text.length - stop <= line);
    const [stop = 0] = fits.sort((a, b) => Math.abs(a - text.length / 2) - Math.abs(b - text.length / 2));
    return stop ? `${text.slice(0, stop)}\n${text.slice(stop)}` : text;
  },
  GetInfoFontSize: (text: string) => (text.length > 150 ? 18 : 22),

  GetQualityColor: (quality: number) => colours[quality - 1] ?? NO_QUALITY,
  GetQualityColorAlt: (quality: number) => deepColours[quality - 1] ?? NO_QUALITY,

  GetStrSplitList: (text: string, separator: string) => text.split(separator),
  /** Without the amount at its end: "Wood*2" is "Wood". */
  GetIdHead(text: string, separator: string) {
    const parts = text.split(separator);
    return parts.slice(0, parts.length > 2 ? 2 : 1).join(separator);
  },

  GetExceedPercent(days: number) {
    const next = survived.findIndex(([day]) => days <= day);
    if (next <= 0) return survived.at(next)?.[1] ?? 0; // before the first day, or after the last
    const [[from, low], [to, high]] = survived.slice(next - 1);
    return low + ((days - from) * (high - low)) / (to - from);
  },

  /** Somebody at work, in four pictures. */
  LoadHeroFrames(figure: Component, hero: string) {
    const frames = figure.children.filter((child) => child instanceof PictureLoader);
    for (const [i, frame] of frames.slice(0, 4).entries())
      frame.url = ResPath.GetHeroAniIcon(`${hero}_0${i + 1}`);
  },
  /** Some hosts have a sign of their own for videos. */
  GetToolkitImage: (name: string) => ResPath.GetToolkit_Icon(name),
};
