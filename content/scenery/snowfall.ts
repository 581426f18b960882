/** Falling snow in front of the survivors. */
import { circle, random } from "../art/shapes";
import { drift, sway, type Thing } from "./place";

/** Flakes in a few groups that move to and fro. */
export function snowfall<Hour extends string>(only: Hour[], count = 75): Thing<Hour>[] {
  const nextRandom = random(9);
  const gusts = [0, 1, 2, 3, 4].map(
    (i): Thing<Hour> => ({ name: `gust${i}`, at: [0, 0], only, moves: { x: sway(15, 5, i / 5) } }),
  );
  const flakes = Array.from({ length: count }, (_, i): Thing<Hour> => {
    const near = i % 3;
    const size = 0.4 + near * 0.2 + nextRandom() * 0.2;
    return {
      name: `flake${i}`,
      on: `gust${i % gusts.length}`,
      at: [((i * 97) % 720) + nextRandom() * 40, 0],
      only,
      picture: () => circle(0, 0, 6, "#fff"),
      moves: { y: drift(-210, 1490, [30, 24, 19][near], nextRandom()), sizeX: size, sizeY: size },
    };
  });
  return [...gusts, ...flakes];
}
