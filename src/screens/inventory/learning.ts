/** An overlay leads new players, and keeps what they have learned. Until it is built, the screens do both. */
import type { GuideStep } from "../../data/save/GuideStep";
import { player } from "../../rules/data";
import { isBuilt } from "../../ui/unbuilt";

export const hasOverlay = () => isBuilt("GuidanceUI");

export function learned(step: GuideStep) {
  if (!hasOverlay()) player().AddSaveKey(step, "true");
}
