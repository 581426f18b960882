/** Shared background of ending pictures: a low sun over the sea, seen from the beach. */
import { glints, glow, rays } from "../light";
import { cloud } from "../scenery";
import { circle, down, join, path, rect } from "../shapes";

interface Morning {
  /** Colours from top to bottom; each may give its place. */
  sky: string[];
  sea: string[];
  sand: string[];
  /** Middle and radius of the sun. The horizon is at y 600. */
  sun: [x: number, y: number, r: number];
  clouds: [x: number, y: number, size: number][];
  /** Light and dark colour of the clouds. */
  air?: [light: string, dark: string];
}

/** Draws the background; the sand begins at y 716. */
export function sunrise({ sky, sea, sand, sun: [x, y, r], clouds, air = ["#ffffff", "#bfe3ee"] }: Morning) {
  const light: [number, number, number][] = [
    [x - 62, 617, 124],
    [x - 92, 633, 172],
    [x - 42, 651, 100],
  ];
  const waves: [number, number, number][] = [
    [30, 640, 50],
    [560, 668, 60],
    [620, 632, 80],
    [150, 670, 70],
  ];
  return join(
    rect(-20, -200, 760, 960, 0, down(...sky)),
    rect(-20, -420, 760, 224, 0, sky[0].split(" ")[0]),
    rays(x, y, 1200, 27, "#fff6cf4d", -0.06),
    glow(x, y, 3 * r, "#fff3c4", 0.95),
    circle(x, y, r, "#fffbe0"),
    clouds.map(([cx, cy, size]) => cloud(cx, cy, size, ...air)),
    rect(-20, 604, 760, 180, 0, down(...sea)),
    glints(light, "#fff6cfd9", 6),
    glints(waves, "#ffffff8c", 5),
    path("M-20 706q200 -40 400 -22t360 -10v810h-760z", "#ffffffa6"),
    path("M-20 718q200 -40 400 -22t360 -10v810h-760z", down(...sand)),
  );
}
