/**
 * Sample page: anchors on taller phones: distances to an edge or to the middle, and parts that grow with the screen.
 */
import { picture } from "../author";
import * as kit from "../kit";
import { sample } from "./sample";

export const SampleEdges = sample("SampleEdges", "留边", "#5fa6a0", {
  m_grows: kit.panel([24, 178, 672, 900]).keep("top", "bottom"),
  m_growsText: kit
    .lines("纸板上下都留边，所以越高的手机，它越长。", [60, 214, 600], { align: "center" })
    .keep("top"),
  m_left: kit.sign("靠左靠中", [52, 608, 200]).keep("left", "middle"),
  m_middle: picture("crab", [294, 607]).keep("center", "middle"),
  m_right: kit.sign("靠右靠中", [468, 608, 200]).keep("right", "middle"),
  m_above: kit.ribbon("离底边远近不变", [210, 980, 300]).keep("center", "bottom"),
  m_foot: kit.mainButton("一直在脚下", [152, 1112, 416, 124]).keep("center", "bottom"),
});
