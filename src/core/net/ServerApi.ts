/**
 * All requests to the game's servers. Replies are passed to the caller unchanged, and failed requests aren't repeated.
 * Requests about the player are left out until the login is complete.
 */
import { sha1 } from "@noble/hashes/legacy.js";
import { bytesToHex, utf8ToBytes } from "@noble/hashes/utils.js";
import { engine } from "../../engine/Engine";
import { joinAddress } from "../config/addresses";
import { MyGameConfig } from "../config/MyGameConfig";
import { settings } from "../config/settings";
import { GameLog } from "../log/GameLog";
import { ModuleCenter } from "../modules/ModuleCenter";
import type { HeaderList, OnFailure, OnReply } from "./HttpClient";
import { JSON_CONTENT } from "./NetModule";
import { ServerConfig } from "./ServerConfig";

/** The last parameters of every request; see `NetModule.Request`. */
type ResponseHandlers<Target extends object, Reply> = [
  target: Target | null,
  onSuccess: OnReply<Target, Reply>,
  onError?: OnFailure<Target>,
  flag?: boolean,
];

/** Reply of the developer's server. Code 200 means success, for saves also 1. Any field may be missing. */
interface DeveloperReply<Data = unknown> {
  code?: number;
  data?: Data;
}
export interface OpenIdReply {
  /** 200 means success. */
  code?: number;
  /** Used by Douyin in place of `code`; 1 means success. */
  status?: number;
  /** On Douyin this is the open id itself. */
  data?: string | { openId?: string };
}
export type TokenReply = DeveloperReply<{ userId?: string; token?: string }>;
/** Reply with a player's save, from the developer's server on WeChat and from the light-game server elsewhere. */
export interface SaveReply {
  code?: number;
  /** Used by the light-game server in place of `code`. */
  status?: number;
  /** Text of the save; the developer's server wraps it in an object. */
  data?: string | { data?: string };
}
export interface ConfigReply {
  data?: { Config?: { KeyStr?: string } & Record<string, unknown> };
}
export interface ClockReply {
  /** 0 or missing when the server refuses the request. */
  code?: number;
  /** The time, encrypted with the clock's key. */
  data?: string;
}

export class ServerApi {
  static User_JSCode<T extends object>(code: string, ...handlers: ResponseHandlers<T, DeveloperReply>) {
    post(settings.servers.loginCode, { code }, handlers);
  }
  static User_Login<T extends object>(uid: string, ...handlers: ResponseHandlers<T, DeveloperReply>) {
    GameLog.Log("User_Login");
    postToDeveloper("/api/v1.index/login", { uid, ...unknownDeviceInfo }, handlers, false);
  }
  static User_GetToken<T extends object>(uid: string, ...handlers: ResponseHandlers<T, TokenReply>) {
    postToDeveloper("/api/v1.index/getToken", { uid, ...unknownDeviceInfo }, handlers, false);
  }
  static User_GetOpenId<T extends object>(code: string, ...handlers: ResponseHandlers<T, OpenIdReply>) {
    GameLog.Warn("User_GetOpenId: code");
    const path = "/api/v1.index/getOpenId";
    // Douyin needs the game's app id, and not the headers of the developer's server.
    const { Platform, appid } = MyGameConfig;
    if (Platform === "TT") post(joinAddress(settings.servers.developer, path), { appid, code }, handlers);
    else postToDeveloper(path, { code }, handlers, false);
  }

  static User_GetConfig<T extends object>(projectId: string, ...handlers: ResponseHandlers<T, ConfigReply>) {
    GameLog.Log("User_GetConfig:", projectId, MyGameConfig.v);
    post(ServerConfig.GetConfig(), { ProjectID: projectId, Version: MyGameConfig.v }, handlers);
  }
  static User_GetClock<T extends object>(projectId: string, ...handlers: ResponseHandlers<T, ClockReply>) {
    post(ServerConfig.GetClock(), { ProjectID: projectId, Version: MyGameConfig.v }, handlers);
  }

  static User_GetUserData<T extends object>(...handlers: ResponseHandlers<T, SaveReply>) {
    postForPlayer("/api/v1.user/getFile", "/data/api/getUserData", handlers);
  }
  static User_SaveUserData<T extends object>(...handlers: ResponseHandlers<T, SaveReply>) {
    postForPlayer("/api/v1.user/saveFile", "/data/api/saveUserData", handlers, () => ({
      data: ModuleCenter.DataModule.GetUser().encodeUserData(),
      ...(isWeChat() && { ver: MyGameConfig.v }),
    }));
  }
  static User_GmRequest<T extends object>(...handlers: ResponseHandlers<T, SaveReply>) {
    postForPlayer("/api/v1.user/gm", "/data/api/gm", handlers);
  }

  /** `type` is 2 when a video is requested, and 1 when it was watched to the end. */
  static User_Video<T extends object>(
    adId: string,
    type: number,
    ...handlers: ResponseHandlers<T, DeveloperReply>
  ) {
    report("video", { ad_id: adId, type, ecpm: 0, source_id: 0 }, handlers);
  }
  /** Reports the play time, in whole seconds. */
  static User_PlayLength<T extends object>(length: number, ...handlers: ResponseHandlers<T, DeveloperReply>) {
    report("playLength", { length }, handlers);
  }
  static User_EventReport<T extends object>(
    eventId: number,
    ...handlers: ResponseHandlers<T, DeveloperReply>
  ) {
    report("event", { event_id: eventId }, handlers);
  }

  /** Reports to the advertiser what a player does who came through an advertisement. */
  static User_RequestorData<T extends object>(
    clueToken: string,
    eventType: string,
    ...handlers: ResponseHandlers<T, DeveloperReply>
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
    post(joinAddress(settings.servers.attribution, path), body, handlers);
  }
}

const isWeChat = () => MyGameConfig.Platform === "WECHAT";

/** Device fields that the server requires, but that no host gives. */
const unknownDeviceInfo = {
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

/** Sends a report about the player; left out until the login is complete. */
function report<T extends object, Reply>(name: string, body: object, handlers: ResponseHandlers<T, Reply>) {
  const { openId: uid, token } = ModuleCenter.PlatformModule;
  if (uid && token) postToDeveloper(`/api/v1.report/${name}`, { uid, ...body }, handlers);
}
/** Sends a request to the developer's server. The player's token goes along unless `isLoggedIn` is false. */
function postToDeveloper<T extends object, Reply>(
  path: string,
  body: object,
  handlers: ResponseHandlers<T, Reply>,
  isLoggedIn = true,
) {
  const token = isLoggedIn ? ["X-NEBO-TOKEN", ModuleCenter.PlatformModule.token] : [];
  const game = ["X-NEBO-APP-ID", settings.appIds.developerServer, "X-NEBO-VERSION", MyGameConfig.v];
  post(joinAddress(settings.servers.developer, path), body, handlers, [...game, ...token, ...JSON_CONTENT]);
}

/** Id by which the server that stores saves knows the player; "" until the login is complete. */
export function playerId() {
  const { userId, openId } = ModuleCenter.PlatformModule;
  return isWeChat() ? userId : openId;
}

/** Sends a request about the player's save: to the developer's server on WeChat, to the light-game server elsewhere. */
function postForPlayer<T extends object, Reply>(
  developerPath: string,
  lightGamePath: string,
  handlers: ResponseHandlers<T, Reply>,
  extraFields = () => ({}),
) {
  const id = playerId();
  if (!id) return;
  if (isWeChat()) postToDeveloper(developerPath, { user_id: id, ...extraFields() }, handlers);
  else
    post(joinAddress(settings.servers.lightGame, lightGamePath), { openId: id, ...extraFields() }, handlers);
}

function post<T extends object, Reply>(
  url: string,
  body: object,
  [target, onSuccess, onError, flag]: ResponseHandlers<T, Reply>,
  headers?: HeaderList,
) {
  ModuleCenter.NetModule.Request(body, url, target, onSuccess, onError, flag, "POST", headers);
}
