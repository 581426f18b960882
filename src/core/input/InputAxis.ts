/** A number between -1 and 1 that two keys pull, softly. */
import { MathTools } from "../maths/MathTools";
import { TimeMgr } from "../time/TimeMgr";

/** Both tell of this frame alone. */
interface Keys {
  IsKeyDown(key: string): boolean;
  IsKeyUp(key: string): boolean;
}

export class InputAxis {
  axisName = "";
  /** Pulls towards 1. */
  addKey = "";
  /** Pulls towards -1. */
  subKey = "";
  /** By second. */
  changedSpeed = 10;
  nowValue = 0;
  lastDownDir = 0;
  addIsDown = false;
  subIsDown = false;
  /** Off while a value that was set holds: until the next touch of one of the keys. */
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

    // While both are held, the one that was pressed last pulls.
    if (!this.addIsDown || !this.subIsDown)
      this.lastDownDir = Number(this.addIsDown) - Number(this.subIsDown);
    const step = TimeMgr.TimeDeltaNoScale * this.changedSpeed;
    this.nowValue = MathTools.MoveTowards(this.nowValue, this.lastDownDir, step);
  }
}
