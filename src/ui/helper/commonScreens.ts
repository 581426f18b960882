/** Opens common screens and passes them their content. */
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { CurrencyType } from "../../core/vocabulary/offers";
import type { SavedRun } from "../../data/save/RunSave";
import { tables } from "../../rules/data";
import { RunHelper } from "../../rules/RunHelper";
import type { Widget } from "../../toolkit/widgets";
import { callScreen, openScreen } from "./openScreen";

type Action = (() => void) | null;

function offerVideoFor(currency: CurrencyType) {
  callScreen("CurrencyGetUI", "SetCurrencyKind", currency);
  ModuleCenter.UIModule.ShowUI("CurrencyGetUI");
}

export const commonScreens = {
  /** Shows the loading screen; `progress` is from 0 to 1. */
  ShowLoading(progress: number) {
    ModuleCenter.UIModule.ShowUI("LoadingUI");
    if (MyGameConfig.IsVelmor) ModuleCenter.UIModule.ShowUI("StartUI");
    callScreen("LoadingUI", "ShowProgress", progress);
  },
  HideLoading() {
    ModuleCenter.UIModule.HideUI("LoadingUI");
  },

  /** Shows a message with one button. */
  ShowCheckDialog(text: string, target: object | null = null, fun: Action = null) {
    openScreen("DialogUI", "ShowCheckDialog", text, target, fun);
  },
  /** Shows a question with yes and no. */
  ShowSureDialog(text: string, target: object | null = null, yes: Action = null, no: Action = null) {
    openScreen("DialogUI", "ShowSureDialog", text, target, yes, no);
  },

  /** Shows a short text for some seconds. With `isAlone`, all touches are blocked meanwhile. */
  ShowShortWait(text = "请稍候", seconds = 3.5, isAlone = false) {
    openScreen("TipUI", "Init", text, seconds, isAlone);
  },
  HideShortWait() {
    ModuleCenter.UIModule.HideUI("TipUI");
  },

  /** Offers diamonds or coins for watching a video. */
  ShowAdVideoGetDiamond: () => offerVideoFor(CurrencyType.Diamond),
  ShowAdVideoGetCoin: () => offerVideoFor(CurrencyType.Coin),

  ShowItemTipUI(item: string) {
    if (tables().item.HasKey(item)) openScreen("ItemTipUI", "Init", item);
  },
  /** Shows the map of a chapter. `fun` is called when the player has chosen an area. */
  ShowMap(chapter: string, fun: Action = null) {
    callScreen("MapUI", "Init", chapter, fun);
    ModuleCenter.UIModule.ShowUI("MapUI");
  },
  OpenResearch(fun: Action) {
    Object.assign(ModuleCenter.UIModule.GetUI("ResearchUI"), { fun });
    ModuleCenter.UIModule.ShowUI("ResearchUI");
  },
  /** Lets the player move new items ("Wood*2") into the store for later runs. */
  OpenSpoilsTransfer(items: readonly string[], onDone: () => void, onLeft: Action = null) {
    openScreen("WareTransferUI", "Init", RunHelper.GetSpoilsData(), items, onDone, onLeft);
  },
  /** Highlights a widget for a guide. The highlighted area can be moved and enlarged by some px. */
  ShowGuidance(target: Widget, hint: string, stays = false, dx = 0, dy = 0, dw = 0, dh = 0, spare = 0) {
    openScreen("GuidanceUI", "PlaceGuidance", target, hint, stays, dx, dy, dw, dh, spare);
  },
  OpenRankUpload(days: number, score: number, sign: string) {
    openScreen("RankUploadUI", "SetShowInfo", days, score, sign);
  },
  /** Asks whether to continue a saved run. `begin` starts a new one instead. */
  OpenContinueGame(run: SavedRun, begin: () => void) {
    openScreen("ContinueGameUI", "SetSavedRun", run, begin);
  },
};
