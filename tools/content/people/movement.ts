/** Turns stances over time into the keys of joints and slots. */
import { movesOf } from "../../../content/art/people/cut";
import { buildOf, type Stance } from "../../../content/art/people/rig";
import type { Moment, Move } from "../../../content/people/acting";
import type { ClipFile, JointMove, Key } from "../../../src/engine/skeleton/format";
import type { Look, Wardrobe } from "./Wardrobe";

type Pose = Record<string, Partial<Record<JointMove, number>>>;
const FACE = ["cheeks", "brows", "eyeL", "eyeR", "mouth"];

/** A movement on top of a look: what each moment differs in. */
export async function movement(move: Move, look: Look, wardrobe: Wardrobe): Promise<ClipFile> {
  const { stance } = look;
  const build = buildOf(wardrobe.hero);
  const still = movesOf(stance, build);
  const poses = move.map(([at, how]): [number, Pose] => {
    const pose: Pose = structuredClone(how.joints ?? {});
    for (const [joint, moves] of Object.entries(movesOf(added(stance, how), build))) {
      for (const [name, value] of Object.entries(moves) as [JointMove, number][]) {
        const more = value - still[joint][name];
        if (more) pose[joint] = { ...pose[joint], [name]: (pose[joint]?.[name] ?? 0) + more };
      }
    }
    return [at, pose];
  });
  const pictures: Pictures[] = [];
  for (const [, how] of move) pictures.push(await picturesOf(how, look, wardrobe));
  return {
    seconds: move[move.length - 1][0],
    joints: keysOf(poses),
    show: showOf(move, pictures),
    alpha: alphaOf(move, pictures),
  };
}

/** What a moment shows in place of the look, and what it hides. */
interface Pictures {
  shown: Record<string, string>;
  hidden: string[];
}

async function picturesOf(how: Moment, look: Look, wardrobe: Wardrobe): Promise<Pictures> {
  const { stance } = look;
  const pictures: Pictures = { shown: {}, hidden: [] };
  const show = async (change: Stance, wanted: (slot: string) => boolean) =>
    Object.assign(pictures.shown, await wardrobe.show({ ...look, stance: { ...stance, ...change } }, wanted));
  if (how.face) await show({ face: how.face }, (slot) => FACE.includes(slot));
  const shut: string[] = how.shut ?? [];
  if (shut.length) await show({ face: "asleep" }, (slot) => shut.includes(slot));
  for (const arm of ["armL", "armR"] as const) {
    const layer = how[arm]?.layer;
    const { layer: before = "front" } = stance[arm] ?? {};
    if (!layer || layer === before) continue;
    await show({ [arm]: { ...stance[arm], ...how[arm] } }, (slot) => slot.startsWith(`${arm}-`));
    const still = await wardrobe.show(look, (slot) => slot.startsWith(`${arm}-`));
    pictures.hidden.push(...Object.keys(still));
  }
  return pictures;
}

function showOf(move: Move, pictures: Pictures[]): ClipFile["show"] {
  const slots = new Set(pictures.flatMap(({ shown }) => Object.keys(shown)));
  const keys = (slot: string) =>
    move.map(([at], i): [number, string | null] => [at, pictures[i].shown[slot] ?? null]);
  return Object.fromEntries(
    [...slots].map((slot) => [slot, keys(slot).filter(([, piece], i, all) => piece !== all[i - 1]?.[1])]),
  );
}

function alphaOf(move: Move, pictures: Pictures[]): ClipFile["alpha"] {
  const hidden = new Set(pictures.flatMap((one) => one.hidden));
  const slots = new Set([...hidden, ...move.flatMap(([, { alpha = {} }]) => Object.keys(alpha))]);
  const keys = (slot: string) =>
    move.map(([at, { alpha = {} }], i): Key => {
      const seen = pictures[i].hidden.includes(slot) ? 0 : (alpha[slot] ?? 1);
      return hidden.has(slot) ? [at, seen, "jump"] : [at, seen];
    });
  return Object.fromEntries([...slots].map((slot) => [slot, lean(keys(slot))]));
}

const added = (stance: Stance, how: Moment): Stance => ({
  ...stance,
  armL: { ...stance.armL, ...how.armL },
  armR: { ...stance.armR, ...how.armR },
  gaze: [0, 1].map((i) => (stance.gaze?.[i] ?? 0) + (how.gaze?.[i] ?? 0)) as [number, number],
  ...Object.fromEntries(
    (["head", "headX", "headY", "lean", "x", "y"] as const).map((name) => [
      name,
      (stance[name] ?? 0) + (how[name] ?? 0),
    ]),
  ),
});

/** The same moments told joint by joint; what never moves is left out. */
export function keysOf(poses: [at: number, pose: Pose][]): ClipFile["joints"] {
  const joints: ClipFile["joints"] = {};
  for (const [, pose] of poses) {
    for (const [joint, moves] of Object.entries(pose)) {
      for (const move of Object.keys(moves) as JointMove[]) {
        const rest = move.startsWith("size") ? 1 : 0;
        const keys = poses.map(([at, one]): Key => [at, one[joint]?.[move] ?? rest]);
        if (keys.some(([, value]) => Math.abs(value - rest) > 0.004))
          joints[joint] = { ...joints[joint], [move]: lean(keys) };
      }
    }
  }
  return joints;
}

/** Without the keys in the middle of a stretch that stands still. */
const lean = (keys: Key[]) =>
  keys.filter(([, value], i) => i === 0 || value !== keys[i - 1][1] || value !== keys[i + 1]?.[1]);
