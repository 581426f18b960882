/** Simulated match server: matches players, and sends the same frames to all games in a room. Nothing is stored on disk. */
import { createHash, randomBytes, randomInt } from "node:crypto";
import type { WebSocket } from "ws";
import type {
  Answer,
  Frame,
  MatchPlayer,
  PlayerGroup,
  RequestType,
  RoomInfo,
  ServerEvent,
} from "../../src/platform/matches/protocol";

/** A request with the fields of all request types. */
interface MatchRequest extends Partial<Pick<MatchPlayer, "name" | "status" | "profile">> {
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
  /** Data that players have sent since the last frame. */
  items: Frame["items"];
  timer?: NodeJS.Timeout;
}
interface Client {
  socket: WebSocket;
  player: MatchPlayer;
  room: Room | null;
  group: PlayerGroup | null;
}

const PLAYERS_PER_ROOM = 2;
const FRAME_INTERVAL_MS = 66;
/** Result codes. */
const [SUCCESS, REFUSED] = [0, 1];
const newId = () => randomBytes(6).toString("hex");

export class Matches {
  /** Clients by open id, including those whose connection is lost. */
  private readonly clients = new Map<string, Client>();
  private readonly rooms = new Map<string, Room>();
  private readonly groups = new Map<string, PlayerGroup>();
  /** Client that waits for an opponent, by kind of match. */
  private readonly waiting = new Map<string, Client>();

  constructor(
    private readonly gameId: string,
    private readonly secret: string,
  ) {}

  /** Handles the connection of a game. */
  connect(socket: WebSocket) {
    let client: Client | null = null;
    socket.on("message", (text) => {
      const request = parseRequest(String(text));
      if (!request) return socket.close();
      if (request.question === "login") client = this.logIn(socket, request);
      const answer = client ? this.answer(client, request) : { code: REFUSED };
      socket.send(JSON.stringify({ ...answer, number: request.number }));
    });
    socket.on("close", () => {
      if (!client || client.socket !== socket) return;
      client.player.isOnline = false;
      this.notifyRoom(client.room);
    });
  }
  close() {
    for (const { timer } of this.rooms.values()) clearInterval(timer);
  }

  private logIn(socket: WebSocket, { openId = "", gameId, time, sign }: MatchRequest) {
    const expectedSign = createHash("sha256").update(`${this.secret}${gameId}${openId}${time}`).digest("hex");
    if (!openId || gameId !== this.gameId || sign !== expectedSign) return null;
    const known = this.clients.get(openId);
    const player = { id: newId(), name: "", profile: "", status: 0, isRobot: false, isOnline: true };
    const client = known ?? { socket, player, room: null, group: null };
    client.socket = socket;
    client.player.isOnline = true;
    this.clients.set(openId, client);
    return client;
  }

  private answer(client: Client, request: MatchRequest): Answer {
    const { player, room, group } = client;
    const { name = player.name, status = player.status, profile = player.profile } = request;
    Object.assign(player, { name, status, profile });
    const success = (data: Partial<Answer> = {}): Answer => ({ code: SUCCESS, ...data });
    const handlers: Record<RequestType, () => Answer> = {
      login: () => success({ id: player.id, room: toRoomInfo(room), group }),
      match: () => {
        const { kind = "" } = request;
        const other = this.waiting.get(kind);
        if (!other || other === client) this.waiting.set(kind, client);
        else this.startMatch([other, client], kind);
        return success();
      },
      matchGroup: () => {
        const all = [...this.clients.values()].filter((one) => group && one.group === group);
        if (all.length !== PLAYERS_PER_ROOM) return { code: REFUSED };
        this.startMatch(all, "", group?.id);
        return success();
      },
      cancelMatch: () => {
        for (const [kind, one] of this.waiting) if (one === client) this.waiting.delete(kind);
        return success();
      },
      createRoom: () => success({ room: toRoomInfo(this.createRoom(client, request.properties)) }),
      joinRoom: () => {
        const target = this.rooms.get(request.id ?? "");
        if (!target || target.players.length >= PLAYERS_PER_ROOM) return { code: REFUSED };
        this.join(client, target);
        return success({ room: toRoomInfo(target) });
      },
      leaveRoom: () => {
        this.leave(client);
        return success({ room: null });
      },
      getRoom: () => success({ room: toRoomInfo(room) }),
      changeRoom: () => this.change(client, room, request),
      changePlayer: () => {
        this.notifyRoom(room);
        if (group) this.notifyGroup(group);
        return success();
      },
      createGroup: () => {
        const newGroup = {
          id: newId(),
          owner: player.id,
          players: [player],
          properties: request.properties ?? "",
        };
        this.groups.set(newGroup.id, newGroup);
        client.group = newGroup;
        return success({ group: newGroup });
      },
      joinGroup: () => {
        const target = this.groups.get(request.id ?? "");
        if (!target || target.players.length >= PLAYERS_PER_ROOM) return { code: REFUSED };
        target.players.push(player);
        client.group = target;
        this.notifyGroup(target);
        return success({ group: target });
      },
      leaveGroup: () => {
        this.leaveGroup(client);
        return success({ group: null });
      },
      changeGroup: () => this.change(client, group, request),
      removePlayer: () => {
        const other = [...this.clients.values()].find((one) => one.player.id === request.id);
        if (!group || group.owner !== player.id || other?.group !== group) return { code: REFUSED };
        this.leaveGroup(other);
        return success();
      },
      sendToGroup: () => {
        for (const one of this.clients.values())
          if (group && one.group === group) send(one, { news: "message", text: request.text ?? "" });
        return success();
      },
      startSync: () => {
        if (!room) return { code: REFUSED };
        room.isSynced = true;
        room.timer ??= setInterval(() => this.sendFrame(room), FRAME_INTERVAL_MS).unref();
        this.broadcast(room, { news: "sync", isOn: true });
        this.notifyRoom(room);
        return success();
      },
      sendFrame: () => {
        room?.items.push({ player: player.id, data: request.data });
        return success();
      },
      getFrames: () => success({ frames: room?.frames.slice((request.from ?? 1) - 1, request.to) ?? [] }),
    };
    return Object.hasOwn(handlers, request.question) ? handlers[request.question]() : { code: REFUSED };
  }

  private startMatch(clients: Client[], kind: string, group = "") {
    this.waiting.delete(kind);
    const [first, ...others] = clients;
    const room = this.createRoom(first);
    room.group = group;
    for (const other of others) this.join(other, room);
    this.broadcast(room, { news: "matched", code: SUCCESS, room: toRoomInfo(room) });
  }
  private createRoom(client: Client, properties = "") {
    this.leave(client);
    const { id: owner } = client.player;
    const info = { id: newId(), owner, players: [], properties, group: "", isSynced: false };
    const room: Room = { ...info, frames: [], items: [] };
    this.rooms.set(room.id, room);
    this.join(client, room);
    return room;
  }
  private join(client: Client, room: Room) {
    this.leave(client);
    room.players.push(client.player);
    client.room = room;
    this.notifyRoom(room);
  }
  private leave(client: Client) {
    const { room, player } = client;
    if (!room) return;
    room.players = room.players.filter((one) => one !== player);
    client.room = null;
    if (room.players.length) {
      room.owner = room.players[0].id;
      this.notifyRoom(room);
    } else {
      clearInterval(room.timer);
      this.rooms.delete(room.id);
    }
  }
  private leaveGroup(client: Client) {
    const { group, player } = client;
    if (!group) return;
    group.players = group.players.filter((one) => one !== player);
    group.owner = group.players[0]?.id ?? "";
    client.group = null;
    send(client, { news: "group", group: null });
    if (group.players.length) this.notifyGroup(group);
    else this.groups.delete(group.id);
  }
  /** Changes the properties of a room or group, which only its owner may do. */
  private change({ player }: Client, group: PlayerGroup | null, { properties = "" }: MatchRequest): Answer {
    if (!group || group.owner !== player.id) return { code: REFUSED };
    group.properties = properties;
    if ("frames" in group) this.notifyRoom(group as Room);
    else this.notifyGroup(group);
    return { code: SUCCESS };
  }

  private sendFrame(room: Room) {
    const frame = { id: room.frames.length + 1, seed: randomInt(1, 2 ** 31), items: room.items };
    room.items = [];
    room.frames.push(frame);
    this.broadcast(room, { news: "frame", frame });
  }
  private notifyRoom(room: Room | null) {
    if (room) this.broadcast(room, { news: "room", room: toRoomInfo(room) });
  }
  private broadcast(room: Room, event: ServerEvent) {
    for (const client of this.clients.values()) if (client.room === room) send(client, event);
  }
  private notifyGroup(group: PlayerGroup) {
    for (const client of this.clients.values())
      if (client.group === group) send(client, { news: "group", group });
  }
}

function parseRequest(text: string): MatchRequest | null {
  try {
    return JSON.parse(text);
  } catch {
    return null;
  }
}
const send = ({ socket }: Client, event: ServerEvent) => socket.send(JSON.stringify(event));
function toRoomInfo(room: Room | null): RoomInfo | null {
  if (!room) return null;
  const { id, owner, players, properties, group, isSynced } = room;
  return { id, owner, players, properties, group, isSynced };
}
