/**
 * All that the game asks of its servers. The answers go to the caller as they are, and nothing is asked twice. Who isn't
 * known to a server yet, since the login isn't over, asks it for nothing of his own.
 */
import { sha1 } from "@noble/hashes/legacy.js";
import { bytesToHex, utf8ToBytes } from "@noble/hashes/utils.js";
import { engine } from "../../engine/Engine";
import { at } from "../config/addresses";
import { MyGameConfig } from "../config/MyGameConfig";
import { settings } from "../config/settings";
import { GameLog } from "../log/GameLog";
import { ModuleCenter } from "../modules/ModuleCenter";
import type { HeaderList, OnFailure, OnReply } from "./HttpClient";
import { JSON_CONTENT } from "./NetModule";
import { ServerConfig } from "./ServerConfig";

type Tail<Target extends object, Reply> = [
  target: Target | null,
  onSuccess: OnReply<Target, Reply>,
  onError?: OnFailure<Target>,
  flag?: boolean,
];

/** What the developer's server answers; 200 is good, for saves also 1. Any member may be missing. */
interface DeveloperReply<Data = unknown> {
  code?: number;
  data?: Data;
}
export interface OpenIdReply {
  /** 200 is good. */
  code?: number;
  /** Douyin's `code`: 1 is good. */
  status?: number;
  /** On Douyin the open id itself. */
  data?: string | { openId?: string };
}
export type TokenReply = DeveloperReply<{ userId?: string; token?: string }>;
/** A player's save: from the developer's server on WeChat, elsewhere from the light-game server. */
export interface SaveReply {
  code?: number;
  /** The light-game server's `code`. */
  status?: number;
  /** The save's text; the developer's server wraps it once more. */
  data?: string | { data?: string };
}
export interface ConfigReply {
  data?: { Config?: { KeyStr?: string } & Record<string, unknown> };
}
export interface ClockReply {
  /** 0 or missing when the server refuses. */
  code?: number;
  /** The time, enciphered for the clock's key. */
  data?: string;
}

export class ServerApi {
  static User_JSCode<T extends object>(code: string, ...tail: Tail<T, DeveloperReply>) {
    send(settings.servers.loginCode, { code }, tail);
  }
  static User_Login<T extends object>(uid: string, ...tail: Tail<T, DeveloperReply>) {
    GameLog.Log("User_Login");
    toDeveloper("/api/v1.index/login", { uid, ...unknownDevice }, tail, false);
  }
  static User_GetToken<T extends object>(uid: string, ...tail: Tail<T, TokenReply>) {
    toDeveloper("/api/v1.index/getToken", { uid, ...unknownDevice }, tail, false);
  }
  static User_GetOpenId<T extends object>(code: string, ...tail: Tail<T, OpenIdReply>) {
    GameLog.Warn("User_GetOpenId: code");
    const path = "/api/v1.index/getOpenId";
    // Douyin's players belong to the game's id there; the server's own headers are for WeChat.
    const { Platform, appid } = MyGameConfig;
    if (Platform === "TT") send(at(settings.servers.developer, path), { appid, code }, tail);
    else toDeveloper(path, { code }, tail, false);
  }

  static User_GetConfig<T extends object>(projectId: string, ...tail: Tail<T, ConfigReply>) {
    GameLog.Log("User_GetConfig:", projectId, MyGameConfig.v);
    send(ServerConfig.GetConfig(), { ProjectID: projectId, Version: MyGameConfig.v }, tail);
  }
  static User_GetClock<T extends object>(projectId: string, ...tail: Tail<T, ClockReply>) {
    send(ServerConfig.GetClock(), { ProjectID: projectId, Version: MyGameConfig.v }, tail);
  }

  static User_GetUserData<T extends object>(...tail: Tail<T, SaveReply>) {
    ofPlayer("/api/v1.user/getFile", "/data/api/getUserData", tail);
  }
  static User_SaveUserData<T extends object>(...tail: Tail<T, SaveReply>) {
    ofPlayer("/api/v1.user/saveFile", "/data/api/saveUserData", tail, () => ({
      data: ModuleCenter.DataModule.GetUser().encodeUserData(),
      ...(isWeChat() && { ver: MyGameConfig.v }),
    }));
  }
  static User_GmRequest<T extends object>(...tail: Tail<T, SaveReply>) {
    ofPlayer("/api/v1.user/gm", "/data/api/gm", tail);
  }

  /** `type` 2: a video was asked for; 1: it was watched to its end. */
  static User_Video<T extends object>(adId: string, type: number, ...tail: Tail<T, DeveloperReply>) {
    report("video", { ad_id: adId, type, ecpm: 0, source_id: 0 }, tail);
  }
  /** Whole seconds. */
  static User_PlayLength<T extends object>(length: number, ...tail: Tail<T, DeveloperReply>) {
    report("playLength", { length }, tail);
  }
  static User_EventReport<T extends object>(eventId: number, ...tail: Tail<T, DeveloperReply>) {
    report("event", { event_id: eventId }, tail);
  }

  /** Tells the advertiser what became of a player that its advertisement brought. */
  static User_RequestorData<T extends object>(
    clueToken: string,
    eventType: string,
    ...tail: Tail<T, DeveloperReply>
  ) {
    GameLog.Log("User_RequestorData", eventType);
    const { attributionAccount, attributionToken } = settings.keys;
    const timestamp = String(engine.device.now());
    const nonce = String(Math.floor(Math.random() * 1000));
    const signed = [attributionToken, timestamp, nonce].sort().join("");
    const signature = bytesToHex(sha1(utf8ToBytes(signed)));
    const query = `?timestamp=${timestamp}&nonce=${nonce}&signature=${signature}`;
    const path = `/outer/wechat/applet/token/${attributionAccount}${query}`;
    const open_id = ModuleCenter.PlatformModule.openId;
    const body = { clue_token: clueToken, union_id: "", open_id, event_type: eventType, props: {} };
    send(at(settings.servers.attribution, path), body, tail);
  }
}

const isWeChat = () => MyGameConfig.Platform === "WECHAT";

/** No host tells these of its devices. */
const unknownDevice = {
  realname_type: 1,
  ua: "",
  imei: "",
  oaid: "",
  androidid: "",
  iccid: "",
  imsi: "",
  manufacturer: "",
  brand: "",
  model: "",
  sysVersion: "",
};

/** Of somebody who is logged in: nobody else is spoken of. */
function report<T extends object, Reply>(what: string, body: object, tail: Tail<T, Reply>) {
  const { openId: uid, token } = ModuleCenter.PlatformModule;
  if (uid && token) toDeveloper(`/api/v1.report/${what}`, { uid, ...body }, tail);
}
function toDeveloper<T extends object, Reply>(
  path: string,
  body: object,
  tail: Tail<T, Reply>,
  isLoggedIn = true,
) {
  const token = isLoggedIn ? ["X-NEBO-TOKEN", ModuleCenter.PlatformModule.token] : [];
  const game = ["X-NEBO-APP-ID", settings.appIds.developerServer, "X-NEBO-VERSION", MyGameConfig.v];
  send(at(settings.servers.developer, path), body, tail, [...game, ...token, ...JSON_CONTENT]);
}

/** By which the server knows the player that has what is his own; "" until he is logged in. */
export function playerId() {
  const { userId, openId } = ModuleCenter.PlatformModule;
  return isWeChat() ? userId : openId;
}

/** What is the player's own lies with the developer on WeChat, and on the light-game server elsewhere. */
function ofPlayer<T extends object, Reply>(
  developerPath: string,
  lightGamePath: string,
  tail: Tail<T, Reply>,
  more = () => ({}),
) {
  const id = playerId();
  if (!id) return;
  if (isWeChat()) toDeveloper(developerPath, { user_id: id, ...more() }, tail);
  else send(at(settings.servers.lightGame, lightGamePath), { openId: id, ...more() }, tail);
}

function send<T extends object, Reply>(
  url: string,
  body: object,
  [target, onSuccess, onError, flag]: Tail<T, Reply>,
  headers?: HeaderList,
) {
  ModuleCenter.NetModule.Request(body, url, target, onSuccess, onError, flag, "POST", headers);
}
