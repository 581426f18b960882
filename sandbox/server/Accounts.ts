/** Player accounts: creates and checks login codes (valid once), open ids and tokens. */
import { randomBytes, randomInt } from "node:crypto";
import type { JsonFile } from "./JsonFile";

export interface Account {
  /** Host and player, such as "wechat 2". */
  name: string;
  openId: string;
  userId: string;
}

/** Lifetime of a login code in ms, as on real hosts. */
const CODE_LIFETIME_MS = 5 * 60 * 1000;

const TESTER_OPEN_ID = "tester";

const randomId = (prefix: string) => prefix + randomBytes(14).toString("hex");

export class Accounts {
  private readonly codes = new Map<string, { name: string; expiresAt: number }>();
  /** Kept only in memory, so players log in again after a restart of the server. */
  private readonly tokens = new Map<string, Account>();

  constructor(readonly file: JsonFile<Account[]>) {}

  /** Creates a login code. Called for the host, which knows the player's account. */
  createCode(name: string) {
    const code = randomId("code");
    this.codes.set(code, { name, expiresAt: Date.now() + CODE_LIFETIME_MS });
    return code;
  }

  /** Account of a login code; null if the code is unknown, used or expired. */
  redeemCode(code = "") {
    const entry = this.codes.get(code);
    this.codes.delete(code);
    return entry && entry.expiresAt > Date.now() ? this.findOrCreate(entry.name) : null;
  }

  /**
   * Finds an account by name, or creates it. Our own app uses this directly, because its shell knows the open id
   * without a code.
   */
  findOrCreate(name: string) {
    const known = this.file.value.find((item) => item.name === name);
    if (known) return known;
    // Xiaomi's accounts have numbers.
    const openId = name.startsWith("mi ") ? String(randomInt(1e9, 1e10)) : randomId("o");
    const account = { name, openId, userId: String(1000 + this.file.value.length) };
    this.file.update((all) => all.push(account));
    return account;
  }

  /** Finds an account by open id. Testers on a plain page have a fixed id that no host creates. */
  byOpenId(openId = "") {
    if (openId === TESTER_OPEN_ID) return { name: TESTER_OPEN_ID, openId, userId: "1" };
    return this.file.value.find((item) => item.openId === openId) ?? null;
  }
  createToken(account: Account) {
    const token = randomId("t");
    this.tokens.set(token, account);
    return token;
  }
  byToken(token = "") {
    return this.tokens.get(token) ?? null;
  }
}
