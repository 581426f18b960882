/** Pages of the host: permissions, the game's icon on the phone's home screen, and the developer's profile. */
import type { HostServices } from "../../src/platform/HostServices";
import { sendToBackground } from "./capsule";
import { showModal } from "./dialogs";
import { createButton } from "./overlay";

/** The player's earlier answers, stored in his part of the browser's storage. */
const getAnswer = (question: string) => localStorage.getItem(`host/${question}`) === "yes";
const setAnswer = (question: string, isYes: boolean) =>
  localStorage.setItem(`host/${question}`, isYes ? "yes" : "no");

const permissions = () => ({ authSetting: { "scope.screenRecord": getAnswer("record") } });
export const getSetting: HostServices["getSetting"] = ({ success }) => success(permissions());
export const openSetting: HostServices["openSetting"] = ({ success }) =>
  showModal({
    title: "设置",
    content: "这个游戏可以录屏吗？",
    cancelText: "不行",
    confirmText: "可以",
    success({ confirm = false }) {
      setAnswer("record", confirm);
      success(permissions());
    },
  });

export const addShortcut: HostServices["addShortcut"] = ({ success, fail }) =>
  showModal({
    title: "添加到桌面",
    content: "把游戏的图标放到桌面上？",
    success({ confirm = false }) {
      if (!confirm) return fail({ errMsg: "addShortcut:fail cancel" });
      setAnswer("shortcut", true);
      success({});
    },
  });
export const checkShortcut: HostServices["checkShortcut"] = ({ success }) =>
  success({ status: { exist: getAnswer("shortcut") } });

export const openAwemeUserProfile: HostServices["openAwemeUserProfile"] = ({ success }) => {
  const follow = createButton("关注", () => {
    returnToGame();
    success({ hasFollowed: true });
  });
  const returnToGame = sendToBackground(["开发者的主页", follow]);
};
