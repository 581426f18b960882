/** File system of a mini-game: the downloaded part of its package, and the files that it has written itself. */
import type { HostFiles } from "../../src/engine/device/MiniGameHost";

import { failureOf, options, simulateAnswer } from "../host/options";

/** Folder in which a game may write. */
const USER_FOLDER = "wxfile://usr/";
const DISK_FULL = "fail the maximum size of the file storage limit is exceeded";
/** Browser cache in which written files survive a reload. */
const diskCache = caches.open(`files of ${options.host} ${options.player}`);
const writtenFiles = new Map<string, ArrayBuffer>();
/** Contents of files that were read, because fonts must be available synchronously. */
const readFiles = new Map<string, ArrayBuffer>();

/** Paths of the package's files, and the folders of subpackages that aren't downloaded yet. */
export const packageFiles = { paths: [] as string[], missing: [] as string[] };

const exists = (path: string) =>
  writtenFiles.has(path) ||
  (packageFiles.paths.includes(path) && !packageFiles.missing.some((folder) => path.startsWith(folder)));

/** URL by which the browser can load a file. */
export function fileUrl(path: string) {
  const data = writtenFiles.get(path);
  if (data) return URL.createObjectURL(new Blob([data]));
  return exists(path) ? path : "missing";
}

async function load(path: string) {
  if (!exists(path)) throw new Error(`no such file ${path}`);
  const data = writtenFiles.get(path) ?? (await (await fetch(path)).arrayBuffer());
  readFiles.set(path, data);
  return data;
}

const cacheKey = (path: string) => `/${encodeURIComponent(path)}`;
/** Loads the files of earlier sessions. Call it before the game starts. */
export async function loadWrittenFiles() {
  const cache = await diskCache;
  for (const request of await cache.keys()) {
    const reply = await cache.match(request);
    if (reply)
      writtenFiles.set(decodeURIComponent(new URL(request.url).pathname.slice(1)), await reply.arrayBuffer());
  }
}
function writeFileToDisk(path: string, data: ArrayBuffer) {
  writtenFiles.set(path, data);
  diskCache.then((cache) => cache.put(cacheKey(path), new Response(data)));
}

let downloads = 0;
/** Stores a downloaded file, and returns its temporary path. */
export function storeDownload(data: ArrayBuffer) {
  const path = `wxfile://tmp/${downloads++}`;
  writtenFiles.set(path, data);
  return path;
}
export const contentOf = (path: string) => readFiles.get(path) ?? writtenFiles.get(path);

export const USER_DATA_PATH = USER_FOLDER.slice(0, -1);
export const fileSystemManager: HostFiles = {
  readFile: ({ filePath, success, fail }) =>
    void load(filePath).then(
      (data) => success({ data }),
      (error) => fail({ errMsg: `readFile:fail ${error.message}` }),
    ),
  writeFile({ filePath, data, success, fail }) {
    if (!filePath.startsWith(USER_FOLDER))
      return fail({ errMsg: `writeFile:fail permission denied ${filePath}` });
    // If the disk is full, or the game is closed meanwhile, only the beginning of the file is stored.
    const isComplete = ["", "slow"].includes(failureOf("disk"));
    writeFileToDisk(filePath, isComplete ? data : data.slice(0, data.byteLength / 2));
    simulateAnswer("disk", success, () => fail({ errMsg: `writeFile:${DISK_FULL}` }));
  },
  saveFile({ tempFilePath, filePath, success, fail }) {
    const data = writtenFiles.get(tempFilePath);
    if (!data || !filePath.startsWith(USER_FOLDER)) return fail({ errMsg: `saveFile:fail ${filePath}` });
    const move = () => {
      writeFileToDisk(filePath, data);
      writtenFiles.delete(tempFilePath);
      success();
    };
    simulateAnswer("disk", move, () => fail({ errMsg: `saveFile:${DISK_FULL}` }));
  },
  readdir: ({ success }) => {
    const paths = [...writtenFiles.keys()].filter((path) => path.startsWith(USER_FOLDER));
    setTimeout(() => success({ files: paths.map((path) => path.slice(USER_FOLDER.length)) }));
  },
  unlink({ filePath }) {
    writtenFiles.delete(filePath);
    diskCache.then((cache) => cache.delete(cacheKey(filePath)));
  },
};
