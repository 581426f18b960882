/** A local server that simulates all servers of the game. Its routes are in server/routes.ts. */
import { constants, generateKeyPairSync, publicEncrypt } from "node:crypto";
import { mkdirSync } from "node:fs";
import { createServer, type IncomingMessage } from "node:http";
import type { AddressInfo } from "node:net";
import { buffer } from "node:stream/consumers";
import { setTimeout as sleep } from "node:timers/promises";
import { inflateSync } from "node:zlib";
import { WebSocketServer } from "ws";
import type { Settings } from "../src/core/config/settings";
import { Matches } from "./server/Matches";
import { attribution, createRoutes } from "./server/routes";
import { createStatusPage } from "./server/statusPage";
import { logStore } from "./server/validation";

/**
 * How answers can fail: "slow" is late but complete, "refused" an error, "broken" cut in half, "silent" none at all.
 */
const FAILURES = ["slow", "refused", "broken", "silent"];

/** Only pages of this machine may send requests, from any port. */
const LOCAL_ORIGIN = /^http:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/;

/** Ad units of the simulated hosts. */
const ads: Partial<Settings["ads"]> = {
  ...{ WECHAT_video: "wechat-video", WECHAT_banner: "wechat-banner" },
  ...{ WECHAT_grid: "wechat-icon", WECHAT_grids: "wechat-icons" },
  ...{ TT_video: "tt-video", TT_banner: "tt-banner", TT_interstitial: "tt-pause" },
  ...{ MI_video: "mi-video", ANDROID_video: "android-video", IOS_video: "ios-video" },
};

const appIds: Partial<Settings["appIds"]> = { developerServer: "noboat", TT: "tt-noboat" };

const matchKeys = { matchGame: "noboat", matchSecret: "next-week" };

/** `folder`: where the server stores its data between runs. */
export async function startServices(folder: string) {
  mkdirSync(folder, { recursive: true });
  const { publicKey, privateKey } = generateKeyPairSync("rsa", {
    modulusLength: 1024,
    publicKeyEncoding: { type: "spki", format: "pem" },
    privateKeyEncoding: { type: "pkcs8", format: "pem" },
  });
  const routes = createRoutes(folder, () => {
    const time = `${new Date().toISOString()}${Date.now()}`;
    const encrypted = publicEncrypt(
      { key: publicKey, padding: constants.RSA_PKCS1_PADDING },
      Buffer.from(time),
    );
    return { code: 1, data: encrypted.toString("base64") };
  });

  /** Answer to a request; null if the address is unknown. Never resolves if the server is to be silent. */
  async function answer(request: IncomingMessage) {
    const [, failure, address] =
      new RegExp(`^(?:/(${FAILURES.join("|")}))?(/.*)$`).exec(request.url ?? "") ?? [];
    const { pathname, searchParams: query } = new URL(address, "http://nowhere");
    const { headers } = request;
    const rawBody = await buffer(request);
    const body = headers[logStore.packedHeader.toLowerCase()] ? inflateSync(rawBody) : rawBody;
    const apiRequest = { body: JSON.parse(body.toString() || "{}"), headers, query };
    const handler = routes.findHandler(pathname, apiRequest);
    if (!handler) return null;
    if (failure === "refused") return JSON.stringify({ code: 0, status: 0, data: "refused" });
    if (failure === "slow") await sleep(3000);
    const reply = handler(apiRequest);
    if (failure === "silent") return new Promise<never>(() => {});
    const content = typeof reply === "string" ? reply : JSON.stringify(reply);
    return failure === "broken" ? content.slice(0, content.length / 2) : content;
  }

  const server = createServer(async (request, reply) => {
    const { origin, "access-control-request-headers": headers = "" } = request.headers;
    if (origin && !LOCAL_ORIGIN.test(origin)) return reply.writeHead(403).end();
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
  await new Promise<void>((resolve) => server.listen(0, "127.0.0.1", resolve));
  server.unref(); // doesn't keep the process running

  const isLocal = ({ origin }: { origin?: string }) => !origin || LOCAL_ORIGIN.test(origin);
  const matches = new Matches(matchKeys.matchGame, matchKeys.matchSecret);
  new WebSocketServer({ server, path: "/matches", verifyClient: isLocal }).on("connection", (socket) =>
    matches.connect(socket),
  );

  const address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
  return {
    /** Content of the game's settings.json. With `failure`, all servers' answers fail in that way. */
    settings(failure = "") {
      if (failure && !FAILURES.includes(failure))
        throw new Error(`services can be ${FAILURES.join(", ")}, not ${failure}`);
      const base = failure ? `${address}/${failure}` : address;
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
    accounts: routes.accounts,
    journal: routes.journal,
    usedGifts: routes.usedGifts,
    /** HTML page with the server's data. */
    page: () => createStatusPage(routes),
    close() {
      matches.close();
      server.close();
    },
  };
}
