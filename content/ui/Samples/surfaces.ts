/** Sample page: panels, ribbons, signs and other backgrounds. */
import { box, picture } from "../author";
import * as kit from "../kit";
import { sample } from "./sample";

export const SampleSurfaces = sample("SampleSurfaces", "纸和木头", "#58a8c0", {
  m_panel: kit.panel([24, 196, 672, 350]),
  m_title: kit.titleRibbon("大纸板", [150, 158, 420]),
  m_close: kit.closeButton([612, 150]),
  m_text: kit.lines("正文二十八号，行距一点四五。\n短句，一句一行，笑话在最后一个字。", [60, 258, 600]),
  m_field: kit.field([56, 358, 190, 76]),
  m_fieldText: kit.heading("深一点", [56, 358, 190, 76], 32),
  m_bad: kit.badField([264, 358, 190, 76]),
  m_badText: kit.heading("少了", [264, 358, 190, 76], 32, { colour: kit.textColours.bad }),
  m_row: kit.row([472, 358, 190, 76]),
  m_rowText: kit.heading("一行", [472, 358, 190, 76], 32),
  m_dots: kit.dots([56, 452, 606, 6]),
  m_label: kit.paperLabel("左手", [70, 480, 88]),
  m_steel: kit.steelLabel("安全箱", [178, 480, 112]),
  m_ribbon: kit.ribbon("第一章", [310, 464, 190]),
  m_sign: kit.sign("仓库", [520, 468, 140]),

  m_card: kit.card([24, 586, 320, 128]),
  m_cardText: kit.heading("小纸板", [24, 586, 320, 128], 38),
  m_sheet: kit.sheet([368, 582, 328, 140]),
  m_sheetText: kit.heading("手裁的纸", [368, 582, 328, 136], 38),

  m_plate: kit.plate([24, 752, 320, 118]),
  m_tip: kit.tip(250, 870),
  m_plateText: kit.lines("理论上，我会游了。", [24, 752, 320, 118], { align: "center", valign: "middle" }),
  m_crab: picture("crab", [216, 896]),
  m_view: box("#fff3c4", [376, 760, 312, 200]),
  m_frame: kit.frame([368, 752, 328, 216]),
  m_frameText: kit.heading("画框", [368, 752, 328, 216], 42),

  m_tag: kit.tagRibbon("普通", "#7cc94a", [468, 934]),

  m_tabPanel: kit.panel([24, 1088, 672, 136]),
  m_tab1: kit.tab("每日", [52, 1008, 170], "choose"),
  m_tab2: kit.tab("主线", [230, 1008, 170]),
  m_tab3: kit.tab("下周", [408, 1008, 170]),
  m_tabText: kit.lines("选中的那一张和纸板连在一起。", [24, 1088, 672, 136], {
    align: "center",
    valign: "middle",
  }),
});
