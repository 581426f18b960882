/** Texts and pictures of the award cards, by the type of the award. */
import { ResPath } from "../../core/res/ResPath";
import { Text_Count } from "../../core/toolbox/text";
import { type AwardItem, AwardType } from "../../core/vocabulary/awards";
import { player, tables } from "../../rules/data";

export interface Card {
  title: string | undefined;
  /** Name and amount of the award, or what has become possible. */
  amount?: string;
  description?: string;
  picture?: string;
  /** The picture shows a place, and fills the frame. */
  isPlace?: true;
  /** The picture is shown many times, as a heap. */
  isHeap?: true;
  /** There is only one of this award, so the card shows no count. */
  isSingle?: true;
}

/** Shown in turn, so that a player who opens seven packs doesn't read a text twice. */
const coinTexts = [
  "先攒着，岛上总有东西下周开业。",
  "上一批留下的，说给路上买水。",
  "正面是酒店，背面还没有盖。",
  "走路会响，螃蟹听见会让路。",
  "这是找零。买了什么，没有人记得。",
  "海水泡过，晒干了，还是这么多。",
  "周到数过一遍，又替您数了一遍。",
];
/** Shown in turn, before the new number of store cells. */
const cellTexts = [
  "仓库往左挪了挪",
  "审计搬走了面包屑",
  "尤师傅量过了，还能放",
  "羊主管让出一格，站着办公",
  "螃蟹退了租，押金没退",
  "墙后还有一格，墙刚知道",
];
/** Number of texts that were shown of each kind. */
const shownTexts = { coins: 0, cells: 0 };
const nextText = (texts: readonly string[], kind: keyof typeof shownTexts) =>
  texts[shownTexts[kind]++ % texts.length];

export const awardCards: Partial<Record<string, (award: AwardItem) => Card>> = {
  [AwardType.Hero]({ id }) {
    const row = tables().hero.GetByKey(id);
    return { title: row?.Name, amount: "入住了", description: row?.Decs, isSingle: true };
  },
  [AwardType.Item]({ id }) {
    const row = tables().item.GetByKey(id);
    return { title: row?.Name, amount: "出门会带回来", description: row?.Info, isSingle: true };
  },
  [AwardType.Formula]({ id }) {
    const name = tables().formula.GetByKey(id)?.Name ?? "";
    const description = "图纸贴在工作台上了，胶带是借的。";
    return { title: `图纸：${name}`, amount: "会做了", description, isSingle: true };
  },
  [AwardType.Map]({ id }) {
    const row = tables().map.GetByKey(id);
    // A planet that the ship has landed on.
    if (id.startsWith("Planet_"))
      return {
        title: `降落：${row?.Name ?? ""}`,
        description: row?.Decs,
        picture: `CDN/Map/PlanetCard${id.slice("Planet_".length)}.webp`,
        isPlace: true,
        isSingle: true,
      };
    return {
      title: `探险地图：${row?.Name ?? ""}`,
      amount: "能去了",
      description: "入口的牌子立好了，立了两块。",
      picture: ResPath.GetToolkit_Icon(`Area_${row?.AreaID ?? ""}`),
      isSingle: true,
    };
  },

  [AwardType.Diamond]: ({ count }) => ({
    title: "钻石",
    amount: `钻石X${count}`,
    description: "闪耀的钻石，可以用于抽奖",
    picture: ResPath.GetIcon("Diamond"),
    isHeap: true,
  }),
  [AwardType.Coin]: ({ count }) => ({
    title: "金币",
    amount: `金币X${count}`,
    description: nextText(coinTexts, "coins"),
    picture: ResPath.GetIcon("Coin"),
    isHeap: true,
  }),
  [AwardType.Energy]: ({ count }) => ({
    title: "体力",
    amount: `体力X${count}`,
    description: "睡了个好觉，梦里没有人敲门。",
    picture: ResPath.GetIcon("tili"),
    isHeap: true,
  }),
  [AwardType.Activation]: ({ count }) => ({
    title: "活跃度",
    amount: `活跃度X${count}`,
    description: "您今天来过，周到都记着。",
    picture: ResPath.GetIcon(AwardType.Activation),
    isHeap: true,
  }),
  [AwardType.DailyChallengePack]: ({ count }) => ({
    title: "补给包",
    amount: `补给包X${count}`,
    description: "里面有什么，拆开的人先知道。",
  }),
  [AwardType.WareSlot]: () => ({
    title: "仓库格子",
    description: `${nextText(cellTexts, "cells")}。\n现在有${Text_Count(player().unlockWareSlot)}格。`,
  }),
  [AwardType.GlobalBuff]: () => ({ title: "研究有结果了" }),
  [AwardType.Skin]({ id, count }) {
    const row = tables().skin.GetByKey(id);
    const hero = tables().hero.GetByKey(row?.Hero ?? "");
    return {
      title: `帽子：${row?.Name ?? ""}(${hero?.Name ?? ""})`,
      amount: `${row?.Name ?? ""}X${count}`,
      description: row?.Info,
      picture: ResPath.GetSkinIcon(row?.Res ?? id),
    };
  },
};
