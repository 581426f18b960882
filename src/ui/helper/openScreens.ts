/** Opens the screens that everybody needs, with what they are to show. */
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { ModuleCenter } from "../../core/modules/ModuleCenter";

type Action = (() => void) | null;

const shown = <N extends "LoadingUI" | "StartUI" | "DialogUI" | "TipUI">(name: N) => {
  ModuleCenter.UIModule.ShowUI(name);
  return ModuleCenter.UIModule.GetUI(name);
};

export const openScreens = {
  /** `progress` from 0 to 1. */
  ShowLoading(progress: number) {
    const loading = shown("LoadingUI");
    if (MyGameConfig.IsVelmor) shown("StartUI");
    loading.ShowProgress(progress);
  },
  HideLoading() {
    ModuleCenter.UIModule.HideUI("LoadingUI");
  },

  /** A message with one button. */
  ShowCheckDialog(text: string, target: object | null = null, fun: Action = null) {
    shown("DialogUI").ShowCheckDialog(text, target, fun);
  },
  /** A question with yes and no. */
  ShowSureDialog(text: string, target: object | null = null, yes: Action = null, no: Action = null) {
    shown("DialogUI").ShowSureDialog(text, target, yes, no);
  },

  ShowShortWait(text = "", seconds = 3.5) {
    shown("TipUI").Init(text, seconds);
  },
  HideShortWait() {
    ModuleCenter.UIModule.HideUI("TipUI");
  },
};
