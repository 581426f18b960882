/** Makes the music and the short sounds of the game. */
import { Bottle_Bgm1 } from "../../content/sounds/Bottle_Bgm1";
import { CatchBgm } from "../../content/sounds/CatchBgm";
import { CoverBGM } from "../../content/sounds/CoverBGM";
import { DayBGM } from "../../content/sounds/DayBGM";
import { type Effect, gameSounds, uiSounds } from "../../content/sounds/effects";
import { FullHouseBGM } from "../../content/sounds/FullHouseBGM";
import { HomesteadBGM } from "../../content/sounds/HomesteadBGM";
import { KeyBgm } from "../../content/sounds/KeyBgm";
import { LabBGM } from "../../content/sounds/LabBGM";
import { LiuShui } from "../../content/sounds/LiuShui";
import { MiniGameBgm } from "../../content/sounds/MiniGameBgm";
import { MouseBgm } from "../../content/sounds/MouseBgm";
import { OffSeasonBGM } from "../../content/sounds/OffSeasonBGM";
import { PostponedBGM } from "../../content/sounds/PostponedBGM";
import { Pve_BGM1 } from "../../content/sounds/Pve_BGM1";
import { RefundBGM } from "../../content/sounds/RefundBGM";
import { RunBgm } from "../../content/sounds/RunBgm";
import { SpaceBGM } from "../../content/sounds/SpaceBGM";
import { XunBao } from "../../content/sounds/XunBao";
import { recordEffect, recordSong } from "./audio/record";
import type { Job } from "./job";

const songs = {
  Bottle_Bgm1,
  CatchBgm,
  CoverBGM,
  DayBGM,
  OffSeasonBGM,
  FullHouseBGM,
  PostponedBGM,
  RefundBGM,
  HomesteadBGM,
  SpaceBGM,
  KeyBgm,
  LabBGM,
  LiuShui,
  MiniGameBgm,
  MouseBgm,
  Pve_BGM1,
  RunBgm,
  XunBao,
};

/** `source` is the name of a file in content/sounds/. */
function job(path: string, source: string, record: (file: string) => Promise<Uint8Array>): Job {
  const file = `content/sounds/${source}.ts`;
  return {
    name: `sound: ${path}`,
    reads: [file, "tools/content/audio/record.ts"],
    make: async () => ({ [`${path}.mp3`]: await record(file) }),
  };
}

const effectJobs = (folder: string, effects: Record<string, Effect>) =>
  Object.entries(effects).map(([name, effect]) =>
    job(`${folder}/${name}`, "effects", (file) => recordEffect(`${file}, ${name}`, effect)),
  );

export const soundJobs = (): Job[] => [
  ...Object.entries(songs).map(([name, song]) =>
    job(`CDN/BGM/${name}`, name, (file) => recordSong(file, song)),
  ),
  ...effectJobs("CDN/Sound/InGame", gameSounds),
  ...effectJobs("3DRes/Sound/UI", uiSounds),
];
