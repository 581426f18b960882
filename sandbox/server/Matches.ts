/** Brings players together, and gives all in a room the same steps. Everything is forgotten with the last line. */
import { createHash, randomBytes, randomInt } from "node:crypto";
import type { WebSocket } from "ws";
import type {
  Answer,
  Frame,
  PlayerGroup,
  MatchPlayer,
  ServerEvent,
  RequestType,
  RoomInfo,
} from "../../src/platform/matches/protocol";

interface Asked extends Partial<Pick<MatchPlayer, "name" | "status" | "profile">> {
  question: RequestType;
  number: number;
  id?: string;
  kind?: string;
  properties?: string;
  text?: string;
  data?: unknown;
  from?: number;
  to?: number;
  openId?: string;
  gameId?: string;
  time?: number;
  sign?: string;
}
interface Room extends RoomInfo {
  frames: Frame[];
  items: Frame["items"];
  timer?: NodeJS.Timeout;
}
interface Person {
  line: WebSocket;
  player: MatchPlayer;
  room: Room | null;
  group: PlayerGroup | null;
}

/** How many play together, and ms between two steps. */
const [TOGETHER, STEP] = [2, 66];
const [GOOD, REFUSED] = [0, 1];
const newId = () => randomBytes(6).toString("hex");

export class Matches {
  /** By open id, also while their line is broken. */
  private readonly people = new Map<string, Person>();
  private readonly rooms = new Map<string, Room>();
  private readonly groups = new Map<string, PlayerGroup>();
  /** Who waits for somebody, by kind of match. */
  private readonly waiting = new Map<string, Person>();

  constructor(
    private readonly gameId: string,
    private readonly secret: string,
  ) {}

  enter(line: WebSocket) {
    let person: Person | null = null;
    line.on("message", (text) => {
      const asked = read(String(text));
      if (!asked) return line.close();
      if (asked.question === "login") person = this.logIn(line, asked);
      const answer = person ? this.answer(person, asked) : { code: REFUSED };
      line.send(JSON.stringify({ ...answer, number: asked.number }));
    });
    line.on("close", () => {
      if (!person || person.line !== line) return;
      person.player.isOnline = false;
      this.tell(person.room);
    });
  }
  close() {
    for (const { timer } of this.rooms.values()) clearInterval(timer);
  }

  private logIn(line: WebSocket, { openId = "", gameId, time, sign }: Asked) {
    const right = createHash("sha256").update(`${this.secret}${gameId}${openId}${time}`).digest("hex");
    if (!openId || gameId !== this.gameId || sign !== right) return null;
    const known = this.people.get(openId);
    const player = { id: newId(), name: "", profile: "", status: 0, isRobot: false, isOnline: true };
    const person = known ?? { line, player, room: null, group: null };
    person.line = line;
    person.player.isOnline = true;
    this.people.set(openId, person);
    return person;
  }

  private answer(person: Person, asked: Asked): Answer {
    const { player, room, group } = person;
    const { name = player.name, status = player.status, profile = player.profile } = asked;
    Object.assign(player, { name, status, profile });
    const good = (more: Partial<Answer> = {}): Answer => ({ code: GOOD, ...more });
    const answers: Record<RequestType, () => Answer> = {
      login: () => good({ id: player.id, room: shown(room), group }),
      match: () => {
        const { kind = "" } = asked;
        const other = this.waiting.get(kind);
        if (!other || other === person) this.waiting.set(kind, person);
        else this.bringTogether([other, person], kind);
        return good();
      },
      matchGroup: () => {
        const all = [...this.people.values()].filter((one) => group && one.group === group);
        if (all.length !== TOGETHER) return { code: REFUSED };
        this.bringTogether(all, "", group?.id);
        return good();
      },
      cancelMatch: () => {
        for (const [kind, one] of this.waiting) if (one === person) this.waiting.delete(kind);
        return good();
      },
      createRoom: () => good({ room: shown(this.open(person, asked.properties)) }),
      joinRoom: () => {
        const wanted = this.rooms.get(asked.id ?? "");
        if (!wanted || wanted.players.length >= TOGETHER) return { code: REFUSED };
        this.join(person, wanted);
        return good({ room: shown(wanted) });
      },
      leaveRoom: () => {
        this.leave(person);
        return good({ room: null });
      },
      getRoom: () => good({ room: shown(room) }),
      changeRoom: () => this.change(person, room, asked),
      changePlayer: () => {
        this.tell(room);
        if (group) this.tellGroup(group);
        return good();
      },
      createGroup: () => {
        const made = { id: newId(), owner: player.id, players: [player], properties: asked.properties ?? "" };
        this.groups.set(made.id, made);
        person.group = made;
        return good({ group: made });
      },
      joinGroup: () => {
        const wanted = this.groups.get(asked.id ?? "");
        if (!wanted || wanted.players.length >= TOGETHER) return { code: REFUSED };
        wanted.players.push(player);
        person.group = wanted;
        this.tellGroup(wanted);
        return good({ group: wanted });
      },
      leaveGroup: () => {
        this.leaveGroup(person);
        return good({ group: null });
      },
      changeGroup: () => this.change(person, group, asked),
      removePlayer: () => {
        const other = [...this.people.values()].find((one) => one.player.id === asked.id);
        if (!group || group.owner !== player.id || other?.group !== group) return { code: REFUSED };
        this.leaveGroup(other);
        return good();
      },
      sendToGroup: () => {
        for (const one of this.people.values())
          if (group && one.group === group) send(one, { news: "message", text: asked.text ?? "" });
        return good();
      },
      startSync: () => {
        if (!room) return { code: REFUSED };
        room.isSynced = true;
        room.timer ??= setInterval(() => this.step(room), STEP).unref();
        this.each(room, { news: "sync", isOn: true });
        this.tell(room);
        return good();
      },
      sendFrame: () => {
        room?.items.push({ player: player.id, data: asked.data });
        return good();
      },
      getFrames: () => good({ frames: room?.frames.slice((asked.from ?? 1) - 1, asked.to) ?? [] }),
    };
    return Object.hasOwn(answers, asked.question) ? answers[asked.question]() : { code: REFUSED };
  }

  private bringTogether(people: Person[], kind: string, group = "") {
    this.waiting.delete(kind);
    const [first, ...others] = people;
    const room = this.open(first);
    room.group = group;
    for (const other of others) this.join(other, room);
    this.each(room, { news: "matched", code: GOOD, room: shown(room) });
  }
  private open(person: Person, properties = "") {
    this.leave(person);
    const { id: owner } = person.player;
    const info = { id: newId(), owner, players: [], properties, group: "", isSynced: false };
    const room: Room = { ...info, frames: [], items: [] };
    this.rooms.set(room.id, room);
    this.join(person, room);
    return room;
  }
  private join(person: Person, room: Room) {
    this.leave(person);
    room.players.push(person.player);
    person.room = room;
    this.tell(room);
  }
  private leave(person: Person) {
    const { room, player } = person;
    if (!room) return;
    room.players = room.players.filter((one) => one !== player);
    person.room = null;
    if (room.players.length) {
      room.owner = room.players[0].id;
      this.tell(room);
    } else {
      clearInterval(room.timer);
      this.rooms.delete(room.id);
    }
  }
  private leaveGroup(person: Person) {
    const { group, player } = person;
    if (!group) return;
    group.players = group.players.filter((one) => one !== player);
    group.owner = group.players[0]?.id ?? "";
    person.group = null;
    send(person, { news: "group", group: null });
    if (group.players.length) this.tellGroup(group);
    else this.groups.delete(group.id);
  }
  /** Only its owner may. */
  private change({ player }: Person, what: PlayerGroup | null, { properties = "" }: Asked): Answer {
    if (!what || what.owner !== player.id) return { code: REFUSED };
    what.properties = properties;
    if ("frames" in what) this.tell(what as Room);
    else this.tellGroup(what);
    return { code: GOOD };
  }

  private step(room: Room) {
    const frame = { id: room.frames.length + 1, seed: randomInt(1, 2 ** 31), items: room.items };
    room.items = [];
    room.frames.push(frame);
    this.each(room, { news: "frame", frame });
  }
  private tell(room: Room | null) {
    if (room) this.each(room, { news: "room", room: shown(room) });
  }
  private each(room: Room, news: ServerEvent) {
    for (const person of this.people.values()) if (person.room === room) send(person, news);
  }
  private tellGroup(group: PlayerGroup) {
    for (const person of this.people.values())
      if (person.group === group) send(person, { news: "group", group });
  }
}

function read(text: string): Asked | null {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}
const send = ({ line }: Person, news: ServerEvent) => line.send(JSON.stringify(news));
function shown(room: Room | null): RoomInfo | null {
  if (!room) return null;
  const { id, owner, players, properties, group, isSynced } = room;
  return { id, owner, players, properties, group, isSynced };
}
