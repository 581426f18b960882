/** Login on mini-game hosts: the host gives a code, and the developer's server exchanges it for the player's open id. */
import type { MiniGameHost } from "../../core/config/HostGlobals";
import { GameLog } from "../../core/log/GameLog";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { type OpenIdReply, ServerApi } from "../../core/net/ServerApi";
import { engine } from "../../engine/Engine";
import { PlatformHooks } from "../PlatformHooks";

/** Open id from an earlier login on this device; "" for none. */
export function storedOpenId() {
  const id = engine.storage.get(PlatformHooks.STORED_ID);
  return id === "NaN" ? "" : id;
}

export function setOpenId(openId: string) {
  ModuleCenter.PlatformModule.openId = openId;
  PlatformHooks.GetOpenIdEnd();
}

/**
 * Requests the player's open id. After a failure the game goes on without one. `onNoAnswer` is called when the server
 * doesn't answer, with a function that repeats the request; and when the host refuses the login, with a function that
 * does nothing.
 */
export function requestOpenId(
  host: MiniGameHost,
  onDone: (openId: string) => void,
  onNoAnswer: (retry: () => void) => void,
  force = false,
) {
  const fail = (reason: unknown) => GameLog.Log("登录没有成功，先玩着", reason);
  const onReply = ({ code, status, data }: OpenIdReply) => {
    const openId = typeof data === "string" ? data : data?.openId;
    // An invalid id must not get through: it would be stored, and no save would ever be found for it.
    if ((code === 200 || status === 1) && typeof openId === "string" && openId) onDone(openId);
    else fail(code ?? status);
  };
  const exchange = (code: string) =>
    ServerApi.User_GetOpenId(code, {}, onReply, (error) => {
      fail(error);
      onNoAnswer(() => exchange(code));
    });
  host.login?.({
    force,
    fail(reason) {
      fail(reason);
      onNoAnswer(() => {});
    },
    success: (answer) => (answer?.code ? exchange(answer.code) : fail("没有拿到 code")),
  });
}
