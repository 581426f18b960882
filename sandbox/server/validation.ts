/**
 * Required headers and fields of each request. The real servers demand all of them, so the simulated one rejects incomplete
 * requests too, with an error that names what is missing.
 */
import type { IncomingHttpHeaders } from "node:http";
import type { Settings } from "../../src/core/config/settings";

type Body = Record<string, unknown>;
interface Requirements {
  headers?: string[];
  fields: string;
}

const gameHeaders = ["x-nebo-app-id", "x-nebo-version"];
const playerHeaders = [...gameHeaders, "x-nebo-token"];
const deviceFields =
  "uid realname_type ua imei oaid androidid iccid imsi manufacturer brand model sysVersion" as const;
const projectRequest = { fields: "ProjectID Version" };
const archiveRequest = { fields: "P U V" };

const requirements: Record<string, Requirements> = {
  "/clock": projectRequest,
  "/config": projectRequest,
  "/2016-08-15/proxy/KAZ_Config.LATEST/GetConfig/": projectRequest,
  "/loginCode": { fields: "code" },
  "/2016-08-15/proxy/KAZ_OpenID.LATEST/WX_GetOpenID/": { fields: "appid code" },
  "/api/v1.index/login": { headers: gameHeaders, fields: deviceFields },
  "/api/v1.index/getToken": { headers: gameHeaders, fields: deviceFields },
  "/api/v1.user/getFile": { headers: playerHeaders, fields: "user_id" },
  "/api/v1.user/saveFile": { headers: playerHeaders, fields: "user_id data ver" },
  "/api/v1.user/gm": { headers: playerHeaders, fields: "user_id" },
  "/data/api/getUserData": { fields: "openId" },
  "/data/api/saveUserData": { fields: "openId data" },
  "/data/api/gm": { fields: "openId" },
  "/api/v1.report/event": { headers: playerHeaders, fields: "uid event_id" },
  "/api/v1.report/video": { headers: playerHeaders, fields: "uid ad_id type ecpm source_id" },
  "/api/v1.report/playLength": { headers: playerHeaders, fields: "uid length" },
  "/2016-08-15/proxy/KAZ_UserArchive.LATEST/GetUserArchive/": archiveRequest,
  "/2016-08-15/proxy/KAZ_UserArchive.LATEST/DelUserArchive/": archiveRequest,
  "/KAZ_HongBao/queryTask": { fields: "app_name open_id game_id" },
  "/KAZ_HongBao/doTask": { fields: "app_name open_id game_id cur_progress" },
  "/gift": { fields: "ProjectID CDKEY Version" },
};

/** The open id is requested with the game's id on Douyin, and with its id on the developer's server on WeChat. */
const openIdRequest = (body: Body): Requirements =>
  "appid" in body ? { fields: "appid code" } : { headers: gameHeaders, fields: "code" };
const attributionRequest = { fields: "clue_token union_id open_id event_type props" };

function requirementsOf(path: string, body: Body): Requirements {
  if (path === "/api/v1.index/getOpenId") return openIdRequest(body);
  if (path.startsWith("/outer/")) return attributionRequest;
  return requirements[path] ?? { fields: "" };
}

/** Fields that identify something, so they must not be empty. */
const NON_EMPTY_FIELDS = /^(code|appid|ProjectID|Version|game_id|app_name|uid|openId|open_id|user_id)$/;

export function checkRequest(path: string, body: Body, headers: IncomingHttpHeaders) {
  const { headers: names = [], fields } = requirementsOf(path, body);
  const isMissing = (field: string) =>
    body[field] === undefined ||
    (NON_EMPTY_FIELDS.test(field) && !path.startsWith("/outer/") && body[field] === "");
  const missing = [
    ...names.filter((name) => !headers[name]),
    ...fields.split(" ").filter((field) => field && isMissing(field)),
  ];
  if (missing.length) throw new Error(`${path} wants ${missing.join(", ")}`);
}

/** Header names of the simulated log store. Each log store has its own; the operator's settings define them. */
export const logStore: Settings["logStore"] = {
  versionHeader: "X-Lines-Version",
  version: "3",
  sizeHeader: "X-Lines-Size",
  packedHeader: "X-Lines-Packed",
};

/**
 * Checks a request to the log store, which counts each character outside ASCII as two bytes, and accepts only text
 * values.
 */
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
