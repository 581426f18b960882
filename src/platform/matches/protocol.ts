/** JSON protocol between the game and the match server. Every request has a number, which its answer repeats. */

export interface MatchPlayer {
  id: string;
  name: string;
  /** JSON with the avatar and diamonds that other players see. */
  profile: string;
  status: number;
  /** Played by the computer. */
  isRobot: boolean;
  isOnline: boolean;
}
export interface PlayerGroup {
  id: string;
  /** Id of the player who may change it. */
  owner: string;
  players: MatchPlayer[];
  /** Free text that the owner can set. */
  properties: string;
}
export interface RoomInfo extends PlayerGroup {
  /** The group that it was matched for, or "". */
  group: string;
  /** Frames are being sent. */
  isSynced: boolean;
}
/** A simulation step that all games in the room run at the same time. Ids begin with 1. */
export interface Frame {
  id: number;
  seed: number;
  /** Data that players have sent since the previous frame. */
  items: { player: string; data: unknown }[];
}

export interface Answer {
  /** 0 for success. */
  code: number;
  id?: string;
  room?: RoomInfo | null;
  group?: PlayerGroup | null;
  frames?: Frame[];
}
/** Messages that the server sends on its own. */
export type ServerEvent =
  | { news: "room"; room: RoomInfo | null }
  | { news: "group"; group: PlayerGroup | null }
  | { news: "matched"; code: number; room: RoomInfo | null }
  | { news: "sync"; isOn: boolean }
  | { news: "frame"; frame: Frame }
  | { news: "message"; text: string };

export type RequestType =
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
