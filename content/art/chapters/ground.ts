/** Shared parts of the islands' postcards: size, frame, sky, sea and sand. */
import { rays } from "../light";
import { box, clipped, down, join, line, type Parts, path, rect } from "../shapes";

/** The game lays a caption over everything below y 282. */
export const POSTCARD = { width: 316, height: 408 };
const edge = box(2.5, 2.5, POSTCARD.width - 5, POSTCARD.height - 5, 16);

export const postcard = (...parts: Parts[]) => clipped(edge, parts) + line(edge, 5);

interface Weather {
  sky: string[];
  sea: string;
  sand: string[];
  /** Upper edges of the sea and of the sand. */
  horizon?: number;
  shore?: number;
  /** Place of the sun. */
  sun?: [x: number, y: number];
}
export const coast = ({ sky, sea, sand, horizon = 172, shore = 210, sun }: Weather) =>
  join(
    rect(0, 0, 316, shore + 40, 0, down(...sky)),
    sun && rays(...sun, 360, 14, "#ffffff47", 0.1),
    rect(0, horizon, 316, shore - horizon + 30, 0, sea),
    path(`M-4 ${shore + 12}Q150 ${shore - 10} 320 ${shore + 6}V420H-4z`, "#ffffffb3"),
    path(`M-4 ${shore + 20}Q150 ${shore - 2} 320 ${shore + 14}V420H-4z`, down(...sand)),
  );
