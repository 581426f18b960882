/** Keyboard state of the current frame: keys that went down or up, and the values of the input axes. */
import { engine } from "../../engine/Engine";
import { GameLog } from "../log/GameLog";
import { ModuleBase } from "../modules/ModuleBase";
import { ModuleCenter } from "../modules/ModuleCenter";
import { InputAxis } from "./InputAxis";

/** States of a key in `keyDownList` and `keyUpList`. */
const [INACTIVE, THIS_FRAME, HELD] = [0, 1, 2];
const UNKNOWN_AXIS = "没有这个输入轴：";

export class InputModule extends ModuleBase {
  override ModuleName = "输入模块";
  /**
   * By key code: THIS_FRAME when the key went down in this frame, HELD while it stays down, INACTIVE after it went up.
   */
  readonly keyDownList = new Map<string, number>();
  /** By key code: THIS_FRAME when the key went up in this frame, otherwise INACTIVE. */
  readonly keyUpList = new Map<string, number>();
  readonly axiss = new Map<string, InputAxis>();

  override Init() {
    ModuleCenter.InputModule = this;
    this.InitOver();
    const { keys, clock } = engine;
    keys.on("down", (key) => this.PressKey(key));
    keys.on("up", (key) => this.ReleaseKey(key));
    clock.everyFrame(this, this.update);
    clock.everyFrameLate(this, this.lateUpdate); // after all other callbacks of this frame, which may query the keys
  }

  AddAxis(name: string, addKey: string, subKey: string) {
    this.axiss.set(name, InputAxis.Create(name, addKey, subKey));
  }
  GetAxisValue(name: string) {
    const axis = this.axiss.get(name);
    if (!axis) GameLog.Log(UNKNOWN_AXIS + name);
    return axis?.GetValue() ?? 0;
  }
  SetValue(name: string, value: number) {
    const axis = this.axiss.get(name);
    if (axis) axis.SetValue(value);
    else GameLog.Warn(UNKNOWN_AXIS + name);
  }

  IsKeyDown(key: string) {
    return this.keyDownList.get(key) === THIS_FRAME;
  }
  IsKeyUp(key: string) {
    return this.keyUpList.get(key) === THIS_FRAME;
  }

  PressKey(key: string) {
    if (this.keyDownList.get(key) !== HELD) this.keyDownList.set(key, THIS_FRAME);
  }
  ReleaseKey(key: string) {
    this.keyUpList.set(key, THIS_FRAME);
    if (this.keyDownList.has(key)) this.keyDownList.set(key, INACTIVE);
  }
  SimulateKeyPress(key: string) {
    this.PressKey(key);
    engine.clock.once(100, this, () => this.ReleaseKey(key));
  }

  private update() {
    for (const axis of this.axiss.values()) axis.OnUpdate(this);
  }
  private lateUpdate() {
    for (const key of this.keyUpList.keys()) this.keyUpList.set(key, INACTIVE);
    for (const [key, state] of this.keyDownList) if (state === THIS_FRAME) this.keyDownList.set(key, HELD);
  }
}
