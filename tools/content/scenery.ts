/** Makes the places of the game from `content/scenery/`: a backdrop for each hour, and skeletons for all that moves. */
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
import { extendSky } from "./extendSky";
import { toRoundedJson } from "./files";
import { ContentError, type Job } from "./job";
import { DOTS_PER_PX, paint } from "./paint";
import { SkeletonPage } from "./skeletonPage";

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
/** Part of the loading picture with the people and the ship, for shared cards. Hosts show it 5 by 4. */
const SHARE_CARD: [number, number, number, number] = [0, 492, 720, 576];
const reads = ["tools/content/scenery.ts"];

export const sceneryJobs = (): Job[] => [
  {
    name: "scenery: loading",
    reads,
    make: async () => ({ "CDN/Common/Loading.webp": await backdropPicture("loading", loading, 150_000) }),
  },
  {
    name: "scenery: what friends are sent",
    reads,
    make: async () => {
      const painted = await paint(join(loading), SHARE_CARD, { scale: 1, trim: false });
      return { "3DRes/CDN/Share.jpg": await encode(painted, "jpeg", { quality: 78, mozjpeg: true }) };
    },
  },
  ...places.flatMap((place) => [
    ...backdropsOf(place),
    ...place.groups.map((group) => ({
      name: `scenery: ${group.name}`,
      reads,
      make: async () => {
        const { file, png } = await sceneSkeleton(group, place.hours);
        const path = `3DRes/Spine/${group.name}/${group.name}`;
        return { [`${path}.json`]: toRoundedJson(file, 1000), [`${path}.png`]: png };
      },
    })),
  ]),
];
const backdropsOf = ({ name, hours, otherSkies = [], backdrop }: Place): Job[] =>
  backdrop
    ? [...hours, ...otherSkies].map((hour) => ({
        name: `scenery: ${name}, ${hour}`,
        reads,
        make: async () => ({
          [`CDN/Map/${name}_${hour}.webp`]: await backdropPicture(name, backdrop(hour), 100_000),
        }),
      }))
    : [];

/** A picture of the size of a backdrop. It may have at most `maxBytes`, since players wait for it. */
export async function backdropPicture(name: string, picture: Parts, maxBytes: number) {
  return encodeWithin(name, await paintIn(BACKDROP, picture), maxBytes);
}
/** A background for a room, an ending, or another place that stands on the lower edge of the screen. */
export async function roomPicture(name: string, picture: Parts, maxBytes: number) {
  return encodeWithin(name, extendSky(await paintIn(ROOM, picture)), maxBytes);
}
const paintIn = ({ left, top, width, height }: typeof ROOM, picture: Parts) =>
  paint(join(picture), [left, top, width, height], { trim: false });
async function encodeWithin(name: string, picture: Picture, maxBytes: number) {
  const file = await encodeScene(picture);
  if (file.length < maxBytes) return file;
  throw new ContentError(
    "content/scenery",
    name,
    `is too rich: its file would be larger than ${maxBytes} bytes`,
  );
}

/** The skeleton of a group: a joint for each thing, a slot for each picture, and a clip for each hour. */
export async function sceneSkeleton(
  group: Group,
  hours: string[],
): Promise<{ file: SkeletonFile; png: Uint8Array }> {
  const page = new SkeletonPage(`content/scenery: ${group.name}`);
  const slots: SkeletonFile["slots"] = [];
  const clips: SkeletonFile["clips"] = {};
  for (const hour of hours) clips[hour] = { seconds: STILL_SECONDS, show: {}, joints: {}, with: [] };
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
  return { file: { scale: DOTS_PER_PX, pieces, joints: jointsOf(group), slots, skins: {}, clips }, png };
}

/** Length of a clip without movement. */
const STILL_SECONDS = 60;
/** Movements with the same period and the same hours share one clip, which is played along with the clips of those hours. */
function addMoves(clips: Record<string, ClipFile>, { name, moves = {}, only }: Thing, hours: string[]) {
  for (const [move, how] of Object.entries(moves)) {
    const { every, keys } = typeof how === "number" ? { every: STILL_SECONDS, keys: [[0, how] as Key] } : how;
    const clip = [`${every} s`, ...(only ?? [])].join(" ");
    clips[clip] ??= { seconds: every, show: {}, joints: {}, alpha: {} };
    const { joints, alpha = {} } = clips[clip];
    if (move === "alpha") alpha[name] = keys;
    else joints[name] = { ...joints[name], [move]: keys };
    for (const hour of hours) clips[hour].with = [...new Set([...(clips[hour].with ?? []), clip])];
  }
}

/** Joints with parents first. The root moves the group's origin to its place in the picture. */
function jointsOf({ name: group, at: [x, y], things }: Group) {
  const joints: SkeletonFile["joints"] = [{ name: "picture", x: -x, y: -y }];
  const notAdded = new Map(things.map((thing) => [thing.name, thing]));
  const add = ({ name, on = "picture", at: [x, y] }: Thing) => {
    notAdded.delete(name);
    const parent = notAdded.get(on);
    if (parent) add(parent);
    else if (!joints.some((joint) => joint.name === on))
      throw new ContentError(`content/scenery: ${group}`, name, `hangs on "${on}", which isn't there`);
    joints.push({ name, parent: on, x, y });
  };
  for (const thing of things) if (notAdded.has(thing.name)) add(thing);
  return joints;
}
