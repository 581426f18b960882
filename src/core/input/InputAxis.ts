/** An input axis: a value between -1 and 1 that two keys move gradually. */
import { MathTools } from "../maths/MathTools";
import { TimeMgr } from "../time/TimeMgr";

/** Tells which keys went down or up in the current frame. */
interface Keys {
  IsKeyDown(key: string): boolean;
  IsKeyUp(key: string): boolean;
}

export class InputAxis {
  axisName = "";
  /** Key that moves the value towards 1. */
  addKey = "";
  /** Key that moves the value towards -1. */
  subKey = "";
  /** Change of the value per second. */
  changedSpeed = 10;
  nowValue = 0;
  /** Direction in which the value moves: -1, 0 or 1. */
  lastDownDir = 0;
  addIsDown = false;
  subIsDown = false;
  /** False after `SetValue`, until one of the keys goes down or up. */
  isUseKey = true;

  static Create(name: string, addKey: string, subKey: string) {
    return Object.assign(new InputAxis(), { axisName: name, addKey, subKey });
  }

  GetValue() {
    return this.nowValue;
  }
  SetValue(value: number) {
    this.nowValue = value;
    this.isUseKey = false;
  }

  OnUpdate(keys: Keys) {
    const [addDown, subDown] = [keys.IsKeyDown(this.addKey), keys.IsKeyDown(this.subKey)];
    const [addUp, subUp] = [keys.IsKeyUp(this.addKey), keys.IsKeyUp(this.subKey)];
    if (addDown || subDown || addUp || subUp) this.isUseKey = true;
    if (addDown) this.lastDownDir = 1;
    if (subDown) this.lastDownDir = -1;
    this.addIsDown = (this.addIsDown || addDown) && !addUp;
    this.subIsDown = (this.subIsDown || subDown) && !subUp;
    if (!this.isUseKey) return;

    // While both keys are held, the one that was pressed last counts.
    if (!this.addIsDown || !this.subIsDown)
      this.lastDownDir = Number(this.addIsDown) - Number(this.subIsDown);
    const step = TimeMgr.TimeDeltaNoScale * this.changedSpeed;
    this.nowValue = MathTools.MoveTowards(this.nowValue, this.lastDownDir, step);
  }
}
