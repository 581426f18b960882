/** The loading screen, with its progress bar. */
import { component, text } from "../author";
import { bodyText } from "../kit";
import { notice, noticePages } from "./ageNotice";
import { backdrop, progress } from "./progress";

export const LoadingUIComponent = component(
  "LoadingUI",
  [720, 1280],
  {
    m_Notice: noticePages(),
    m_n33: backdrop,
    ...progress,
    m_Version: text("", [30, 1202, 530, 34], { ...bodyText(24, "#e8f6ff"), align: "center" }).keep("bottom"),
    ...notice,
  },
  { solid: true },
);
