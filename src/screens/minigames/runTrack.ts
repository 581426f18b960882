/** Places items and obstacles on the ground of the running game, at random: one in each stretch. */
import { GetF1_F2RandomValue, GetWeightRandom } from "../../core/toolbox/random";

/** px that stay empty at both ends of the ground. */
const [START_MARGIN, END_MARGIN] = [700, 500];
/** px that stay empty at the end of a stretch, by what lies in it: after an obstacle there is room to land. */
const gapAfter = { prop: 150, obstacle: 400 };

/** Items and obstacles from left to right; positions in px from the left edge of the ground. */
export interface Track {
  /** `reward` is an index in the list of rewards. */
  props: { x: number; reward: number }[];
  obstacles: number[];
}

/** `weights`: how often each reward is drawn. One thing less than asked for is placed: the door stands in the last stretch. */
export function layTrack(length: number, props: number, obstacles: number, weights: readonly number[]) {
  const track: Track = { props: [], obstacles: [] };
  const count = props + obstacles;
  const stretch = (length - START_MARGIN - END_MARGIN) / count;
  for (let i = 0; i < count - 1; i++) {
    const left = [props - track.props.length, obstacles - track.obstacles.length];
    const kind = GetWeightRandom(left.map((some) => (some > 0 ? 50 : 0))) === 0 ? "prop" : "obstacle";
    const [from, to] = [i * stretch, (i + 1) * stretch - gapAfter[kind]];
    const x = START_MARGIN + GetF1_F2RandomValue(Math.min(from, to), Math.max(from, to));
    if (kind === "prop") track.props.push({ x, reward: GetWeightRandom(weights) });
    else track.obstacles.push(x);
  }
  return track;
}
