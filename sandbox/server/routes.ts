/** Routes of all simulated servers, by path. Requests for a player's data must prove that they come from that player. */
import { createHash } from "node:crypto";
import { writeFileSync } from "node:fs";
import type { IncomingHttpHeaders } from "node:http";
import { PlatformSettingData } from "../../content/tables/PlatformSettingData";
import { commonConfig } from "../../src/core/config/commonConfig";
import { type Account, Accounts } from "./Accounts";
import { fakeResults } from "./fakeResults";
import { redeem } from "./gifts";
import { Journal } from "./Journal";
import { JsonFile, readText } from "./JsonFile";
import { type Invitation, operations } from "./operations";
import { Ranking, type Result } from "./Ranking";
import { checkLines, checkRequest } from "./validation";

export interface ApiRequest {
  body: Record<string, string | undefined>;
  headers: IncomingHttpHeaders;
  query: URLSearchParams;
}
export type Handler = (request: ApiRequest) => object | string;

const REFUSED = { code: 401, status: 0, data: "who are you?" };

/** Remote configuration with the switches of the game's own table. The name of the field depends on the host. */
function createConfig(project = "") {
  const { GameAuditKey, GameAuditSwitchKey } = commonConfig;
  const table = JSON.stringify({ PlatformSettingDataList: PlatformSettingData });
  return { KeyStr: /ios/i.test(project) ? GameAuditSwitchKey : GameAuditKey, [GameAuditSwitchKey]: table };
}

/** Account and token by which requests to the advertiser are signed. */
export const attribution = { attributionAccount: "noboat", attributionToken: "next-week" };

/**
 * `folder`: where the servers store their data. If it contains a config.json, that is the remote configuration, in
 * place of the default one.
 */
export function createRoutes(folder: string, clock: Handler) {
  const accounts = new Accounts(new JsonFile<Account[]>(`${folder}/people.json`, []));
  const ranking = new Ranking(new JsonFile<Result[]>(`${folder}/ranking.json`, []), fakeResults);
  const usedGifts = new JsonFile<string[]>(`${folder}/gifts.json`, []);
  /** Last stored archive of each player. */
  const archives = new JsonFile<{ U: string }[]>(`${folder}/archives.json`, []);
  const invitations = new JsonFile<Invitation[]>(`${folder}/invitations.json`, []);
  const luckyCoins = new Map<Account, { days: number; coins: number }>();
  const journal = new Journal(`${folder}/journal.jsonl`);

  /** Path of a player's save. Open ids come from clients, so they are hashed, and never used as file names. */
  const savePath = ({ openId }: Account) =>
    `${folder}/${createHash("sha256").update(openId).digest("hex")}.save`;
  const config: Handler = ({ body }) => {
    const custom = readText(`${folder}/config.json`);
    return { code: 1, data: { Config: custom ? JSON.parse(custom) : createConfig(body.ProjectID) } };
  };

  /** For WeChat: runs the handler only if the token belongs to the player whose data is requested. */
  const withToken =
    (handle: (account: Account, body: ApiRequest["body"]) => object): Handler =>
    ({ body, headers }) => {
      const account = accounts.byToken(String(headers["x-nebo-token"]));
      const playerId = body.user_id ?? body.uid;
      const isOwn = account && (playerId === account.userId || playerId === account.openId);
      return isOwn ? handle(account, body) : REFUSED;
    };
  /** For other hosts: the open id alone identifies the player. */
  const withOpenId =
    (handle: (account: Account, body: ApiRequest["body"]) => object): Handler =>
    ({ body }) => {
      const account = accounts.byOpenId(body.openId);
      return account ? handle(account, body) : REFUSED;
    };
  const reportRoute = (topic: string) =>
    withToken((account, { uid, ...data }) => {
      journal.write(topic, account.name, data);
      return { code: 200 };
    });
  const dropArchive = (player?: string) =>
    archives.update((all) => {
      all.splice(0, all.length, ...all.filter(({ U }) => U !== player));
    });
  const logIn: Handler = ({ body }) => {
    const account = accounts.byOpenId(body.uid);
    if (!account) return REFUSED;
    return { code: 200, data: { userId: account.userId, token: accounts.createToken(account) } };
  };
  const writeSave = (account: Account, data = "") => writeFileSync(savePath(account), data);

  const accountNameOf = (openId?: string) => accounts.byOpenId(openId)?.name ?? "";
  /** Red packets: two coins per reported day. A request without a day only returns the progress. */
  const redPacket: Handler = ({ body: { open_id, cur_progress } }) => {
    const account = accounts.byOpenId(open_id);
    if (!account) return REFUSED;
    const previous = luckyCoins.get(account) ?? { days: 0, coins: 0 };
    const earnedCoins = 2 * Number(cur_progress ?? 0);
    const current = { days: Number(cur_progress ?? previous.days), coins: previous.coins + earnedCoins };
    luckyCoins.set(account, current);
    const task = { step_lucky_coin: 2, cur_progress: current.days, finish_progress: 30 };
    const data = {
      enable: true,
      lucky_task_list: [task],
      lucky_coin: current.coins,
      incr_lucky_coin: earnedCoins,
    };
    return { status: 1, data: { status_code: 0, data } };
  };

  const routes: Record<string, Handler> = {
    "/clock": clock,
    "/config": config,
    "/2016-08-15/proxy/KAZ_Config.LATEST/GetConfig/": config,

    "/api/v1.index/getOpenId": ({ body }) => {
      const account = accounts.redeemCode(body.code);
      if (!account) return REFUSED;
      const { openId } = account;
      return body.appid ? { status: 1, data: openId } : { code: 200, data: { openId } };
    },
    "/loginCode": ({ body }) => {
      const account = accounts.redeemCode(body.code);
      return account ? { code: 200, data: { openId: account.openId } } : REFUSED;
    },
    "/2016-08-15/proxy/KAZ_OpenID.LATEST/WX_GetOpenID/": ({ body }) => {
      const account = accounts.redeemCode(body.code);
      return account ? { status: 1, data: account.openId } : REFUSED;
    },
    "/api/v1.index/login": logIn,
    "/api/v1.index/getToken": logIn,

    "/api/v1.user/gm": withToken(({ userId }) => ({ code: 200, data: userId })),
    "/data/api/gm": withOpenId(({ userId }) => ({ code: 1, data: userId })),
    "/api/v1.user/getFile": withToken((account) => ({
      code: 200,
      data: { data: readText(savePath(account)) },
    })),
    "/api/v1.user/saveFile": withToken((account, { data }) => {
      writeSave(account, data);
      return { code: 200 };
    }),
    "/data/api/getUserData": withOpenId((account) => ({ status: 1, data: readText(savePath(account)) })),
    "/data/api/saveUserData": withOpenId((account, { data }) => {
      writeSave(account, data);
      return { status: 1 };
    }),

    "/2016-08-15/proxy/KAZ_UserArchive.LATEST/GetUserArchive/": ({ body }) => ({
      status: 1,
      data: archives.value.filter(({ U }) => U === body.U),
    }),
    "/2016-08-15/proxy/KAZ_UserArchive.LATEST/DelUserArchive/": ({ body }) => {
      dropArchive(body.U);
      return { status: 1, data: [] };
    },

    "/api/v1.report/event": reportRoute("event"),
    "/api/v1.report/video": reportRoute("video"),
    "/api/v1.report/playLength": reportRoute("playLength"),

    "/rank/api/savePlayerInfo": withOpenId((_, body) => ({
      status: Number(ranking.add(body as unknown as Result & { sign: string })),
    })),
    /** The ranking needs no login. */
    "/rank/api/getRankInfo": ({ body: { openId = "", version = "" } }) => {
      const [days, score] = (["aliveDays", "aliveScore"] as const).map((by) =>
        ranking.rows(by, version, openId),
      );
      const own = (rows: typeof days) => rows.find((row) => row.openId) ?? null;
      return {
        status: 1,
        dayRank: days.slice(0, 100),
        scoreRank: score.slice(0, 100),
        myDayRank: own(days),
        myScoreRank: own(score),
      };
    },
    "/KAZ_HongBao/queryTask": redPacket,
    "/KAZ_HongBao/doTask": redPacket,
    ...operations(invitations, journal, accountNameOf),
    "/gift": ({ body }) => redeem(body.CDKEY ?? "", usedGifts),
  };

  /** Conversion reports for the advertiser, which must be signed. */
  const attributionRoute: Handler = ({ body, query }) => {
    const { attributionToken } = attribution;
    const [timestamp = "", nonce = "", signature] = ["timestamp", "nonce", "signature"].map(
      (name) => query.get(name) ?? "",
    );
    const content = [attributionToken, timestamp, nonce].sort().join("");
    if (signature !== createHash("sha1").update(content).digest("hex")) return REFUSED;
    journal.write("attribution", accountNameOf(body.open_id), { type: body.event_type });
    return { code: 200 };
  };
  /** Filter for the remote log: all tags and players. null keeps the game's own setting. */
  const logFilter = { T: 1, L: "*", U: null, C: 200, M: null, S: null, B: 20 };

  /** The log store, whose answer is empty. */
  const logStoreRoute: Handler = ({ body, headers }) => {
    checkLines(body, headers);
    const { __topic__: topic = "", __source__: source, ...data } = body;
    if (topic === "Archive") {
      const logs = body.__logs__ as unknown as { U: string }[];
      dropArchive(source);
      archives.update((all) => all.push(...logs));
      return "";
    }
    for (const inviter of findInviters(body.__logs__))
      if (source && !invitations.value.some(({ guest }) => guest === source))
        invitations.update((all) => all.push({ inviter, guest: source }));
    journal.write(topic, accountNameOf(source), data);
    return "";
  };

  const findRoute = (path: string): Handler | undefined => {
    if (/^\/[\w-]+\/track$/.test(path)) return logStoreRoute;
    if (/^\/filter\/[\w.]+\.json$/.test(path)) return () => logFilter;
    if (path === `/outer/wechat/applet/token/${attribution.attributionAccount}`) return attributionRoute;
    return routes[path];
  };

  return {
    /** Handler for a path; null if there is none. Throws if the request lacks a required header or field. */
    findHandler(path: string, request: ApiRequest) {
      const handler = findRoute(path);
      if (handler) checkRequest(path, request.body, request.headers);
      return handler ?? null;
    },
    accounts,
    ranking,
    journal,
    players: () =>
      accounts.file.value.map((account) => ({
        name: account.name,
        save: readText(savePath(account)).length,
      })),
    usedGifts,
  };
}

/** Public names of the players whose cards have brought a new player, from the events that his game reports once. */
function findInviters(lines: unknown) {
  const all = (Array.isArray(lines) ? lines : []) as { _e?: string; _d?: string }[];
  const invites = all.filter(({ _e }) => _e === "Invite").map(({ _d = "{}" }) => JSON.parse(_d));
  return invites.map(({ inviter }): string => inviter).filter(Boolean);
}
