/** Who plays: hands out login codes that are good once, open ids, and tokens, and checks them. */
import { randomBytes, randomInt } from "node:crypto";
import type { Kept } from "./Kept";

export interface Person {
  /** "wechat 2": the host, and which player of this machine. */
  name: string;
  openId: string;
  userId: string;
}

/** ms that a login code is good for, as on the real hosts. */
const CODE = 5 * 60 * 1000;

const TESTER = "tester";

const secret = (start: string) => start + randomBytes(14).toString("hex");

export class Accounts {
  private readonly codes = new Map<string, { name: string; until: number }>();
  /** Only as long as the server runs: whoever comes back logs in again. */
  private readonly tokens = new Map<string, Person>();

  constructor(readonly people: Kept<Person[]>) {}

  /** For the host, which knows who sits before it. */
  codeFor(name: string) {
    const code = secret("code");
    this.codes.set(code, { name, until: Date.now() + CODE });
    return code;
  }

  /** Null when the code was used, is too old, or was never given. */
  enter(code = "") {
    const given = this.codes.get(code);
    this.codes.delete(code);
    return given && given.until > Date.now() ? this.personNamed(given.name) : null;
  }

  /** Our own app has no code: its shell knows the open id. */
  personNamed(name: string) {
    const known = this.people.value.find((one) => one.name === name);
    if (known) return known;
    // Xiaomi's accounts have numbers.
    const openId = name.startsWith("mi ") ? String(randomInt(1e9, 1e10)) : secret("o");
    const person = { name, openId, userId: String(1000 + this.people.value.length) };
    this.people.change((all) => all.push(person));
    return person;
  }

  /** Testers on a plain page have an id that no host gives. */
  byOpenId(openId = "") {
    if (openId === TESTER) return { name: TESTER, openId, userId: "1" };
    return this.people.value.find((one) => one.openId === openId) ?? null;
  }
  tokenFor(person: Person) {
    const token = secret("t");
    this.tokens.set(token, person);
    return token;
  }
  byToken(token = "") {
    return this.tokens.get(token) ?? null;
  }
}
