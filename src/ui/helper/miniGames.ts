/** Opens the games of the island. Each screen knows what its numbers mean. */
import { ItemDataNew } from "../../core/toolbox/amounts";
import { WareFunctionHandler } from "../../rules/effects/WareFunctionHandler";
import { KeyboardCarried, MiniGame_HasLinke } from "../../rules/linke";
import type { EventRecord } from "../../rules/state/records";
import { Id, ItemTag, Tag } from "../../rules/words";
import { open } from "./open";

/** Testers open games without one. */
type Asking = EventRecord | null;

export const miniGames = {
  // `items` can be won.
  MiniGame_Bottle: (event: Asking, items: string[], a: number, b: number) =>
    open("MiniGame_BottleUI", "Init", event, items, a, b),
  MiniGame_UnlockChest: (event: Asking, items: string[], a: number, b: number) =>
    open("MiniGameUnlockChestUI", "Init", event, items, a, b),
  MiniGame_Mouse: (event: Asking, items: string[], a = 1000, b = 10, c = 10) =>
    open("MiniGame_MouseUI", "Init", event, items, a, b, c),
  MiniGame_Run: (event: Asking, items: string[], a: number, b: number) =>
    open("MiniGameRunUI", "Init", event, items, a, b),
  MiniGame_Pve: (event: Asking, list: string[] = []) => open("MiniGame_Pve", "Init", event, list),

  MiniGame_Bottle_EventId: (event: Asking) => miniGames.MiniGame_Bottle(event, [`${Id.Can}+2`], 3, 5),
  MiniGame_UnlockChest_EventId: (event: Asking) => miniGames.MiniGame_UnlockChest(event, [Id.Can], 10, 3),
  MiniGame_Run_EventId: (event: Asking) => miniGames.MiniGame_Run(event, ["Apple", "Fish", "Coconut"], 4, 6),

  MiniGame_HasLinke,
  KeyboardCarried,
  GetLinkeHintText() {
    if (!MiniGame_HasLinke()) return "";
    return `卡仔在场，奖品常常多一份。${KeyboardCarried() ? "键盘也在，他连指甲都剪了。" : ""}`;
  },
  GetLinkeBonusReward() {
    const found = WareFunctionHandler.ResolveItemWord(Tag + ItemTag.Food);
    return ItemDataNew(found ?? Id.Can, 2);
  },
};
