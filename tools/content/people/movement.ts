/** Turns stances over time into keyframes of joints and slots. */
import { movesOf } from "../../../content/art/people/cut";
import { buildOf, type Stance } from "../../../content/art/people/rig";
import type { Moment, Move } from "../../../content/people/acting";
import type { ClipFile, JointMove, Key } from "../../../src/engine/skeleton/format";
import type { Look, PersonPieces } from "./PersonPieces";

type Pose = Record<string, Partial<Record<JointMove, number>>>;
const FACE_SLOTS = ["cheeks", "brows", "eyeL", "eyeR", "mouth"];

/** A clip that is played on top of a look: it holds only the differences from it. */
export async function movement(move: Move, look: Look, pieces: PersonPieces): Promise<ClipFile> {
  const { stance } = look;
  const build = buildOf(pieces.hero);
  const still = movesOf(stance, build);
  const poses = move.map(([at, moment]): [number, Pose] => {
    const pose: Pose = structuredClone(moment.joints ?? {});
    for (const [joint, moves] of Object.entries(movesOf(added(stance, moment), build))) {
      for (const [name, value] of Object.entries(moves) as [JointMove, number][]) {
        const difference = value - still[joint][name];
        if (difference) pose[joint] = { ...pose[joint], [name]: (pose[joint]?.[name] ?? 0) + difference };
      }
    }
    return [at, pose];
  });
  const pictures: Pictures[] = [];
  for (const [, moment] of move) pictures.push(await picturesOf(moment, look, pieces));
  return {
    seconds: move[move.length - 1][0],
    joints: keysOf(poses),
    show: showOf(move, pictures),
    alpha: alphaOf(move, pictures),
  };
}

/** Pieces that replace those of the look, by slot, and slots that are hidden. */
interface Pictures {
  shown: Record<string, string>;
  hidden: string[];
}

async function picturesOf(moment: Moment, look: Look, pieces: PersonPieces): Promise<Pictures> {
  const { stance } = look;
  const pictures: Pictures = { shown: {}, hidden: [] };
  const show = async (change: Stance, wanted: (slot: string) => boolean) =>
    Object.assign(
      pictures.shown,
      await pieces.addLook({ ...look, stance: { ...stance, ...change } }, wanted),
    );
  if (moment.face) await show({ face: moment.face }, (slot) => FACE_SLOTS.includes(slot));
  const shut: string[] = moment.shut ?? [];
  if (shut.length) await show({ face: "asleep" }, (slot) => shut.includes(slot));
  for (const arm of ["armL", "armR"] as const) {
    const layer = moment[arm]?.layer;
    const { layer: before = "front" } = stance[arm] ?? {};
    if (!layer || layer === before) continue;
    await show({ [arm]: { ...stance[arm], ...moment[arm] } }, (slot) => slot.startsWith(`${arm}-`));
    const still = await pieces.addLook(look, (slot) => slot.startsWith(`${arm}-`));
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
  return Object.fromEntries([...slots].map((slot) => [slot, withoutRepeats(keys(slot))]));
}

const added = (stance: Stance, moment: Moment): Stance => ({
  ...stance,
  armL: { ...stance.armL, ...moment.armL },
  armR: { ...stance.armR, ...moment.armR },
  gaze: [0, 1].map((i) => (stance.gaze?.[i] ?? 0) + (moment.gaze?.[i] ?? 0)) as [number, number],
  ...Object.fromEntries(
    (["head", "headX", "headY", "lean", "x", "y"] as const).map((name) => [
      name,
      (stance[name] ?? 0) + (moment[name] ?? 0),
    ]),
  ),
});

/** Keyframes by joint; joints that never move are left out. */
export function keysOf(poses: [at: number, pose: Pose][]): ClipFile["joints"] {
  const joints: ClipFile["joints"] = {};
  for (const [, pose] of poses) {
    for (const [joint, moves] of Object.entries(pose)) {
      for (const move of Object.keys(moves) as JointMove[]) {
        const rest = move.startsWith("size") ? 1 : 0;
        const keys = poses.map(([at, one]): Key => [at, one[joint]?.[move] ?? rest]);
        if (keys.some(([, value]) => Math.abs(value - rest) > 0.004))
          joints[joint] = { ...joints[joint], [move]: withoutRepeats(keys) };
      }
    }
  }
  return joints;
}

/** Drops keyframes that have the same value as both of their neighbours. */
const withoutRepeats = (keys: Key[]) =>
  keys.filter(([, value], i) => i === 0 || value !== keys[i - 1][1] || value !== keys[i + 1]?.[1]);
