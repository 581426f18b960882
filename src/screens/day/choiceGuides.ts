/** Guides for new players at the choices of an event: the first choice, and in the first two runs sending a survivor out. */
import { GuideStep } from "../../data/save/GuideStep";
import { countedRuns } from "../../rules/career";
import { player } from "../../rules/data";
import { Guides } from "../../rules/Guides";
import { RunHelper } from "../../rules/RunHelper";
import type { Widget } from "../../toolkit/widgets";

const isFirstDay = () => RunHelper.GetMainCom()?.day === 1;

export function beginChoiceGuides(finger: Widget) {
  finger.visible =
    player().GetSaveKey(GuideStep.oneTanXianSeafront) && !player().GetSaveKey(GuideStep.oneEventChoose);
  if (!isFirstDay()) return;
  if (Guides.isDue("TanXianSeafront") && countedRuns() === 0) Guides.TanXianSeafrontStep = 0;
  if (Guides.isDue("TanXianForest") && countedRuns() === 1) Guides.TanXianForestStep = 0;
}

export function endChoiceGuides() {
  if (!player().GetSaveKey(GuideStep.oneEventChoose)) player().AddSaveKey(GuideStep.oneEventChoose, "true");
  if (!Guides.Guidance_TanXianSeafront && countedRuns() === 0) Guides.TanXianSeafrontStep = 1;
  if (!Guides.Guidance_TanXianForest && countedRuns() === 1 && isFirstDay()) Guides.TanXianForestStep = 1;
}
