/** Sample page: rich texts with colours, sizes and small pictures, and texts that grow with their content. */
import { forCode, text } from "../author";
import * as kit from "../kit";
import { sample } from "./sample";

/** Pictures that texts refer to, as "ui://Samples/coin". */
export const inTexts = forCode("coin", "coconut");

const coin = "<img src='ui://Samples/coin' style='width:36px;height:36px'/>";
const coconut = "<img src='ui://Samples/coconut' style='width:44px;height:44px;transform:rotate(90deg)'/>";

const mixed = `今天捡到 ${coconut}x2，卖了 ${coin}[color=#a81e15]60[/color]。
[b]加粗的字[/b]，[size=40]大一点的字[/size]，[color=#2f580c]平安的字[/color]。
<span style='color:#ab2f17;font-size:34px;font-weight:bold'>第3天</span>&nbsp;&nbsp;还是没有船。`;

export const SampleTexts = sample("SampleTexts", "图文", "#c9a0d0", {
  m_panel: kit.panel([24, 188, 672, 268]),
  m_rich: kit.richLines(mixed, [60, 232, 600]),

  m_wraps: kit.title("自己换行，标点不站排头", [60, 510, 600, 50], 34),
  m_sheet: kit.sheet([24, 570, 672, 180]),
  m_wrap: kit.lines(
    "羊主管说：“今天不营业。”它又说：“昨天也没有。”No boat today, 明天再看。",
    [60, 602, 600],
  ),

  m_shrinks: kit.title("一行写不下就收窄", [60, 800, 600, 50], 34),
  m_short: kit.sign("短名字", [60, 866, 280]),
  m_long: kit.sign("一个特别特别长的名字", [380, 866, 280]),

  m_grows: kit.title("纸跟着字长大，尾巴跟着纸", [60, 980, 600, 50], 34),
  m_paper: kit.plate([60, 1050, 320, 84]).with("m_words"),
  m_words: text("在这里多写几个字", [84, 1070], kit.bodyText(30)),
  m_tail: kit.redDot([380, 1052]).with("m_words"),
});
