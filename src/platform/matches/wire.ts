/** What a game and the match server tell each other, as JSON. Every question has a number, which comes back with its answer. */

export interface MatchPlayer {
  id: string;
  name: string;
  /** JSON, for the others: what he looks like. */
  profile: string;
  status: number;
  /** Nobody plays him. */
  isRobot: boolean;
  isOnline: boolean;
}
export interface Gathering {
  id: string;
  /** Who may change it. */
  owner: string;
  players: MatchPlayer[];
  /** A text of the owner's. */
  properties: string;
}
export interface RoomInfo extends Gathering {
  /** The group that it was matched for, or "". */
  group: string;
  /** Frames are being sent. */
  isSynced: boolean;
}
/** A step that all in the room make at the same time. Their numbers begin with 1. */
export interface Frame {
  id: number;
  seed: number;
  /** What players have sent since the last one. */
  items: { player: string; data: unknown }[];
}

export interface Answer {
  /** 0 is good. */
  code: number;
  id?: string;
  room?: RoomInfo | null;
  group?: Gathering | null;
  frames?: Frame[];
}
/** Without being asked. */
export type News =
  | { news: "room"; room: RoomInfo | null }
  | { news: "group"; group: Gathering | null }
  | { news: "matched"; code: number; room: RoomInfo | null }
  | { news: "sync"; isOn: boolean }
  | { news: "frame"; frame: Frame }
  | { news: "message"; text: string };

export type Question =
  | "login"
  | "match"
  | "matchGroup"
  | "cancelMatch"
  | "createRoom"
  | "joinRoom"
  | "leaveRoom"
  | "getRoom"
  | "changeRoom"
  | "createGroup"
  | "joinGroup"
  | "leaveGroup"
  | "changeGroup"
  | "removePlayer"
  | "changePlayer"
  | "sendToGroup"
  | "startSync"
  | "sendFrame"
  | "getFrames";
