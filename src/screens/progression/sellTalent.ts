/** Buying a talent, for both screens that sell them, and the card that shows the item which it unlocks. */
import { playSound } from "../../core/audio/playSound";
import { AwardItem, AwardType } from "../../core/vocabulary/awards";
import type { OutsideTalentRow } from "../../data/tables/rows";
import { PublisherTracker } from "../../platform/report/PublisherTracker";
import { talents } from "../../rules/camp/Talents";
import { Guides } from "../../rules/Guides";
import { GameHelper } from "../../ui/GameHelper";
import { showNotEnoughCoins } from "../../ui/helper/notEnough";

/** Returns false and changes nothing when the player has too few coins. */
export function sellTalent(talent: OutsideTalentRow, isFree = false) {
  if (!isFree && !talents.isAffordable(talent)) {
    showNotEnoughCoins();
    return false;
  }
  if (!talents.buy(talent, isFree)) return false;
  if (Guides.getIsUpgradeTalent()) Guides.finish("UpgradeTalent");
  PublisherTracker.OutsideTalent(talent.ID);
  return true;
}

/** `screen` is the name of the screen that has sold the talent. */
export function showTalent(talent: OutsideTalentRow, screen: string) {
  playSound("Finish");
  GameHelper.ShowAwards([new AwardItem(talents.itemIdOf(talent), AwardType.Item, 1)], screen);
}
