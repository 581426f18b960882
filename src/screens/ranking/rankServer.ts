/** What the game asks of the ranking's server. */
import { at } from "../../core/config/addresses";
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { settings } from "../../core/config/settings";
import { ModuleCenter } from "../../core/modules/ModuleCenter";

/** Where somebody stands. `value` is days, or points. */
export interface RankRow {
  /** Only in the player's own row. */
  openId: string;
  name: string;
  /** The id of a guest. */
  icon: string;
  value: number;
  /** From 1; -1 for who isn't ranked. */
  rank: number;
}
export interface RankReply {
  /** 1 is good. */
  status: number;
  dayRank: RankRow[];
  scoreRank: RankRow[];
  myDayRank: RankRow | null;
  myScoreRank: RankRow | null;
}
export interface Result {
  name: string;
  icon: string;
  aliveDays: number;
  aliveScore: number;
  sign: string;
}

/** Both know who asks, and which edition of the game he plays. */
function ask<T extends object, Reply>(
  path: string,
  body: object,
  target: T,
  onReply: (this: T, reply: Reply) => void,
  onError: (this: T) => void,
) {
  const { openId } = ModuleCenter.PlatformModule;
  const who = { openId, version: MyGameConfig.rankVersion };
  ModuleCenter.NetModule.Request(
    { ...who, ...body },
    at(settings.servers.ranking, path),
    target,
    onReply,
    onError,
  );
}

export const rankServer = {
  getRanking<T extends object>(target: T, onReply: (this: T, reply: RankReply) => void, onError: () => void) {
    ask("/rank/api/getRankInfo", {}, target, onReply, onError);
  },
  save<T extends object>(result: Result, target: T, onDone: (this: T) => void, onError: () => void) {
    const onReply = ({ status = 1 }: { status?: number }) => {
      if (status === 1) onDone.call(target);
      else onError();
    };
    ask("/rank/api/savePlayerInfo", result, target, onReply, onError);
  },
};
