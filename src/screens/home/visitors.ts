/**
 * Windows that open at home by themselves, each once. Whoever comes home gets one at most: a new island is announced at once,
 * and the others wait until the guides of the first runs are over.
 */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ResPath } from "../../core/res/ResPath";
import { GiftType } from "../../core/vocabulary/offers";
import type { GuideStep } from "../../data/save/GuideStep";
import { StatGlobalCondition } from "../../rules/conditions/StatGlobalCondition";
import { player } from "../../rules/data";
import { Guides } from "../../rules/Guides";
import { RunHelper } from "../../rules/RunHelper";
import { StatKey } from "../../rules/words";
import type { ScreenName } from "../../start/screens";
import { Packages } from "../../toolkit/Packages";
import { GameHelper } from "../../ui/GameHelper";
import { noticeIds } from "../../ui/helper/notices";
import { ShowGiftUI } from "./homeButtons";
import { IsActivityOpen } from "./redDots";

interface Visitor {
  screen: ScreenName;
  isDue(): boolean;
  /** Opens the window. Only this marks it as seen, so that a player who quits before gets it the next time. */
  open(): void;
  /** Pictures that the window's code adds. */
  pictures?: readonly string[];
}
const show = (screen: ScreenName) => ModuleCenter.UIModule.ShowUI(screen);
const statistic = (key: string) => Number(StatGlobalCondition.GetStatGlobal(key));

const newIsland: Visitor = {
  screen: "SceneNewUI",
  isDue: () => statistic(StatKey.NewMapScene) !== 0,
  open() {
    RunHelper.StatGlobal(`${StatKey.NewMapScene}=0`);
    show("SceneNewUI");
  },
};
/** A window that the save knows by a guide's step. */
const once = (screen: ScreenName, step: GuideStep, open = () => show(screen)): Visitor => ({
  screen,
  isDue: () => !player().GetSaveKey(step),
  open() {
    player().AddSaveKey(step, "true");
    open();
  },
});
const gift = (type: GiftType) => once("VideoGiftUI", type, () => ShowGiftUI(type));
const notice = (kind: "Version" | "Role"): Visitor => ({
  screen: "NoticeUI",
  isDue: () => !GameHelper.NoticeWasRead(noticeIds[kind]()),
  open: () => GameHelper[`Open${kind}Notice`](),
  pictures: [ResPath.GetNoticePic(kind)],
});
const ACTIVITY_SHOWN = "ShowHuoYue";
const activity: Visitor = {
  screen: "HuoYueUI",
  isDue: () => IsActivityOpen() && statistic(ACTIVITY_SHOWN) === 0,
  open() {
    RunHelper.StatGlobal(`${ACTIVITY_SHOWN}=1`);
    show("HuoYueUI");
  },
};

/** The first one that is due comes first. */
const visitors = [
  once("SignInUI", "SignSuccess"),
  activity,
  gift(GiftType.CurrencyGift),
  gift(GiftType.SkinGift),
  notice("Role"),
  notice("Version"),
];

/**
 * Opens the next window as soon as no other one lies over the home, and its pictures are loaded. Returns false if none is due.
 */
export function receiveVisitor() {
  const visitor = [newIsland, ...(Guides.areEarlyOver() ? visitors : [])].find(({ isDue }) => isDue());
  if (!visitor) return false;
  const { screen, pictures = [] } = visitor;
  ModuleCenter.UIModule.AddSortFun(
    "CoverUI",
    visitor,
    () => visitor.isDue() && visitor.open(), // a player who left before it opened may have it in the queue twice
    (onDone) => Packages.preloadFor(`ui://InGameUI/${screen}`, pictures, onDone),
  );
  return true;
}
