/** Connection to the match server. When it is lost, it is reopened a few times, and the player keeps his id and room. */
import { sha256 } from "@noble/hashes/sha2.js";
import { bytesToHex, utf8ToBytes } from "@noble/hashes/utils.js";
import { engine } from "../../engine/Engine";
import type { Answer, PlayerGroup, RequestType, RoomInfo, ServerEvent } from "./protocol";

/** The part of a browser's `WebSocket` that is used here. `openSocket` adapts the sockets of mini-game hosts to it. */
export interface Socket {
  onopen: (() => void) | null;
  onmessage: ((event: { data: unknown }) => void) | null;
  onclose: (() => void) | null;
  send(text: string): void;
  close(): void;
}

const MAX_RECONNECTS = 5;
const RECONNECT_DELAY_MS = 1000;
const ANSWER_TIMEOUT_MS = 10_000;
/** Result code for success. */
export const OK = 0;
const NO_ANSWER = -1;

interface Account {
  openId: string;
  gameId: string;
  secretKey: string;
}

export class MatchClient {
  /** The player's id on the match server. */
  playerId = "";
  isOnline = false;
  room: RoomInfo | null = null;
  group: PlayerGroup | null = null;
  private socket: Socket | null = null;
  private readonly pendingRequests = new Map<number, (answer: Answer) => void>();
  /** Number of the last request. */
  private requestCount = 0;
  private failures = 0;
  private isClosed = false;

  constructor(
    private readonly open: () => Socket,
    private readonly account: Account,
    private readonly onEvent: (event: ServerEvent) => void,
    /** Called after each login with its result, and with an error code when the connection can't be restored. */
    private readonly onLogin: (code: number) => void,
  ) {
    this.connect();
  }

  private connect() {
    const socket = this.open();
    this.socket = socket;
    socket.onopen = () => void this.login();
    socket.onmessage = ({ data }) => this.read(String(data));
    socket.onclose = () => {
      if (this.socket !== socket) return;
      this.isOnline = false;
      this.failPending();
      if (this.isClosed) return;
      if (++this.failures > MAX_RECONNECTS) this.onLogin(NO_ANSWER);
      else engine.clock.once(RECONNECT_DELAY_MS, this, this.connect);
    };
  }
  close() {
    this.isClosed = true;
    engine.clock.cancel(this);
    this.socket?.close();
  }

  /** Signs the login with the secret key, which itself never leaves the device. */
  private async login() {
    const { openId, gameId, secretKey } = this.account;
    const time = engine.device.now();
    const sign = bytesToHex(sha256(utf8ToBytes(`${secretKey}${gameId}${openId}${time}`)));
    const { code, id = "" } = await this.ask("login", { openId, gameId, time, sign });
    this.isOnline = code === OK;
    if (this.isOnline) Object.assign(this, { playerId: id, failures: 0 });
    this.onLogin(code);
  }

  /** Sends a request. The promise always resolves; any error, timeout included, has a code other than 0. */
  ask(question: RequestType, data: object = {}) {
    return new Promise<Answer>((resolve) => {
      const number = ++this.requestCount;
      const finish = (reply: Answer) => {
        this.pendingRequests.delete(number);
        if (reply.room !== undefined) this.room = reply.room;
        if (reply.group !== undefined) this.group = reply.group;
        resolve(reply);
      };
      this.pendingRequests.set(number, finish);
      engine.clock.once(ANSWER_TIMEOUT_MS, finish, () => finish({ code: NO_ANSWER }));
      try {
        this.socket?.send(JSON.stringify({ ...data, question, number }));
      } catch {
        finish({ code: NO_ANSWER });
      }
    });
  }
  private failPending() {
    for (const finish of [...this.pendingRequests.values()]) finish({ code: NO_ANSWER });
  }

  private read(text: string) {
    let message: (Answer & { number: number }) | ServerEvent;
    try {
      message = JSON.parse(text);
    } catch {
      return; // the request that it may have answered ends by its timeout
    }
    if (!("news" in message)) return this.pendingRequests.get(message.number)?.(message);
    if (message.news === "room" || message.news === "matched") this.room = message.room;
    if (message.news === "group") this.group = message.group;
    this.onEvent(message);
  }
}
