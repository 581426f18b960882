/** One line to the match server. When it breaks it is opened again a few times, and the player is the same as before. */
import { sha256 } from "@noble/hashes/sha2.js";
import { bytesToHex, utf8ToBytes } from "@noble/hashes/utils.js";
import { engine } from "../../engine/Engine";
import type { Answer, Gathering, News, Question, RoomInfo } from "./wire";

/** As browsers have it; hosts of mini-games are made to fit. */
export interface Socket {
  onopen: (() => void) | null;
  onmessage: ((event: { data: unknown }) => void) | null;
  onclose: (() => void) | null;
  send(text: string): void;
  close(): void;
}

/** Tries to reach it again, and ms between them; ms that an answer may take. */
const [TRIES, PAUSE, PATIENCE] = [5, 1000, 10_000];
export const OK = 0;
const NO_ANSWER = -1;

interface Account {
  openId: string;
  gameId: string;
  secretKey: string;
}

export class MatchClient {
  /** On the match server. */
  playerId = "";
  isOnline = false;
  room: RoomInfo | null = null;
  group: Gathering | null = null;
  private socket: Socket | null = null;
  private readonly waiting = new Map<number, (answer: Answer) => void>();
  private count = 0;
  private failures = 0;
  private isClosed = false;

  constructor(
    private readonly open: () => Socket,
    private readonly account: Account,
    private readonly hear: (news: News) => void,
    /** The line is there, or not. */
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
      this.giveUp();
      if (this.isClosed) return;
      if (++this.failures > TRIES) this.onLogin(NO_ANSWER);
      else engine.clock.once(PAUSE, this, this.connect);
    };
  }
  close() {
    this.isClosed = true;
    engine.clock.cancel(this);
    this.socket?.close();
  }

  /** The key itself never leaves the device. */
  private async login() {
    const { openId, gameId, secretKey } = this.account;
    const time = engine.device.now();
    const sign = bytesToHex(sha256(utf8ToBytes(`${secretKey}${gameId}${openId}${time}`)));
    const { code, id = "" } = await this.ask("login", { openId, gameId, time, sign });
    this.isOnline = code === OK;
    if (this.isOnline) Object.assign(this, { playerId: id, failures: 0 });
    this.onLogin(code);
  }

  /** Always ends, with a code that isn't 0 when something is wrong. */
  ask(question: Question, given: object = {}) {
    return new Promise<Answer>((answer) => {
      const number = ++this.count;
      const end = (reply: Answer) => {
        this.waiting.delete(number);
        if (reply.room !== undefined) this.room = reply.room;
        if (reply.group !== undefined) this.group = reply.group;
        answer(reply);
      };
      this.waiting.set(number, end);
      engine.clock.once(PATIENCE, end, () => end({ code: NO_ANSWER }));
      try {
        this.socket?.send(JSON.stringify({ ...given, question, number }));
      } catch {
        end({ code: NO_ANSWER });
      }
    });
  }
  private giveUp() {
    for (const end of [...this.waiting.values()]) end({ code: NO_ANSWER });
  }

  private read(text: string) {
    let told: (Answer & { number: number }) | News;
    try {
      told = JSON.parse(text);
    } catch {
      return; // nobody waits for it any longer than for an answer that never comes
    }
    if (!("news" in told)) return this.waiting.get(told.number)?.(told);
    if (told.news === "room" || told.news === "matched") this.room = told.room;
    if (told.news === "group") this.group = told.group;
    this.hear(told);
  }
}
