/** Who sits before this host: its servers know, and give the game a code for it, or the open id itself. */
import type { HostServices } from "../../src/platform/HostServices";
import { answer, wanted } from "./wanted";

export async function identity(): Promise<{ code: string; openId: string }> {
  const who = encodeURIComponent(`${wanted.host} ${wanted.player}`);
  return (await fetch(`/host/login?who=${who}`)).json();
}

export const login: HostServices["login"] = ({ success, fail }) =>
  answer(
    "login",
    () => identity().then(({ code, openId }) => success({ code, appAccountId: openId }), fail),
    () => fail({ errMsg: "login:fail" }),
    () => success(undefined),
  );
