/** What the player is called on his host, and his picture there. Whoever hasn't allowed it yet is asked by his next tap. */
import type { MiniGameHost } from "../../core/config/HostGlobals";
import { GameLog } from "../../core/log/GameLog";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { engine } from "../../engine/Engine";
import type { HostUser } from "../HostServices";

/** Nobody sees them, but the host wants to know. */
const LETTERS = {
  lineHeight: 40,
  backgroundColor: "",
  color: "#ffffff",
  textAlign: "center",
  fontSize: 16,
  borderRadius: 4,
} as const;

/** ms for which it waits for his tap, and for what he says then. */
const PATIENCE = 30_000;

export class Profile {
  private isAsking = false;

  constructor(private readonly host: MiniGameHost) {}

  ask(onDone: () => void) {
    const take = (user?: HostUser) => {
      if (!user?.nickName) return GameLog.Log("玩家没有说自己叫什么");
      const player = ModuleCenter.DataModule.GetUser();
      Object.assign(player.GetData(), { name: user.nickName, icon: user.avatarUrl ?? "" });
      player.Save();
      onDone();
    };
    if (!this.host.getUserInfo) return;
    this.host.getUserInfo({
      success: ({ userInfo }) => take(userInfo),
      fail: () => this.askByButton(take),
    });
  }

  /** It covers the window and can't be seen, so any answer takes it away, and so does none. */
  private askByButton(take: (user?: HostUser) => void) {
    if (this.isAsking || !this.host.createUserInfoButton) return;
    const { windowWidth: width, windowHeight: height } =
      ModuleCenter.PlatformModule.platform?.systemInfo ?? {};
    if (!width || !height) return;
    this.isAsking = true;
    const button = this.host.createUserInfoButton({
      type: "text",
      text: "",
      style: { ...LETTERS, left: 0, top: 0, width, height },
    });
    let isThere = true;
    const leave = () => {
      if (!isThere) return; // his answer is late: perhaps another one is there by now
      isThere = this.isAsking = false;
      engine.clock.cancel(this);
      button.destroy();
    };
    engine.clock.once(PATIENCE, this, leave);
    button.onTap(({ userInfo }) => {
      leave();
      take(userInfo);
    });
  }
}
