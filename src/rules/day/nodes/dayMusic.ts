/** What is heard by day. */
import { ModuleCenter } from "../../../core/modules/ModuleCenter";
import { ResPath } from "../../../core/res/ResPath";
import { RunHelper } from "../../RunHelper";

/** It is also the one that mini-games give back. */
export function dayMusic() {
  const track = RunHelper.GetNowIsSpaceMode() ? "SpaceBGM" : "DayBGM";
  ModuleCenter.AudioModule.PlayMusic(ResPath.GetBGM(track));
}
