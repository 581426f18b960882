/** The splash screen before the home screen. */
import { atStart, component, text, track } from "../author";
import { running } from "../kit";
import { notice, noticePages } from "./ageNotice";
import { backdrop, progress } from "./progress";

export const StartUIComponent = component(
  "StartUI",
  [720, 1280],
  {
    m_Notice: noticePages(),
    m_n57: backdrop,
    m_n56: text("船下周到，您先进来。", [30, 1200, 530, 36], {
      ...running(26, "#e8f6ff"),
      align: "center",
    }).keep("bottom"),
    ...progress,
    ...notice,
    m_arriving: atStart(track("m_n56", "alpha", [0, 0], [0.4, 0], [1, 1])),
  },
  { solid: true },
);
