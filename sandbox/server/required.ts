/**
 * What each request must bring, header by header and field by field. The real servers want all of it, so whoever leaves
 * something out is refused here, too, and told what it was.
 */
import type { IncomingHttpHeaders } from "node:http";
import type { Settings } from "../../src/core/config/settings";

type Body = Record<string, unknown>;
interface Wanted {
  headers?: string[];
  fields: string;
}

const game = ["x-nebo-app-id", "x-nebo-version"];
const player = [...game, "x-nebo-token"];
const device =
  "uid realname_type ua imei oaid androidid iccid imsi manufacturer brand model sysVersion" as const;
const project = { fields: "ProjectID Version" };
const archive = { fields: "P U V" };

const wanted: Record<string, Wanted> = {
  "/clock": project,
  "/config": project,
  "/2016-08-15/proxy/KAZ_Config.LATEST/GetConfig/": project,
  "/loginCode": { fields: "code" },
  "/2016-08-15/proxy/KAZ_OpenID.LATEST/WX_GetOpenID/": { fields: "appid code" },
  "/api/v1.index/login": { headers: game, fields: device },
  "/api/v1.index/getToken": { headers: game, fields: device },
  "/api/v1.user/getFile": { headers: player, fields: "user_id" },
  "/api/v1.user/saveFile": { headers: player, fields: "user_id data ver" },
  "/api/v1.user/gm": { headers: player, fields: "user_id" },
  "/data/api/getUserData": { fields: "openId" },
  "/data/api/saveUserData": { fields: "openId data" },
  "/data/api/gm": { fields: "openId" },
  "/api/v1.report/event": { headers: player, fields: "uid event_id" },
  "/api/v1.report/video": { headers: player, fields: "uid ad_id type ecpm source_id" },
  "/api/v1.report/playLength": { headers: player, fields: "uid length" },
  "/2016-08-15/proxy/KAZ_UserArchive.LATEST/GetUserArchive/": archive,
  "/2016-08-15/proxy/KAZ_UserArchive.LATEST/DelUserArchive/": archive,
  "/KAZ_HongBao/queryTask": { fields: "app_name open_id game_id" },
  "/KAZ_HongBao/doTask": { fields: "app_name open_id game_id cur_progress" },
  "/gift": { fields: "ProjectID CDKEY Version" },
};

/** Douyin's players are asked for by the id of the game there, WeChat's by that on the server. */
const openId = (body: Body): Wanted =>
  "appid" in body ? { fields: "appid code" } : { headers: game, fields: "code" };
const attribution = { fields: "clue_token union_id open_id event_type props" };

function wantedAt(path: string, body: Body): Wanted {
  if (path === "/api/v1.index/getOpenId") return openId(body);
  if (path.startsWith("/outer/")) return attribution;
  return wanted[path] ?? { fields: "" };
}

/** Those that only say who or what it is may never be empty. */
const NAMES = /^(code|appid|ProjectID|Version|game_id|app_name|uid|openId|open_id|user_id)$/;

export function checkRequest(path: string, body: Body, headers: IncomingHttpHeaders) {
  const { headers: names = [], fields } = wantedAt(path, body);
  const isMissing = (field: string) =>
    body[field] === undefined || (NAMES.test(field) && !path.startsWith("/outer/") && body[field] === "");
  const missing = [
    ...names.filter((name) => !headers[name]),
    ...fields.split(" ").filter((field) => field && isMissing(field)),
  ];
  if (missing.length) throw new Error(`${path} wants ${missing.join(", ")}`);
}

/** How the log store calls its headers. No other one does so: the operator's settings say it. */
export const logStore: Settings["logStore"] = {
  versionHeader: "X-Lines-Version",
  version: "3",
  sizeHeader: "X-Lines-Size",
  packedHeader: "X-Lines-Packed",
};

/** It counts a letter outside ASCII as two, and takes nothing but texts. */
export function checkLines(body: Body, headers: IncomingHttpHeaders) {
  const header = (name: string) => headers[name.toLowerCase()];
  const text = JSON.stringify(body);
  const size = [...Array(text.length).keys()].reduce((sum, i) => sum + (text.charCodeAt(i) > 128 ? 2 : 1), 0);
  const type = header(logStore.packedHeader) ? "application/octet-stream" : "application/json";
  if (header(logStore.versionHeader) !== logStore.version) throw new Error("another version of the store");
  if (header(logStore.sizeHeader) !== String(size)) throw new Error(`these are ${size} bytes`);
  if (header("Content-Type") !== type) throw new Error(`the content must be ${type}`);
  const { __logs__: lines, __tags__: tags } = body as { __logs__: object[]; __tags__: object };
  for (const [name, value] of [...lines, tags].flatMap((line) => Object.entries(line)))
    if (typeof value !== "string") throw new Error(`${name} is no text`);
}
