/** Parses colours written as "#rgb" or "#rrggbb" into components from 0 to 1; any other text is white. */
import { Vector3 } from "../../engine/space/Vector";

export class ColorHexUtil {
  static hexTocolor(text: string) {
    const short = /^#([\da-f])([\da-f])([\da-f])$/i.exec(text);
    const long = /^#([\da-f]{2})([\da-f]{2})([\da-f]{2})$/i.exec(text);
    const [, ...pairs] = long ?? short?.map((digit) => digit + digit) ?? ["", "ff", "ff", "ff"];
    const [r, g, b] = pairs.map((pair) => Number.parseInt(pair, 16) / 255);
    return { r, g, b, a: 1 };
  }

  static hexToVec3(text: string) {
    const { r, g, b } = ColorHexUtil.hexTocolor(text);
    return new Vector3(r, g, b);
  }
}
