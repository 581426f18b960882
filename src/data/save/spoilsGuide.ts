/**
 * New players are led once through making the store of spoils larger. Who can't be led, because it is being made larger
 * or things for it are missing, must not wait for it: the next guides come only after this one.
 */
import { late } from "../../core/late";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import type { GuideStep } from "./GuideStep";
import type { UserData } from "./UserData";

interface Store {
  GetData(): UserData;
  AddSaveKey(step: GuideStep, value: string): void;
}

export function finishSpoilsGuide(store: Store) {
  const { GuidanceUI, ConditionMgr } = late;
  if (!GuidanceUI.getIsUpgradeSpoilsWare()) return;
  const { research } = store.GetData();
  const step = `SpoilsWare_${research.SpoilsWare}`;
  const row = ModuleCenter.DataModule.GetLocal().research.Get(step);
  const isShort = (cost: string) => {
    const [id, count] = cost.split("*");
    return id !== "Coin" && (research[`${step}_Upload_${id}`] ?? 0) < Number(count);
  };
  const isRunning = Boolean(research.SpoilsWare_Upgrade);
  if (!isRunning && !(row && ConditionMgr.IsOK(row.Conditions, "") && row.Cost.some(isShort))) return;
  GuidanceUI.Guidance_UpgradeSpoilsWare = true;
  store.AddSaveKey("UpgradeSpoilsWare", "true");
}
