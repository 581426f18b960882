/** What lies on the way of who runs: one thing in each stretch, drawn anew for each game. */
import { GetF1_F2RandomValue, GetWeightRandom } from "../../core/toolbox/chance";

/** px without anything, before the first thing and behind the last one. */
const [BEFORE, BEHIND] = [700, 500];
/** px that stay free behind a thing, before the next stretch begins: whoever has jumped must land. */
const gaps = { prop: 150, obstacle: 400 };

/** From the left to the right, in px of the ground. */
export interface Track {
  props: { x: number /** Which of the rewards. */; reward: number }[];
  obstacles: number[];
}

/** `weights` are those of the rewards. The last of all things is never placed: there is the door already. */
export function layTrack(length: number, props: number, obstacles: number, weights: readonly number[]) {
  const track: Track = { props: [], obstacles: [] };
  const count = props + obstacles;
  const stretch = (length - BEFORE - BEHIND) / count;
  for (let i = 0; i < count - 1; i++) {
    const left = [props - track.props.length, obstacles - track.obstacles.length];
    const kind = GetWeightRandom(left.map((some) => (some > 0 ? 50 : 0))) === 0 ? "prop" : "obstacle";
    const [from, to] = [i * stretch, (i + 1) * stretch - gaps[kind]];
    const x = BEFORE + GetF1_F2RandomValue(Math.min(from, to), Math.max(from, to));
    if (kind === "prop") track.props.push({ x, reward: GetWeightRandom(weights) });
    else track.obstacles.push(x);
  }
  return track;
}
