/** What the keyboard does in this frame: which keys went down or up, and where the axes stand. */
import { engine } from "../../engine/Engine";
import { GameLog } from "../log/GameLog";
import { ModuleBase } from "../modules/ModuleBase";
import { ModuleCenter } from "../modules/ModuleCenter";
import { InputAxis } from "./InputAxis";

const [UP, WENT, HELD] = [0, 1, 2];
const UNKNOWN = "没有这个输入轴：";

export class InputModule extends ModuleBase {
  override ModuleName = "输入模块";
  /** By code of the key: went down in this frame, held, or up again. */
  readonly keyDownList = new Map<string, number>();
  /** Went up in this frame, or not. */
  readonly keyUpList = new Map<string, number>();
  readonly axiss = new Map<string, InputAxis>();

  override Init() {
    ModuleCenter.InputModule = this;
    this.InitOver();
    const { keys, clock } = engine;
    keys.on("down", (key) => this.PressKey(key));
    keys.on("up", (key) => this.ReleaseKey(key));
    clock.everyFrame(this, this.update);
    clock.everyFrameLate(this, this.lateUpdate); // after everybody who may have asked
  }

  AddAxis(name: string, addKey: string, subKey: string) {
    this.axiss.set(name, InputAxis.Create(name, addKey, subKey));
  }
  GetAxisValue(name: string) {
    const axis = this.axiss.get(name);
    if (!axis) GameLog.Log(UNKNOWN + name);
    return axis?.GetValue() ?? 0;
  }
  SetValue(name: string, value: number) {
    const axis = this.axiss.get(name);
    if (axis) axis.SetValue(value);
    else GameLog.Warn(UNKNOWN + name);
  }

  IsKeyDown(key: string) {
    return this.keyDownList.get(key) === WENT;
  }
  IsKeyUp(key: string) {
    return this.keyUpList.get(key) === WENT;
  }

  PressKey(key: string) {
    if (this.keyDownList.get(key) !== HELD) this.keyDownList.set(key, WENT);
  }
  ReleaseKey(key: string) {
    this.keyUpList.set(key, WENT);
    if (this.keyDownList.has(key)) this.keyDownList.set(key, UP);
  }
  SimulateKeyPress(key: string) {
    this.PressKey(key);
    engine.clock.once(100, this, () => this.ReleaseKey(key));
  }

  private update() {
    for (const axis of this.axiss.values()) axis.OnUpdate(this);
  }
  private lateUpdate() {
    for (const key of this.keyUpList.keys()) this.keyUpList.set(key, UP);
    for (const [key, state] of this.keyDownList) if (state === WENT) this.keyDownList.set(key, HELD);
  }
}
