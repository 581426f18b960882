/** The splash screen before the home screen. */
import { component, onAppear, text, track } from "../author";
import { bodyText } from "../kit";
import { notice, noticePages } from "./ageNotice";
import { backdrop, progress } from "./progress";

export const StartUIComponent = component(
  "StartUI",
  [720, 1280],
  {
    m_Notice: noticePages(),
    m_n57: backdrop,
    m_n56: text("船下周到，您先进来。", [30, 1200, 530, 36], {
      ...bodyText(26, "#e8f6ff"),
      align: "center",
    }).keep("bottom"),
    ...progress,
    ...notice,
    m_arriving: onAppear(track("m_n56", "alpha", [0, 0], [0.4, 0], [1, 1])),
  },
  { solid: true },
);
