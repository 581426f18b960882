/** The files that a mini-game can reach: its package, as far as it was downloaded, and what it has written itself. */
import type { HostFiles } from "../../src/engine/device/MiniGameHost";

import { answer, moodOf, wanted } from "../host/wanted";

const OWN = "wxfile://usr/";
const FULL = "fail the maximum size of the file storage limit is exceeded";
/** What games have written outlives them. */
const disk = caches.open(`files of ${wanted.host} ${wanted.player}`);
const written = new Map<string, ArrayBuffer>();
/** What was read, since fonts are wanted at once. */
const read = new Map<string, ArrayBuffer>();

/** The paths of the package, and the folders of it that are still to come. */
export const pack = { paths: [] as string[], missing: [] as string[] };

const isThere = (path: string) =>
  written.has(path) || (pack.paths.includes(path) && !pack.missing.some((part) => path.startsWith(part)));

/** Where the browser finds the file. */
export function address(path: string) {
  const own = written.get(path);
  if (own) return URL.createObjectURL(new Blob([own]));
  return isThere(path) ? path : "missing";
}

async function load(path: string) {
  if (!isThere(path)) throw new Error(`no such file ${path}`);
  const data = written.get(path) ?? (await (await fetch(path)).arrayBuffer());
  read.set(path, data);
  return data;
}

const urlOf = (path: string) => `/${encodeURIComponent(path)}`;
/** To be called before the game starts. */
export async function openDisk() {
  const store = await disk;
  for (const request of await store.keys()) {
    const reply = await store.match(request);
    if (reply)
      written.set(decodeURIComponent(new URL(request.url).pathname.slice(1)), await reply.arrayBuffer());
  }
}
function write(path: string, data: ArrayBuffer) {
  written.set(path, data);
  disk.then((store) => store.put(urlOf(path), new Response(data)));
}

let downloads = 0;
/** Keeps what came from a server. */
export function keep(data: ArrayBuffer) {
  const path = `wxfile://tmp/${downloads++}`;
  written.set(path, data);
  return path;
}
export const contentOf = (path: string) => read.get(path) ?? written.get(path);

export const USER_DATA_PATH = OWN.slice(0, -1);
export const manager: HostFiles = {
  readFile: ({ filePath, success, fail }) =>
    void load(filePath).then(
      (data) => success({ data }),
      (error) => fail({ errMsg: `readFile:fail ${error.message}` }),
    ),
  access: ({ path, success, fail }) =>
    setTimeout(() => (isThere(path) ? success() : fail({ errMsg: `access:fail ${path}` }))),
  writeFile({ filePath, data, success, fail }) {
    if (!filePath.startsWith(OWN)) return fail({ errMsg: `writeFile:fail permission denied ${filePath}` });
    // A device that is full, or on which the game is ended meanwhile, keeps the beginning of the file.
    const isWhole = ["", "slow"].includes(moodOf("disk"));
    write(filePath, isWhole ? data : data.slice(0, data.byteLength / 2));
    answer("disk", success, () => fail({ errMsg: `writeFile:${FULL}` }));
  },
  saveFile({ tempFilePath, filePath, success, fail }) {
    const data = written.get(tempFilePath);
    if (!data || !filePath.startsWith(OWN)) return fail({ errMsg: `saveFile:fail ${filePath}` });
    const move = () => {
      write(filePath, data);
      written.delete(tempFilePath);
      success();
    };
    answer("disk", move, () => fail({ errMsg: `saveFile:${FULL}` }));
  },
  readdir: ({ success }) => {
    const own = [...written.keys()].filter((path) => path.startsWith(OWN));
    setTimeout(() => success({ files: own.map((path) => path.slice(OWN.length)) }));
  },
  unlink({ filePath }) {
    written.delete(filePath);
    disk.then((store) => store.delete(urlOf(filePath)));
  },
};
