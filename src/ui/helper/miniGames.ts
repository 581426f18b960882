/** Opens the games of the island. Each screen knows what its numbers mean. */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ItemDataNew } from "../../core/toolbox/amounts";
import { WareFunctionHandler } from "../../rules/effects/WareFunctionHandler";
import { KeyboardCarried, MiniGame_HasLinke } from "../../rules/linke";
import type { EventRecord } from "../../rules/state/records";
import { Id, ItemTag, Tag } from "../../rules/words";
import type { ScreenName } from "../../start/screens";

/** Testers open games without one. */
type Asking = EventRecord | null;
interface Game {
  Init?(event: Asking, ...settings: unknown[]): void;
}

function open(screen: ScreenName, event: Asking, ...settings: unknown[]) {
  const { UIModule } = ModuleCenter;
  UIModule.ShowUI(screen);
  (UIModule.GetUI(screen) as Game).Init?.(event, ...settings);
}

export const miniGames = {
  // `items` can be won.
  MiniGame_Bottle: (event: Asking, items: string[], a: number, b: number) =>
    open("MiniGame_BottleUI", event, items, a, b),
  MiniGame_UnlockChest: (event: Asking, items: string[], a: number, b: number, c = 0) =>
    open("MiniGameUnlockChestUI", event, items, a, b, c),
  MiniGame_Mouse: (event: Asking, items: string[], a = 1000, b = 10, c = 10) =>
    open("MiniGame_MouseUI", event, items, a, b, c),
  MiniGame_Run: (event: Asking, items: string[], a: number, b: number) =>
    open("MiniGameRunUI", event, items, a, b),
  MiniGame_Pve: (event: Asking, list: unknown[] = []) => open("MiniGame_Pve", event, list),

  MiniGame_Bottle_EventId: (event: Asking) => miniGames.MiniGame_Bottle(event, [`${Id.Can}+2`], 3, 5),
  MiniGame_UnlockChest_EventId: (event: Asking) => miniGames.MiniGame_UnlockChest(event, [Id.Can], 10, 3, 60),
  MiniGame_Run_EventId: (event: Asking) => miniGames.MiniGame_Run(event, ["Apple", "Fish", "Coconut"], 4, 6),

  MiniGame_HasLinke,
  KeyboardCarried,
  GetLinkeHintText() {
    if (!MiniGame_HasLinke()) return "";
    return `卡仔在场，赢了多拿一份。${KeyboardCarried() ? "键盘也在，他连指甲都剪了。" : ""}`;
  },
  GetLinkeBonusReward() {
    const found = WareFunctionHandler.ResolveItemWord(Tag + ItemTag.Food);
    return ItemDataNew(found ?? Id.Can, 2);
  },
};
