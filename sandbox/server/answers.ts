/** What the game's servers answer, by path. Whoever wants something of a player's own has to be that player. */
import { createHash } from "node:crypto";
import { writeFileSync } from "node:fs";
import type { IncomingHttpHeaders } from "node:http";
import { PlatformSettingData } from "../../content/tables/PlatformSettingData";
import { fixed } from "../../src/core/config/fixed";
import { Accounts, type Person } from "./Accounts";
import { redeem } from "./gifts";
import { invented } from "./invented";
import { Journal } from "./Journal";
import { Kept, readText } from "./Kept";
import { type Invitation, operations } from "./operations";
import { Ranking, type Result } from "./Ranking";
import { checkLines, checkRequest } from "./required";

export interface Asked {
  body: Record<string, string | undefined>;
  headers: IncomingHttpHeaders;
  query: URLSearchParams;
}
export type Answer = (asked: Asked) => object | string;

const refused = { code: 401, status: 0, data: "who are you?" };

/** With the same things on and off as in the game's own table; each host has a name of its own for that. */
function configOf(project = "") {
  const { GameAuditKey, GameAuditSwitchKey } = fixed;
  const table = JSON.stringify({ PlatformSettingDataList: PlatformSettingData });
  return { KeyStr: /ios/i.test(project) ? GameAuditSwitchKey : GameAuditKey, [GameAuditSwitchKey]: table };
}

/** With what advertisers sign. */
export const attribution = { attributionAccount: "noboat", attributionToken: "next-week" };

/**
 * `folder` holds all that the servers remember; what stands in its config.json is the remote configuration, in place of
 * the usual one.
 */
export function answersIn(folder: string, clock: Answer) {
  const accounts = new Accounts(new Kept<Person[]>(`${folder}/people.json`, []));
  const ranking = new Ranking(new Kept<Result[]>(`${folder}/ranking.json`, []), invented);
  const usedGifts = new Kept<string[]>(`${folder}/gifts.json`, []);
  /** Of each player the last one that was stored. */
  const archives = new Kept<{ U: string }[]>(`${folder}/archives.json`, []);
  const invitations = new Kept<Invitation[]>(`${folder}/invitations.json`, []);
  const luckyCoins = new Map<Person, { days: number; coins: number }>();
  const journal = new Journal(`${folder}/journal.jsonl`);

  /** Ids come from outside, so they are no names of files. */
  const saveOf = ({ openId }: Person) =>
    `${folder}/${createHash("sha256").update(openId).digest("hex")}.save`;
  const config: Answer = ({ body }) => {
    const own = readText(`${folder}/config.json`);
    return { code: 1, data: { Config: own ? JSON.parse(own) : configOf(body.ProjectID) } };
  };

  /** On WeChat a token proves who asks, and it must be the one whose things are wanted. */
  const withToken =
    (run: (person: Person, body: Asked["body"]) => object): Answer =>
    ({ body, headers }) => {
      const person = accounts.byToken(String(headers["x-nebo-token"]));
      const wanted = body.user_id ?? body.uid;
      const isOwn = person && (wanted === person.userId || wanted === person.openId);
      return isOwn ? run(person, body) : refused;
    };
  /** Elsewhere whoever knows the open id is the player. */
  const withOpenId =
    (run: (person: Person, body: Asked["body"]) => object): Answer =>
    ({ body }) => {
      const person = accounts.byOpenId(body.openId);
      return person ? run(person, body) : refused;
    };
  const report = (topic: string) =>
    withToken((person, { uid, ...data }) => {
      journal.write(topic, person.name, data);
      return { code: 200 };
    });
  const dropArchive = (player?: string) =>
    archives.change((all) => {
      all.splice(0, all.length, ...all.filter(({ U }) => U !== player));
    });
  const logIn: Answer = ({ body }) => {
    const person = accounts.byOpenId(body.uid);
    if (!person) return refused;
    return { code: 200, data: { userId: person.userId, token: accounts.tokenFor(person) } };
  };
  const keep = (person: Person, data = "") => writeFileSync(saveOf(person), data);

  const nameOf = (openId?: string) => accounts.byOpenId(openId)?.name ?? "";
  /** Two coins for each day that is told; without one it only says how far the player is. */
  const redPacket: Answer = ({ body: { open_id, cur_progress } }) => {
    const person = accounts.byOpenId(open_id);
    if (!person) return refused;
    const had = luckyCoins.get(person) ?? { days: 0, coins: 0 };
    const more = 2 * Number(cur_progress ?? 0);
    const now = { days: Number(cur_progress ?? had.days), coins: had.coins + more };
    luckyCoins.set(person, now);
    const task = { step_lucky_coin: 2, cur_progress: now.days, finish_progress: 30 };
    const data = { enable: true, lucky_task_list: [task], lucky_coin: now.coins, incr_lucky_coin: more };
    return { status: 1, data: { status_code: 0, data } };
  };

  const answers: Record<string, Answer> = {
    "/clock": clock,
    "/config": config,
    "/2016-08-15/proxy/KAZ_Config.LATEST/GetConfig/": config,

    "/api/v1.index/getOpenId": ({ body }) => {
      const person = accounts.enter(body.code);
      if (!person) return refused;
      const { openId } = person;
      return body.appid ? { status: 1, data: openId } : { code: 200, data: { openId } };
    },
    "/loginCode": ({ body }) => {
      const person = accounts.enter(body.code);
      return person ? { code: 200, data: { openId: person.openId } } : refused;
    },
    "/2016-08-15/proxy/KAZ_OpenID.LATEST/WX_GetOpenID/": ({ body }) => {
      const person = accounts.enter(body.code);
      return person ? { status: 1, data: person.openId } : refused;
    },
    "/api/v1.index/login": logIn,
    "/api/v1.index/getToken": logIn,

    "/api/v1.user/gm": withToken(({ userId }) => ({ code: 200, data: userId })),
    "/data/api/gm": withOpenId(({ userId }) => ({ code: 1, data: userId })),
    "/api/v1.user/getFile": withToken((person) => ({ code: 200, data: { data: readText(saveOf(person)) } })),
    "/api/v1.user/saveFile": withToken((person, { data }) => {
      keep(person, data);
      return { code: 200 };
    }),
    "/data/api/getUserData": withOpenId((person) => ({ status: 1, data: readText(saveOf(person)) })),
    "/data/api/saveUserData": withOpenId((person, { data }) => {
      keep(person, data);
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

    "/api/v1.report/event": report("event"),
    "/api/v1.report/video": report("video"),
    "/api/v1.report/playLength": report("playLength"),

    "/rank/api/savePlayerInfo": withOpenId((_, body) => ({
      status: Number(ranking.add(body as unknown as Result & { sign: string })),
    })),
    /** Anybody may look. */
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
    ...operations(invitations, journal, nameOf),
    "/gift": ({ body }) => redeem(body.CDKEY ?? "", usedGifts),
  };

  /** Whoever paid for a player hears what became of him, and only from us. */
  const attribute: Answer = ({ body, query }) => {
    const { attributionToken } = attribution;
    const [timestamp = "", nonce = "", signature] = ["timestamp", "nonce", "signature"].map(
      (name) => query.get(name) ?? "",
    );
    const signed = [attributionToken, timestamp, nonce].sort().join("");
    if (signature !== createHash("sha1").update(signed).digest("hex")) return refused;
    journal.write("attribution", nameOf(body.open_id), { type: body.event_type });
    return { code: 200 };
  };
  /** Which logs are wanted: all. What says nothing is null. */
  const filter = { T: 1, L: "*", U: null, C: 200, M: null, S: null, B: 20 };

  /** The log store: its answer is nothing at all. */
  const track: Answer = ({ body, headers }) => {
    checkLines(body, headers);
    const { __topic__: topic = "", __source__: source, ...data } = body;
    if (topic === "Archive") {
      const logs = body.__logs__ as unknown as { U: string }[];
      dropArchive(source);
      archives.change((all) => all.push(...logs));
      return "";
    }
    for (const inviter of invitersIn(body.__logs__))
      if (source && !invitations.value.some(({ guest }) => guest === source))
        invitations.change((all) => all.push({ inviter, guest: source }));
    journal.write(topic, nameOf(source), data);
    return "";
  };

  const find = (path: string): Answer | undefined => {
    if (/^\/[\w-]+\/track$/.test(path)) return track;
    if (/^\/filter\/[\w.]+\.json$/.test(path)) return () => filter;
    if (path === `/outer/wechat/applet/token/${attribution.attributionAccount}`) return attribute;
    return answers[path];
  };

  return {
    /** Null when there is nothing at that path. Throws when something is missing in the request. */
    answerTo(path: string, asked: Asked) {
      const answer = find(path);
      if (answer) checkRequest(path, asked.body, asked.headers);
      return answer ?? null;
    },
    accounts,
    ranking,
    journal,
    people: () =>
      accounts.people.value.map((person) => ({ name: person.name, save: readText(saveOf(person)).length })),
    usedGifts,
  };
}

/** A new player tells once whose card has brought him. */
function invitersIn(lines: unknown) {
  const all = (Array.isArray(lines) ? lines : []) as { _e?: string; _d?: string }[];
  const invites = all.filter(({ _e }) => _e === "Invite").map(({ _d = "{}" }) => JSON.parse(_d));
  return invites.map(({ inviter }): string => inviter).filter(Boolean);
}
