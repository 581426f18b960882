/**
 * Finds pictures, clips and sounds that a survivor of `HeroData` lacks. Without them there would be a gap on the beach or on
 * a screen.
 */
import { prefabs } from "../../../content/scenes/prefabs";
import type { HeroRow } from "../../../src/data/tables/rows";
import type { SkeletonFile } from "../../../src/engine/skeleton/format";
import { ContentError } from "../job";

/** Clips that the rules and the beach play. */
const requiredClips = [
  ...["Idle", "Idle_Sit", "Idle_Greet", "Idle_Sit_Greet"],
  ...["Idle_Thirsty", "Idle_Hungry", "Idle_Cold", "Idle_Illness", "Idle_Crazy", "Idle_change", "Idle_Dead"],
  ...["Sleep", "Cheer", "Quiet", "Ready", "Walk"],
];
const faces = ["Icon", "Glad", "Worried", "Peek", "Duel", "DuelLost"];

/** `files` are the paths that the game can load; `read` loads the skeleton at such a path. */
export function missingOf(
  { ID, Res }: Pick<HeroRow, "ID" | "Res">,
  files: readonly string[],
  read: (path: string) => SkeletonFile,
) {
  const body = `3DRes/Spine/Role1_${Res}/Role1_${Res}`;
  const skeleton = files.includes(`${body}.json`) ? read(`${body}.json`) : null;
  const wanted = [
    `${body}.png`,
    ...faces.map((kind) => `CDN/Icon/${kind}_${ID}.png`),
    ...[1, 2, 3, 4].map((step) => `CDN/HeroAni/${ID}_0${step}.png`),
  ];
  return [
    ...(`Unit_${ID}` in prefabs ? [] : [`has no prefab Unit_${ID} in content/scenes/prefabs.ts`]),
    ...(skeleton ? [] : ["has no body: nobody of that name is in content/people"]),
    ...requiredClips.filter((clip) => skeleton && !skeleton.clips[clip]).map((clip) => `never does ${clip}`),
    ...(!skeleton || skeleton.joints.some(({ name }) => name === "Hat") ? [] : ["has no place for a hat"]),
    ...wanted.filter((path) => !files.includes(path)).map((path) => `has no picture ${path}`),
    ...(files.includes(`CDN/Sound/InGame/Hello_${ID}.mp3`)
      ? []
      : ["has no voice in content/sounds/voices.ts"]),
  ];
}

export const peopleFaults = (
  heroes: readonly HeroRow[],
  files: readonly string[],
  read: (path: string) => SkeletonFile,
) =>
  heroes.flatMap((hero) =>
    missingOf(hero, files, read).map(
      (problem) => new ContentError("content/tables/HeroData.ts", hero.ID, problem),
    ),
  );
