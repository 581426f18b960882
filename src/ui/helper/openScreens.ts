/** Opens the screens that everybody needs, with what they are to show. */
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { CurrencyType } from "../../core/vocabulary/offers";
import type { SavedRun } from "../../data/save/RunSave";
import { tables } from "../../rules/data";
import { RunHelper } from "../../rules/RunHelper";
import type { Widget } from "../../toolkit/widgets";
import { open, tell } from "./open";

type Action = (() => void) | null;

function offer(currency: CurrencyType) {
  tell("CurrencyGetUI", "SetCurrencyKind", currency);
  ModuleCenter.UIModule.ShowUI("CurrencyGetUI");
}

export const openScreens = {
  /** `progress` from 0 to 1. */
  ShowLoading(progress: number) {
    ModuleCenter.UIModule.ShowUI("LoadingUI");
    if (MyGameConfig.IsVelmor) ModuleCenter.UIModule.ShowUI("StartUI");
    tell("LoadingUI", "ShowProgress", progress);
  },
  HideLoading() {
    ModuleCenter.UIModule.HideUI("LoadingUI");
  },

  /** A message with one button. */
  ShowCheckDialog(text: string, target: object | null = null, fun: Action = null) {
    open("DialogUI", "ShowCheckDialog", text, target, fun);
  },
  /** A question with yes and no. */
  ShowSureDialog(text: string, target: object | null = null, yes: Action = null, no: Action = null) {
    open("DialogUI", "ShowSureDialog", text, target, yes, no);
  },

  /** `isAlone` for what nothing may come between. */
  ShowShortWait(text = "请稍候", seconds = 3.5, isAlone = false) {
    open("TipUI", "Init", text, seconds, isAlone);
  },
  HideShortWait() {
    ModuleCenter.UIModule.HideUI("TipUI");
  },

  /** A video for diamonds, or for coins. */
  ShowAdVideoGetDiamond: () => offer(CurrencyType.Diamond),
  ShowAdVideoGetCoin: () => offer(CurrencyType.Coin),

  ShowItemTipUI(item: string) {
    if (tables().item.HasKey(item)) open("ItemTipUI", "Init", item);
  },
  /** `fun` is called when the player has chosen where to go. */
  ShowMap(chapter: string, fun: Action = null) {
    tell("MapUI", "Init", chapter, fun);
    ModuleCenter.UIModule.ShowUI("MapUI");
  },
  OpenResearch(fun: Action) {
    Object.assign(ModuleCenter.UIModule.GetUI("ResearchUI"), { fun });
    ModuleCenter.UIModule.ShowUI("ResearchUI");
  },
  /** Puts new things ("Wood*2") into the store for the next runs. */
  OpenSpoilsTransfer(items: readonly string[], onDone: () => void, onLeft: Action = null) {
    open("WareTransferUI", "Init", RunHelper.GetSpoilsData(), items, onDone, onLeft);
  },
  /** Points at a part of a screen, moved and grown by so many px. */
  ShowGuidance(target: Widget, hint: string, stays = false, dx = 0, dy = 0, dw = 0, dh = 0, spare = 0) {
    open("GuidanceUI", "PlaceGuidance", target, hint, stays, dx, dy, dw, dh, spare);
  },
  OpenRankUpload(days: number, score: number, sign: string) {
    open("RankUploadUI", "SetShowInfo", days, score, sign);
  },
  /** `begin` starts another one in its place. */
  OpenContinueGame(run: SavedRun, begin: () => void) {
    open("ContinueGameUI", "SetSavedRun", run, begin);
  },
};
