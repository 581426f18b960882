/** One small server in place of the game's: it tells the time and the remote configuration, and keeps saves. */
import { constants, createHash, generateKeyPairSync, publicEncrypt } from "node:crypto";
import { mkdirSync, readFileSync, writeFileSync } from "node:fs";
import { createServer, type IncomingMessage } from "node:http";
import type { AddressInfo } from "node:net";
import { text } from "node:stream/consumers";
import { setTimeout as sleep } from "node:timers/promises";
import type { Settings } from "../src/core/config/settings";

/** How answers can be spoilt: late but whole, a plain no, or half of it missing. */
const MOODS = ["slow", "refused", "broken"];

/** Pages of this machine may ask, whatever their port is, and no others. */
const OWN_PAGE = /^http:\/\/(localhost|127\.0\.0\.1)(:\d+)?$/;

type Asked = Record<string, string | undefined>;

/** Saves lie in the folder, and so does the configuration: what stands in its config.json. */
export async function startServices(folder: string) {
  mkdirSync(folder, { recursive: true });
  const { publicKey, privateKey } = generateKeyPairSync("rsa", {
    modulusLength: 1024,
    publicKeyEncoding: { type: "spki", format: "pem" },
    privateKeyEncoding: { type: "pkcs8", format: "pem" },
  });
  const read = (file: string) => {
    try {
      return readFileSync(file, "utf8");
    } catch {
      return "";
    }
  };
  /** Ids come from outside, so they are no names of files. */
  const saveOf = (player = "") => `${folder}/${createHash("sha256").update(player).digest("hex")}.save`;

  const clock = () => {
    const time = `${new Date().toISOString()}${Date.now()}`;
    const sealed = publicEncrypt({ key: publicKey, padding: constants.RSA_PKCS1_PADDING }, Buffer.from(time));
    return { code: 1, data: sealed.toString("base64") };
  };
  const config = () => ({ code: 1, data: { Config: JSON.parse(read(`${folder}/config.json`) || "{}") } });
  const answers: Record<string, (asked: Asked) => object> = {
    "/clock": clock,
    "/config": config,
    "/2016-08-15/proxy/KAZ_Config.LATEST/GetConfig/": config,
    "/data/api/getUserData": ({ openId }) => ({ status: 1, data: read(saveOf(openId)) }),
    "/data/api/saveUserData": ({ openId, data = "" }) => {
      writeFileSync(saveOf(openId), data);
      return { status: 1 };
    },
    "/api/v1.user/getFile": ({ user_id }) => ({ code: 200, data: { data: read(saveOf(user_id)) } }),
    "/api/v1.user/saveFile": ({ user_id, data = "" }) => {
      writeFileSync(saveOf(user_id), data);
      return { code: 200 };
    },
  };

  async function answer(request: IncomingMessage) {
    const [, mood, path] = /^(?:\/(slow|refused|broken))?(\/.*)$/.exec(request.url ?? "") ?? [];
    if (!answers[path]) return null;
    if (mood === "refused") return JSON.stringify({ code: 0, status: 0, data: "refused" });
    if (mood === "slow") await sleep(3000);
    const reply = JSON.stringify(answers[path](JSON.parse(await text(request))));
    return mood === "broken" ? reply.slice(0, reply.length / 2) : reply;
  }

  const server = createServer(async (request, reply) => {
    const { origin, "access-control-request-headers": headers = "" } = request.headers;
    if (origin && !OWN_PAGE.test(origin)) return reply.writeHead(403).end();
    reply.setHeader("Access-Control-Allow-Origin", origin ?? "*");
    reply.setHeader("Access-Control-Allow-Headers", headers);
    if (request.method === "OPTIONS") return reply.end();
    try {
      const content = await answer(request);
      reply.writeHead(content === null ? 404 : 200, { "Content-Type": "application/json" }).end(content);
    } catch (error) {
      reply.writeHead(400).end(String(error));
    }
  });
  await new Promise<void>((done) => server.listen(0, "127.0.0.1", done));
  server.unref(); // it ends with whoever started it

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
      };
      return { servers, keys: { clock: Buffer.from(privateKey).toString("base64") } };
    },
    close: () => server.close(),
  };
}
