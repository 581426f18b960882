/** Routes of the operators' server: remote settings, invitations and event reports. */
import { createHash } from "node:crypto";
import type { Journal } from "./Journal";
import type { JsonFile } from "./JsonFile";
import type { Handler } from "./routes";

export interface Invitation {
  /** Public name, which stands on the player's cards in place of the open id. */
  inviter: string;
  guest: string;
}
const switches = { GridAdOnOff: "1" };
/**
 * Repeating rule: two shares, then one video. It is the default, and applies to the reward "Energy", which has no rule
 * of its own.
 */
const shareRule = [
  { kind: "share", count: 2 },
  { kind: "video", count: 1 },
];
const limits = { times: [3, 6], rates: [0, 50] };
const shares = [
  { tag: "SCORE_STRATEGY", rule: shareRule, ...limits },
  { tag: "Energy", rule: [], ...limits },
];

const publicNameOf = (openId = "") => createHash("md5").update(openId).digest("hex").slice(0, 12);

export function operations(
  invitations: JsonFile<Invitation[]>,
  journal: Journal,
  nameOf: (openId?: string) => string,
): Record<string, Handler> {
  const success = (data: unknown) => ({ status: 1, data });
  const report: Handler = ({ body: { Openid, ...data } }) => {
    journal.write("operations", nameOf(Openid), data);
    return success({});
  };
  return {
    "/operations/switches": () => success(switches),
    "/operations/shares": () => success(shares),
    "/operations/invites": ({ body: { openId } }) =>
      success(invitations.value.filter(({ inviter }) => inviter === publicNameOf(openId)).length),
    "/operations/redirectClick": report,
    "/operations/event": report,
  };
}
