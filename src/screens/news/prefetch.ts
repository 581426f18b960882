/** Fetches the pictures of the windows that are going to open by themselves: they begin with a picture. */
import { fetchSoon } from "../../core/res/fetchSoon";
import { ResPath } from "../../core/res/ResPath";
import { GiftType } from "../../core/vocabulary/offers";
import { isGiftLeft } from "../home/videoGifts";

const pictures: Record<GiftType, string[]> = {
  CurrencyGift: ["Pool", "Swimmer", "PoolFront"],
  SkinGift: ["Goat", "Crab", "Hat1", "Hat2", "Hat3", "Hat4", "Hat5"],
};

export function prefetchNews() {
  const gifts = Object.values(GiftType).filter(isGiftLeft);
  fetchSoon([
    ...["Version", "Role"].map((name) => ResPath.GetNoticePic(name)),
    ...(gifts.length > 0 ? ["CDN/Gift/Day.jpg"] : []),
    ...gifts.flatMap((gift) => pictures[gift].map((name) => `CDN/Gift/${name}.png`)),
  ]);
}
