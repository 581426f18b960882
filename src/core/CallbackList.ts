/** Functions with the objects that they belong to, called one after another. */
export type Callback = (...values: never[]) => void;

export interface CallbackEntry {
  target: object;
  fun: Callback;
}

export class CallbackList {
  callList: CallbackEntry[] = [];

  AddCallBack(target: object | null | undefined, fun: Callback | null | undefined) {
    if (target && fun) this.callList.push({ target, fun });
  }

  RemoveCallBack(target: object, fun: Callback) {
    this.take((entry) => entry.target === target && entry.fun === fun);
  }

  RemoveTargetCallBack(target: object) {
    this.take((entry) => entry.target === target);
  }

  /** Walks the living list: who is added meanwhile is called too, and who follows a removed one is left out this time. */
  Call(...values: unknown[]) {
    for (let i = 0; i < this.callList.length; i++) {
      const { target, fun } = this.callList[i];
      fun.apply(target, values as never[]);
    }
  }

  CleanAllCallBack() {
    this.callList = [];
  }

  /** In place, so that a walk under way notices. */
  private take(leaves: (entry: CallbackEntry) => boolean) {
    for (let i = this.callList.length - 1; i >= 0; i--)
      if (leaves(this.callList[i])) this.callList.splice(i, 1);
  }
}

/** A named place where news is told to whoever registered. */
export class EventChannel {
  readonly call = new CallbackList();

  Register(target: object, fun: Callback) {
    this.call.AddCallBack(target, fun);
  }
  Trigger(...values: unknown[]) {
    this.call.Call(...values);
  }
  RemoveCallBack(target: object, fun: Callback) {
    this.call.RemoveCallBack(target, fun);
  }
  RemoveTargetCallBack(target: object) {
    this.call.RemoveTargetCallBack(target);
  }
  CleanAllCallBack() {
    this.call.CleanAllCallBack();
  }
}
