// Cuts a character into the parts of a skeleton for the engine: the same drawing, in pieces that hang on joints.
import type { SkeletonFile } from "../../../src/engine/skeleton/format";
import { at, join, type Parts, type Place, READABLE } from "../shapes";
import { face } from "./faces";
import { sole, soleAt } from "./feet";
import {
  type Arm,
  fist,
  footwear,
  hangingArm,
  hangingLeg,
  type Layer,
  LOWER,
  type Side,
  shoulderAt,
  sides,
  UPPER,
} from "./limbs";
import { type Build, body, buildOf, type Hero, headHeight, headParts, puppet, type Stance } from "./rig";
import { moonlit } from "./states";

export interface Part {
  slot: string;
  joint: string;
  /** Joints along which a limb is bent. */
  along?: string[];
  readable?: true;
  /** Drawn in the units of its joint; "" for an empty slot. */
  picture: string;
}

export const letter = (side: Side) => (side < 0 ? "L" : "R");

/** The joints at rest: arms and legs hang straight down. */
export function jointsOf(who: Hero): SkeletonFile["joints"] {
  const build = buildOf(who);
  const { eyeX = 20, eyeY = 5, mouthY = 21 } = who.face ?? {};
  const k = build.head;
  const neck = 4 - build.torso;
  const middle = headHeight(build) - neck;
  const joint = (name: string, parent: string, [x, y]: Place, stiff = false) => ({
    name,
    parent,
    x,
    y,
    ...(stiff && { stiff }),
  });
  return [
    { name: "root", x: 0, y: 0 },
    joint("hip", "root", [0, -build.leg]),
    joint("chest", "hip", [0, 0]),
    joint("head", "chest", [0, neck], true),
    joint("skull", "head", [0, middle]),
    joint("hair", "skull", [0, 0]),
    joint("face", "skull", [0, 0]),
    joint("brows", "face", [0, (eyeY - 14) * k]),
    joint("eyeL", "face", [-eyeX * k, eyeY * k]),
    joint("eyeR", "face", [eyeX * k, eyeY * k]),
    joint("mouth", "face", [0, mouthY * k]),
    joint("Hat", "skull", [who.crown[0] * k, who.crown[1] * k]),
    joint("onHead", "skull", [0, 0]),
    joint("marks", "skull", [0, 0]),
    joint("over", "chest", [0, 0]),
    joint("around", "hip", [0, -14]),
    ...sides.flatMap((side) => {
      const [own, socket, ankle] = [letter(side), -2, legLength(build) - build.leg - 2];
      return [
        joint(`arm${own}`, "chest", shoulderAt(build, side), true),
        joint(`elbow${own}`, `arm${own}`, [0, build.arm * UPPER]),
        joint(`hand${own}`, `elbow${own}`, [0, build.arm * LOWER]),
        joint(`prop${own}`, `hand${own}`, [0, 0]),
        joint(`over${own}`, `prop${own}`, [0, 0]),
        joint(`leg${own}`, "hip", [side * build.hip, socket]),
        joint(`foot${own}`, "root", [side * build.hip, ankle]),
        joint(`sole${own}`, "root", soleAt(build, side)),
      ];
    }),
  ];
}
const legLength = (build: Build) => (build.leg - 8) * (UPPER + LOWER);

/** Changes of a stance to the joints at rest, in units and degrees (clockwise). */
export function movesOf(stance: Stance, build: Build): Record<string, Record<string, number>> {
  const { head = 0, headX = 0, headY = 0, lean = 0, x = 0, y = 0, gaze = [0, 0] } = stance;
  const moves: Record<string, Record<string, number>> = {
    hip: { x, y, turn: lean },
    head: { x: headX, y: headY, turn: head },
    face: { x: gaze[0], y: gaze[1] },
  };
  for (const side of sides) {
    const own = letter(side);
    const { swing = 12, bend = 4, reach = 1, forearm = 1, turn = 0 } = stance[`arm${own}`] ?? {};
    const leg = stance[`leg${own}`] ?? {};
    const spread = ((leg.swing ?? 2) + (leg.bend ?? 0) / 2) * (Math.PI / 180);
    moves[`arm${own}`] = { turn: -side * swing };
    moves[`elbow${own}`] = { turn: -side * bend, y: build.arm * UPPER * (reach - 1) };
    moves[`hand${own}`] = { y: build.arm * LOWER * (reach * forearm - 1) };
    moves[`prop${own}`] = { turn: turn + side * (swing + bend) }; // stays upright while the arm moves
    moves[`foot${own}`] = { x: side * legLength(build) * Math.sin(spread), turn: leg.foot ?? 0 };
  }
  return moves;
}

/** All slots of a character, back to front: always the same ones, many of them empty. */
export function cut(who: Hero, stance: Stance): Part[] {
  const build = buildOf(who);
  const layer = (name: "cape" | "hairFar" | "around") => who[name]?.({ ...build, who, pose: stance }) ?? "";
  const { behind, skull, onFace, hair } = headParts(who, stance);
  const look = face(stance.face ?? "happy", who);
  const { eyeX = 20, eyeY = 5, mouthY = 21 } = who.face ?? {};
  const part = (slot: string, joint: string, ...picture: Parts[]) => ({
    slot,
    joint,
    picture: join(picture),
  });
  /** A part drawn in the units of the head, with its joint at x, y. */
  const onHead = (slot: string, joint: string, picture: Parts, [x, y]: Place = [0, 0]) =>
    part(slot, joint, join(picture) && at(-x * build.head, -y * build.head, build.head, 0, picture));
  const arms = (name: Layer) => sides.flatMap((side) => armParts(who, build, side, stance, name));
  const walks = !stance.sit && !stance.legs;
  return [
    part("cape", "chest", layer("cape"), stance.behind),
    onHead("hairFar", "hair", layer("hairFar")),
    ...arms("back"),
    ...sides.toReversed().flatMap((side) => legParts(who, build, side, stance, walks)),
    part("legs", "hip", stance.legs && at(0, build.leg, 1, 0, stance.legs(who, build))),
    part("body", "chest", body(who, stance)),
    part("onChest", "chest", stance.onChest),
    ...arms("front"),
    onHead("hairBack", "hair", behind),
    onHead("skull", "skull", skull),
    onHead("cheeks", "face", look.cheeks),
    onHead("brows", "brows", look.brows, [0, eyeY - 14]),
    onHead("eyeL", "eyeL", look.eyes[0], [-eyeX, eyeY]),
    onHead("eyeR", "eyeR", look.eyes[1], [eyeX, eyeY]),
    onHead("mouth", "mouth", look.mouth, [0, mouthY]),
    onHead("onFace", "face", onFace),
    onHead("hair", "skull", hair),
    onHead("onHead", "onHead", stance.onHead),
    onHead("marks", "marks", stance.marks),
    ...arms("top"),
    part("around", "around", at(0, 14, 1, 0, layer("around"))),
    part("over", "over", stance.over),
    ...sides.map((side) =>
      part(`sole${letter(side)}`, `sole${letter(side)}`, stance.sit && at(0, 0, 1, side * 10, sole(who))),
    ),
  ].map((one) => (VISIBLE_SHAPE.test(one.picture) ? one : { ...one, picture: "" }));
}
const VISIBLE_SHAPE = /<(path|circle|ellipse|rect|text)/;

function armParts(who: Hero, build: Build, side: Side, stance: Stance, layer: Layer): Part[] {
  const own = letter(side);
  const pose: Arm = stance[`arm${own}`] ?? {};
  const there = layer === (pose.layer ?? "front");
  const part = (name: string, joint: string, picture: Parts): Part => ({
    slot: `arm${own}-${layer}-${name}`,
    joint,
    picture: there ? join(picture) : "",
  });
  const { hold = "" } = pose;
  return [
    part("under", `prop${own}`, pose.under),
    {
      ...part("arm", `arm${own}`, !pose.draw && hangingArm(who, build, side)),
      along: [`arm${own}`, `elbow${own}`, `hand${own}`],
    },
    part("drawn", "chest", pose.draw?.(who)),
    part("hold", `prop${own}`, hold.replace(LETTERS, "")),
    { ...part("letters", `prop${own}`, lettersOf(hold)), readable: true },
    part("fist", `hand${own}`, (hold || pose.grip) && fist(who, build)),
    part("over", `over${own}`, pose.over),
  ];
}

function legParts(who: Hero, build: Build, side: Side, stance: Stance, there: boolean): Part[] {
  const own = letter(side);
  const { facing = side } = stance[`leg${own}`] ?? {};
  return [
    {
      slot: `leg${own}`,
      joint: `leg${own}`,
      along: [`leg${own}`, `foot${own}`],
      picture: there ? hangingLeg(who, build) : "",
    },
    {
      slot: `foot${own}`,
      joint: `foot${own}`,
      picture: there ? at(0, 7, [facing, 1], 0, footwear(who)) : "",
    },
  ];
}

/** Text that must stay readable when mirrored gets a slot of its own. */
const LETTERS = new RegExp(`<g ${READABLE}>.*?</g>`, "g");
/** Only the text of a picture, within the groups that place it. */
const lettersOf = (picture: string) => {
  const letters = picture.match(LETTERS);
  if (!letters) return "";
  const around = picture.split(LETTERS).map((part) => part.replace(/<(?!\/?g\b)[^>]*>/g, ""));
  return around.map((part, i) => part + (letters[i] ?? "")).join("");
};

/** A character as a ghost: a figure in one piece, a head, and what floats above it. */
export function cutGhost(who: Hero, stance: Stance): Part[] {
  const still = { ...stance, onHead: "", lean: 0, x: 0, y: 0, head: 0, headX: 0, headY: 0 };
  const pictures: Record<string, string> = {
    body: at(0, buildOf(who).leg, 1, 0, puppet(who, { ...still, headless: true })),
    skull: puppet(who, { ...still, headOnly: true }),
    onHead: stance.onHead ?? "",
  };
  return cut(who, stance).map((part) => ({ ...part, picture: moonlit(pictures[part.slot] ?? "") }));
}
