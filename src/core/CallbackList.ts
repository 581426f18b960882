/** Lists of callbacks, and event channels made of them. */
export type Callback<Values extends unknown[]> = (...values: Values) => void;

/** A callback, and the object that it is called on. */
export interface CallbackEntry<Values extends unknown[]> {
  target: object;
  fun: Callback<Values>;
}

export class CallbackList<Values extends unknown[] = []> {
  callList: CallbackEntry<Values>[] = [];

  AddCallBack(target: object | null | undefined, fun: Callback<Values> | null | undefined) {
    if (target && fun) this.callList.push({ target, fun });
  }

  RemoveCallBack(target: object, fun: Callback<Values>) {
    this.removeWhere((entry) => entry.target === target && entry.fun === fun);
  }

  RemoveTargetCallBack(target: object) {
    this.removeWhere((entry) => entry.target === target);
  }

  /**
   * Calls all callbacks in order. Callbacks that are added meanwhile are called, too. When one removes itself, the next
   * one is skipped in this call.
   */
  Call(...values: Values) {
    for (let i = 0; i < this.callList.length; i++) {
      const { target, fun } = this.callList[i];
      fun.apply(target, values);
    }
  }

  CleanAllCallBack() {
    this.callList = [];
  }

  /** Removes the entries in place, so that a running `Call` is affected. */
  private removeWhere(shouldRemove: (entry: CallbackEntry<Values>) => boolean) {
    for (let i = this.callList.length - 1; i >= 0; i--)
      if (shouldRemove(this.callList[i])) this.callList.splice(i, 1);
  }
}

/** An event channel: calls all registered callbacks when it is triggered. */
export class EventChannel<Values extends unknown[] = []> {
  readonly call = new CallbackList<Values>();

  Register(target: object, fun: Callback<Values>) {
    this.call.AddCallBack(target, fun);
  }
  Trigger(...values: Values) {
    this.call.Call(...values);
  }
  RemoveCallBack(target: object, fun: Callback<Values>) {
    this.call.RemoveCallBack(target, fun);
  }
  RemoveTargetCallBack(target: object) {
    this.call.RemoveTargetCallBack(target);
  }
  CleanAllCallBack() {
    this.call.CleanAllCallBack();
  }
}
