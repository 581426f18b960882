/** Opens the mini-games. The meaning of the numbers depends on the game; see its screen. */
import { ItemDataNew } from "../../core/toolbox/amounts";
import { WareFunctionHandler } from "../../rules/effects/WareFunctionHandler";
import { KeyboardCarried, MiniGame_HasLinke } from "../../rules/linke";
import type { EventRecord } from "../../rules/state/records";
import { Id, ItemTag, Tag } from "../../rules/words";
import { openScreen } from "./openScreen";

/** The event that the mini-game belongs to; null when a tester opens the game. */
type EventOrNone = EventRecord | null;

export const miniGames = {
  // `items` are the possible prizes.
  MiniGame_Bottle: (event: EventOrNone, items: string[], a: number, b: number) =>
    openScreen("MiniGame_BottleUI", "Init", event, items, a, b),
  MiniGame_UnlockChest: (event: EventOrNone, items: string[], a: number, b: number) =>
    openScreen("MiniGameUnlockChestUI", "Init", event, items, a, b),
  MiniGame_Mouse: (event: EventOrNone, items: string[], a = 1000, b = 10, c = 10) =>
    openScreen("MiniGame_MouseUI", "Init", event, items, a, b, c),
  MiniGame_Run: (event: EventOrNone, items: string[], a: number, b: number) =>
    openScreen("MiniGameRunUI", "Init", event, items, a, b),
  MiniGame_Pve: (event: EventOrNone, list: string[] = []) => openScreen("MiniGame_Pve", "Init", event, list),

  MiniGame_Bottle_EventId: (event: EventOrNone) => miniGames.MiniGame_Bottle(event, [`${Id.Can}+2`], 3, 5),
  MiniGame_UnlockChest_EventId: (event: EventOrNone) =>
    miniGames.MiniGame_UnlockChest(event, [Id.Can], 10, 3),
  MiniGame_Run_EventId: (event: EventOrNone) =>
    miniGames.MiniGame_Run(event, ["Apple", "Fish", "Coconut"], 4, 6),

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
