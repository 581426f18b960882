/** How a player of a mini-game host becomes known: the host gives a code, and the developer's server an open id for it. */
import type { MiniGameHost } from "../../core/config/HostGlobals";
import { GameLog } from "../../core/log/GameLog";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { type OpenIdReply, ServerApi } from "../../core/net/ServerApi";
import { engine } from "../../engine/Engine";
import { PlatformHooks } from "../PlatformHooks";

/** From an earlier start, or "". */
export function storedOpenId() {
  const id = engine.storage.get(PlatformHooks.STORED_ID);
  return id === "NaN" ? "" : id;
}

export function setOpenId(openId: string) {
  ModuleCenter.PlatformModule.openId = openId;
  PlatformHooks.GetOpenIdEnd();
}

/**
 * Whoever isn't let in plays on as nobody, and may be known at the next start. A server that doesn't answer is asked so
 * many times more.
 */
export function askForOpenId(host: MiniGameHost, onDone: (openId: string) => void, force = false, more = 0) {
  const fail = (reason: unknown) => GameLog.Log("登录没有成功，先玩着", reason);
  const onReply = ({ code, status, data }: OpenIdReply) => {
    const openId = typeof data === "string" ? data : data?.openId;
    if ((code === 200 || status === 1) && openId) onDone(openId);
    else fail(code ?? status);
  };
  const exchange = (code: string, left: number) =>
    ServerApi.User_GetOpenId(code, {}, onReply, (error) => (left ? exchange(code, left - 1) : fail(error)));
  host.login?.({
    force,
    fail,
    success: (answer) => (answer?.code ? exchange(answer.code, more) : fail("没有拿到 code")),
  });
}
