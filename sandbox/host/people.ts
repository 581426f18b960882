/** Who sits before this host: its servers know, and give the game a code for it, or the open id itself. */
import type { HostServices } from "../../src/platform/HostServices";
import { element, lay, show } from "./layer";
import { answer, wanted } from "./wanted";

export const who = `${wanted.host} ${wanted.account}`;

export async function identity(): Promise<{ code: string; openId: string }> {
  return (await fetch(`/host/login?who=${encodeURIComponent(who)}`)).json();
}

/** Who plays, as each host tells it; the others don't. */
const told: Partial<Record<string, (person: { code: string; openId: string }) => object>> = {
  wechat: ({ code }) => ({ code }),
  tt: ({ code }) => ({ code }),
  mi: ({ openId }) => ({ appAccountId: Number(openId) }),
};
export const login: HostServices["login"] = ({ success, fail }) =>
  answer(
    "login",
    () => identity().then((person) => success(told[wanted.host]?.(person)), fail),
    () => fail({ errMsg: "login:fail" }),
    () => success(undefined),
  );

const userInfo = { nickName: `玩家${wanted.account}`, avatarUrl: "" };
/** With &profile=refused the player is asked by a button of the game's. */
export const getUserInfo: HostServices["getUserInfo"] = ({ success, fail }) =>
  answer(
    "profile",
    () => success({ userInfo }),
    () => fail({ errMsg: "getUserInfo:fail" }),
  );

/** Nothing can be seen of it, as on the real host. */
export const createUserInfoButton: HostServices["createUserInfoButton"] = ({ style }) => {
  const cover = show("profile", element("b"));
  lay(cover, style);
  return {
    onTap: (listen) => cover.addEventListener("click", () => listen({ userInfo })),
    destroy: () => cover.remove(),
  };
};
