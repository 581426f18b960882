/** Item details: a card in the colour of the item's quality, with the item on its upper edge. */
import { qualities as colours } from "../../art/grid";
import { component, list, pages, part, picture, rich, text } from "../author";
import {
  bodyText,
  closeButton,
  dim,
  field,
  inMiddle,
  panel,
  plain,
  qualities,
  rays,
  textColours,
  wordButton,
} from "../kit";
import { BagItem, ItemEffectCom } from "./BagItem";

const byQuality = Object.fromEntries(colours.map(([, , edge], i) => [`${i}`, { colour: edge }]));

export const ItemTipUIComponent = component(
  "ItemTipUI",
  [720, 1280],
  inMiddle({
    m_Quality: qualities(),
    /** "nothing": an item without effects has only its description. */
    m_does: pages("something", "nothing"),
    m_dim: dim(0.66),
    m_rays: rays([360, 322], 430, "#ffd08a"),
    m_card: panel([60, 338, 600, 622]),
    m_head: picture("cardHead", [71, 349]).on("m_Quality", byQuality),
    /** Shadow that the item stands on. */
    m_ItemShowPoint: picture("softShadow", [240, 394, 240, 34]),
    m_Item: part(BagItem, [271, 233]),
    m_name: text("", [86, 458, 548, 62], plain(52, textColours.title)),
    m_Info: text("", [100, 524, 520, 84], { ...bodyText(28), align: "center", valign: "middle" }).on(
      "m_does",
      {
        nothing: { y: 564 },
      },
    ),
    m_ItemEffectList: list(ItemEffectCom, [87, 622, 546, 130], { flow: "rows", gap: [6, 8] }),
    m_field: field([86, 706, 548, 158]),
    m_map: picture("leaflet", [520, 734]),
    m_SourceInfo: rich("", [112, 722, 420], { ...bodyText(27), leading: 1.46 }),
    m_OkBtn: wordButton("green", "知道了", [230, 892, 260, 98]),
    m_CloseBtn: closeButton([594, 296]),
  }),
  { solid: true },
);
