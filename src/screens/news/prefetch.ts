/** Preloads the pictures of the news and gift windows that open by themselves at home. */
import { prefetchFiles } from "../../core/res/prefetchFiles";
import { ResPath } from "../../core/res/ResPath";
import { GiftType } from "../../core/vocabulary/offers";
import { isGiftLeft } from "../home/videoGifts";

const pictures: Record<GiftType, string[]> = {
  CurrencyGift: ["Pool", "Swimmer", "PoolFront"],
  SkinGift: ["Goat", "Crab", "Hat1", "Hat2", "Hat3", "Hat4", "Hat5"],
};

export function prefetchNews() {
  const gifts = Object.values(GiftType).filter(isGiftLeft);
  prefetchFiles([
    ...["Version", "Role"].map((name) => ResPath.GetNoticePic(name)),
    ...(gifts.length > 0 ? ["CDN/Gift/Day.jpg"] : []),
    ...gifts.flatMap((gift) => pictures[gift].map((name) => `CDN/Gift/${name}.png`)),
  ]);
}
