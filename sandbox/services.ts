/** One small server in place of all that the game speaks with. What it answers stands in server/answers.ts. */
import { constants, generateKeyPairSync, publicEncrypt } from "node:crypto";
import { mkdirSync } from "node:fs";
import { createServer, type IncomingMessage } from "node:http";
import type { AddressInfo } from "node:net";
import { buffer } from "node:stream/consumers";
import { setTimeout as sleep } from "node:timers/promises";
import { inflateSync } from "node:zlib";
import { WebSocketServer } from "ws";
import type { Settings } from "../src/core/config/settings";
import { answersIn, attribution } from "./server/answers";
import { Matches } from "./server/Matches";
import { pageOf } from "./server/page";
import { logStore } from "./server/required";

/** How answers can be spoilt: late but whole, a plain no, half of it missing, or none at all. */
const MOODS = ["slow", "refused", "broken", "silent"];

/** Pages of this machine may ask, whatever their port is, and no others. */
const OWN_PAGE = /^http:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/;

/** The stand-in hosts bring units of their own, for their ads are no real ones either. */
const ads: Partial<Settings["ads"]> = {
  ...{ WECHAT_video: "wechat-video", WECHAT_banner: "wechat-banner" },
  ...{ WECHAT_grid: "wechat-icon", WECHAT_grids: "wechat-icons" },
  ...{ TT_video: "tt-video", TT_banner: "tt-banner", TT_interstitial: "tt-pause" },
  ...{ MI_video: "mi-video", ANDROID_video: "android-video", IOS_video: "ios-video" },
};

const appIds: Partial<Settings["appIds"]> = { developerServer: "noboat", TT: "tt-noboat" };

const matchKeys = { matchGame: "noboat", matchSecret: "next-week" };

/** The folder keeps what must outlive the server. */
export async function startServices(folder: string) {
  mkdirSync(folder, { recursive: true });
  const { publicKey, privateKey } = generateKeyPairSync("rsa", {
    modulusLength: 1024,
    publicKeyEncoding: { type: "spki", format: "pem" },
    privateKeyEncoding: { type: "pkcs8", format: "pem" },
  });
  const answers = answersIn(folder, () => {
    const time = `${new Date().toISOString()}${Date.now()}`;
    const sealed = publicEncrypt({ key: publicKey, padding: constants.RSA_PKCS1_PADDING }, Buffer.from(time));
    return { code: 1, data: sealed.toString("base64") };
  });

  /** Null when there is nothing at that address, or when nothing is to come. */
  async function answer(request: IncomingMessage) {
    const [, mood, address] = new RegExp(`^(?:/(${MOODS.join("|")}))?(/.*)$`).exec(request.url ?? "") ?? [];
    const { pathname, searchParams: query } = new URL(address, "http://nowhere");
    const { headers } = request;
    const sent = await buffer(request);
    const body = headers[logStore.packedHeader.toLowerCase()] ? inflateSync(sent) : sent;
    const asked = { body: JSON.parse(body.toString() || "{}"), headers, query };
    const make = answers.answerTo(pathname, asked);
    if (!make) return null;
    if (mood === "refused") return JSON.stringify({ code: 0, status: 0, data: "refused" });
    if (mood === "slow") await sleep(3000);
    const reply = make(asked);
    if (mood === "silent") return new Promise<never>(() => {});
    const content = typeof reply === "string" ? reply : JSON.stringify(reply);
    return mood === "broken" ? content.slice(0, content.length / 2) : content;
  }

  const server = createServer(async (request, reply) => {
    const { origin, "access-control-request-headers": headers = "" } = request.headers;
    if (origin && !OWN_PAGE.test(origin)) return reply.writeHead(403).end();
    reply.setHeader("Access-Control-Allow-Origin", origin ?? "*");
    reply.setHeader("Access-Control-Allow-Headers", headers);
    if (request.method === "OPTIONS") return reply.end();
    try {
      const content = await answer(request);
      return reply
        .writeHead(content === null ? 404 : 200, { "Content-Type": "application/json" })
        .end(content);
    } catch (error) {
      return reply.writeHead(400).end(String(error));
    }
  });
  await new Promise<void>((done) => server.listen(0, "127.0.0.1", done));
  server.unref(); // it ends with whoever started it

  const isOwn = ({ origin }: { origin?: string }) => !origin || OWN_PAGE.test(origin);
  const matches = new Matches(matchKeys.matchGame, matchKeys.matchSecret);
  new WebSocketServer({ server, path: "/matches", verifyClient: isOwn }).on("connection", (line) =>
    matches.enter(line),
  );

  const address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  return {
    /** The game's settings.json: with a mood, all answers are spoilt in that way. */
    settings(mood = "") {
      if (mood && !MOODS.includes(mood)) throw new Error(`services can be ${MOODS.join(", ")}, not ${mood}`);
      const base = mood ? `${address}/${mood}` : address;
      const servers: Partial<Settings["servers"]> = {
        developer: base,
        lightGame: base,
        functions: base,
        clocks: [`${base}/clock`],
        clocksOnQQ: [`${base}/clock`],
        configOnQQ: `${base}/config`,
        operations: base,
        logStore: base,
        logFilter: `${base}/filter`,
        loginCode: `${base}/loginCode`,
        attribution: base,
        ranking: base,
        redPackets: base,
        redPacketsPage: "red-packets",
        matches: `${address.replace("http", "ws")}/matches`,
      };
      const clock = Buffer.from(privateKey).toString("base64");
      return { servers, logStore, ads, appIds, keys: { clock, ...attribution, ...matchKeys } };
    },
    accounts: answers.accounts,
    journal: answers.journal,
    usedGifts: answers.usedGifts,
    /** All that the server knows, for whoever looks at it. */
    page: () => pageOf(answers),
    close() {
      matches.close();
      server.close();
    },
  };
}
