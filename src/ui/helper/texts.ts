/** Helpers for texts on screens: times and dates, texts that must fit, and colours of the quality levels. */
import { ResPath } from "../../core/res/ResPath";
import { Text_Cut } from "../../core/toolbox/text";
import { GetNewTime, Time_SetTimeTransition } from "../../core/toolbox/time";
import { type Component, PictureLoader, type TextField } from "../../toolkit/widgets";
import { stridePictures } from "../common/runningFigure";

const twoDigits = (number: number) => String(Math.floor(number)).padStart(2, "0");

/** Colours of the quality levels, from level 1, for dark and for light backgrounds. */
const qualityColours = ["#86cf4d", "#58b4ea", "#c69bff", "#ff804e", "#ff5f6b"];
const darkQualityColours = ["#2f6f12", "#1c6596", "#6a3cb4", "#a8450c", "#b3261c"];
const NO_QUALITY = "#8a5a2e";

/** Percentage of players who have survived fewer days, by the number of days. */
const exceededPercents = [
  [0, 5],
  [15, 20],
  [30, 50],
  [40, 70],
  [65, 80],
  [80, 90],
  [100, 99],
];

export const texts = {
  /** Formats seconds as hours, minutes and seconds: 3725 becomes "01:02:05". */
  getTimeStr(seconds: number) {
    const left = Math.max(0, seconds);
    return [left / 3600, (left / 60) % 60, left % 60].map(twoDigits).join(":");
  },
  /** Formats a time as a date such as "2023/01/05"; `now` is in ms. */
  GetDateText(now = GetNewTime()) {
    const { nian, yue, day } = Time_SetTimeTransition(now);
    return `${nian}/${twoDigits(yue)}/${twoDigits(day)}`;
  },

  ShortenText: (text: string, max = 5) => Text_Cut(text, max),
  /** Squeezes the letters of a text field until the text fits. */
  FitTextWidth(maxWidth: number, field: TextField) {
    field.squeeze = Math.min(1, maxWidth / field.textWidth);
  },
  /**
   * Splits a text that needs two lines at the punctuation mark that is nearest to its middle. `line` is the maximum
   * number of characters in a line.
   */
  InTwoLines(text: string, line: number) {
    if (text.length <= line || text.length > 2 * line || text.includes("\n")) return text;
    const stops = [...text.slice(0, -1).matchAll(/[，。：；！？]/g)].map(({ index }) => index + 1);
    const fits = stops.filter((stop) => stop <= line && text.length - stop <= line);
    const [stop = 0] = fits.sort((a, b) => Math.abs(a - text.length / 2) - Math.abs(b - text.length / 2));
    return stop ? `${text.slice(0, stop)}\n${text.slice(stop)}` : text;
  },
  GetInfoFontSize: (text: string) => (text.length > 150 ? 18 : 22),

  GetQualityColor: (quality: number) => qualityColours[quality - 1] ?? NO_QUALITY,
  GetQualityColorAlt: (quality: number) => darkQualityColours[quality - 1] ?? NO_QUALITY,

  GetStrSplitList: (text: string, separator: string) => text.split(separator),
  /** Id without the amount at its end: "Wood*2" becomes "Wood". */
  GetIdHead(text: string, separator: string) {
    const parts = text.split(separator);
    return parts.slice(0, parts.length > 2 ? 2 : 1).join(separator);
  },

  GetExceedPercent(days: number) {
    const next = exceededPercents.findIndex(([day]) => days <= day);
    if (next <= 0) return exceededPercents.at(next)?.[1] ?? 0; // before the first entry, or after the last one
    const [[from, low], [to, high]] = exceededPercents.slice(next - 1);
    return low + ((days - from) * (high - low)) / (to - from);
  },

  /** Fills a component with the four frames of a hero's animation. */
  LoadHeroFrames(figure: Component, hero: string) {
    const frames = figure.children.filter((child) => child instanceof PictureLoader);
    const urls = stridePictures(hero);
    for (const [i, frame] of frames.slice(0, urls.length).entries()) frame.url = urls[i];
  },
  /** Address of a picture in the UI package. */
  GetToolkitImage: (name: string) => ResPath.GetToolkit_Icon(name),
};
