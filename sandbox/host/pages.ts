/** Pages of the host's own: what the player allows, an icon of the game on his phone's desk, who makes the game. */
import type { HostServices } from "../../src/platform/HostServices";
import { leave } from "./capsule";
import { showModal } from "./dialogs";
import { button } from "./layer";

/** Kept as long as the player's store. */
const said = (what: string) => localStorage.getItem(`host/${what}`) === "yes";
const say = (what: string, isSo: boolean) => localStorage.setItem(`host/${what}`, isSo ? "yes" : "no");

const allowed = () => ({ authSetting: { "scope.screenRecord": said("record") } });
export const getSetting: HostServices["getSetting"] = ({ success }) => success(allowed());
export const openSetting: HostServices["openSetting"] = ({ success }) =>
  showModal({
    title: "设置",
    content: "这个游戏可以录屏吗？",
    cancelText: "不行",
    confirmText: "可以",
    success({ confirm = false }) {
      say("record", confirm);
      success(allowed());
    },
  });

export const addShortcut: HostServices["addShortcut"] = ({ success, fail }) =>
  showModal({
    title: "添加到桌面",
    content: "把游戏的图标放到桌面上？",
    success({ confirm = false }) {
      if (!confirm) return fail({ errMsg: "addShortcut:fail cancel" });
      say("shortcut", true);
      success({});
    },
  });
export const checkShortcut: HostServices["checkShortcut"] = ({ success }) =>
  success({ status: { exist: said("shortcut") } });

export const openAwemeUserProfile: HostServices["openAwemeUserProfile"] = ({ success }) => {
  const follow = button("关注", () => {
    back();
    success({ hasFollowed: true });
  });
  const back = leave(["开发者的主页", follow]);
};
