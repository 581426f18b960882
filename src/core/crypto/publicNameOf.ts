import { Md5 } from "./Md5";

/**
 * Names a player in reports and on shared cards, where others may read it. The open id itself must stay secret: with it,
 * anybody could log in as that player. "" before the login.
 */
export const publicNameOf = (openId: string) => openId && Md5.Hex(openId).slice(0, 12);
