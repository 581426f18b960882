/** Makes the places of the game from `content/scenery/`: a backdrop for each hour, and skeletons of all that moves. */
import { BACKDROP, ROOM } from "../../content/art/scenery";
import { join, type Parts } from "../../content/art/shapes";
import { aboard } from "../../content/scenery/aboard";
import { answers, labels } from "../../content/scenery/answers";
import { beach } from "../../content/scenery/beach";
import { boarding } from "../../content/scenery/boarding";
import { camp } from "../../content/scenery/camp";
import { crossing } from "../../content/scenery/crossing";
import { fullHouse } from "../../content/scenery/fullHouse";
import { homestead } from "../../content/scenery/homestead";
import { limelight } from "../../content/scenery/limelight";
import { loading } from "../../content/scenery/loading";
import { offSeason } from "../../content/scenery/offSeason";
import { charts, outings, seas } from "../../content/scenery/outings";
import type { Group, Place, Thing } from "../../content/scenery/place";
import { postponed } from "../../content/scenery/postponed";
import { refund } from "../../content/scenery/refund";
import { home } from "../../content/scenery/shore";
import { subjects } from "../../content/scenery/subjects";
import { traveller } from "../../content/scenery/traveller";
import { weather } from "../../content/scenery/weather";
import type { ClipFile, Key, SkeletonFile } from "../../src/engine/skeleton/format";
import { encode, encodeScene, type Picture } from "./encode";
import { inJson } from "./files";
import { ContentError, type Job } from "./job";
import { paint, SCALE } from "./paint";
import { SkeletonPage } from "./skeletonPage";
import { skyward } from "./skyward";

const places: Place[] = [
  home,
  camp,
  crossing,
  beach,
  offSeason,
  postponed,
  fullHouse,
  refund,
  homestead,
  weather,
  limelight,
  answers,
  labels,
  subjects,
  aboard,
  boarding,
  traveller,
  ...outings,
  ...charts,
  ...seas,
];
/** Of the loading picture: those who wait, and the ship; five wide and four high, as hosts show it. */
const SHARED: [number, number, number, number] = [0, 492, 720, 576];
const reads = ["tools/content/scenery.ts"];

export const sceneryJobs = (): Job[] => [
  {
    name: "scenery: loading",
    reads,
    make: async () => ({ "CDN/Common/Loading.webp": await still("loading", loading, 150_000) }),
  },
  {
    name: "scenery: what friends are sent",
    reads,
    make: async () => {
      const painted = await paint(join(loading), SHARED, { scale: 1, trim: false });
      return { "3DRes/CDN/Share.jpg": await encode(painted, "jpeg", { quality: 78, mozjpeg: true }) };
    },
  },
  ...places.flatMap((place) => [
    ...backdropsOf(place),
    ...place.groups.map((group) => ({
      name: `scenery: ${group.name}`,
      reads,
      make: async () => {
        const { file, png } = await skeleton(group, place.hours);
        const path = `3DRes/Spine/${group.name}/${group.name}`;
        return { [`${path}.json`]: inJson(file, 1000), [`${path}.png`]: png };
      },
    })),
  ]),
];
const backdropsOf = ({ name, hours, otherSkies = [], backdrop }: Place): Job[] =>
  backdrop
    ? [...hours, ...otherSkies].map((hour) => ({
        name: `scenery: ${name}, ${hour}`,
        reads,
        make: async () => ({ [`CDN/Map/${name}_${hour}.webp`]: await still(name, backdrop(hour), 100_000) }),
      }))
    : [];

/** A picture as large as a backdrop, of `most` bytes at most: somebody waits for it. */
export async function still(name: string, picture: Parts, most: number) {
  return light(name, await paintIn(BACKDROP, picture), most);
}
/** The same for a room, an ending, or another place that stands on the lower edge. */
export async function room(name: string, picture: Parts, most: number) {
  return light(name, skyward(await paintIn(ROOM, picture)), most);
}
const paintIn = ({ left, top, width, height }: typeof ROOM, picture: Parts) =>
  paint(join(picture), [left, top, width, height], { trim: false });
async function light(name: string, picture: Picture, most: number) {
  const file = await encodeScene(picture);
  if (file.length < most) return file;
  throw new ContentError("content/scenery", name, `is too rich: its file would be larger than ${most} bytes`);
}

/** The skeleton of a group: a joint for each thing, a slot for each picture, a clip for each hour. */
export async function skeleton(
  group: Group,
  hours: string[],
): Promise<{ file: SkeletonFile; png: Uint8Array }> {
  const page = new SkeletonPage(`content/scenery: ${group.name}`);
  const slots: SkeletonFile["slots"] = [];
  const clips: SkeletonFile["clips"] = {};
  for (const hour of hours) clips[hour] = { seconds: REST, show: {}, joints: {}, with: [] };
  for (const thing of group.things) {
    const { name, picture, light, when, only = hours } = thing;
    if (picture) {
      slots.push({ name, joint: name, ...(light && { light }), ...(when && { when }) });
      for (const hour of only)
        clips[hour].show[name] = await page.add(`${name} ${hour}`, join(picture(hour)));
    }
    addMoves(clips, thing, only);
  }
  const { pieces, png } = await page.finish();
  return { file: { scale: SCALE, pieces, joints: jointsOf(group), slots, skins: {}, clips }, png };
}

/** How long a clip lasts in which nothing moves. */
const REST = 60;
/** All that comes round in the same time at the same hours shares one clip, which runs along with those of the hours. */
function addMoves(clips: Record<string, ClipFile>, { name, moves = {}, only }: Thing, hours: string[]) {
  for (const [move, how] of Object.entries(moves)) {
    const { every, keys } = typeof how === "number" ? { every: REST, keys: [[0, how] as Key] } : how;
    const round = [`${every} s`, ...(only ?? [])].join(" ");
    clips[round] ??= { seconds: every, show: {}, joints: {}, alpha: {} };
    const { joints, alpha = {} } = clips[round];
    if (move === "alpha") alpha[name] = keys;
    else joints[name] = { ...joints[name], [move]: keys };
    for (const hour of hours) clips[hour].with = [...new Set([...(clips[hour].with ?? []), round])];
  }
}

/** Parents first; the root puts the group's 0,0 where it lies in the picture. */
function jointsOf({ name: group, at: [x, y], things }: Group) {
  const joints: SkeletonFile["joints"] = [{ name: "picture", x: -x, y: -y }];
  const left = new Map(things.map((thing) => [thing.name, thing]));
  const add = ({ name, on = "picture", at: [x, y] }: Thing) => {
    left.delete(name);
    const parent = left.get(on);
    if (parent) add(parent);
    else if (!joints.some((joint) => joint.name === on))
      throw new ContentError(`content/scenery: ${group}`, name, `hangs on "${on}", which isn't there`);
    joints.push({ name, parent: on, x, y });
  };
  for (const thing of things) if (left.has(thing.name)) add(thing);
  return joints;
}
