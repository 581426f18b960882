/** What the operators say from day to day, and who has come by whose card. */
import type { Answer } from "./answers";
import type { Journal } from "./Journal";
import type { Kept } from "./Kept";

export interface Invitation {
  inviter: string;
  guest: string;
}
const switches = { GridAdOnOff: "1" };
/** Two shares, then a video, and from the start: that is the standard, and the one reward that asks for shares has it. */
const turns = [
  { kind: "share", count: 2 },
  { kind: "video", count: 1 },
];
const waits = { times: [3, 6], rates: [0, 50] };
const shares = [
  { tag: "SCORE_STRATEGY", rule: turns, ...waits },
  { tag: "Energy", rule: [], ...waits },
];

export function operations(
  invitations: Kept<Invitation[]>,
  journal: Journal,
  nameOf: (openId?: string) => string,
): Record<string, Answer> {
  const good = (data: unknown) => ({ status: 1, data });
  const note: Answer = ({ body: { Openid, ...told } }) => {
    journal.write("operations", nameOf(Openid), told);
    return good({});
  };
  return {
    "/operations/switches": () => good(switches),
    "/operations/shares": () => good(shares),
    "/operations/invites": ({ body: { openId } }) =>
      good(invitations.value.filter(({ inviter }) => inviter === openId).length),
    "/operations/redirectClick": note,
    "/operations/event": note,
  };
}
