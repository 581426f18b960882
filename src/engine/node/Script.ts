/** Behaviour that is attached to a node, with callbacks for its start, every frame and its end. */
import type { Node } from "./Node";

export class Script {
  /** The node that the script is attached to; set before any callback. */
  owner!: Node;
  /** Calls the script every frame; null before `onAwake` and after `onDestroy`. */
  runner: ScriptRunner | null = null;
  started = false;
  /** Message of the last error in a frame callback, so that it isn't reported every frame. */
  lastError = "";

  /** Called once, when the node is first active on the stage: inside `addChild`, or inside `active = true`. */
  onAwake() {}
  /** Called once, before the first `onUpdate`. */
  onStart() {}
  /** Called every frame while the node is active on the stage; `ms` is the clock's delta. */
  onUpdate(_ms: number) {}
  /** Called every frame, after the `onUpdate` of all scripts. */
  onLateUpdate(_ms: number) {}
  /** Called when the node is destroyed. */
  onDestroy() {}
}

/** Calls the scripts of all nodes below the stage. */
export class ScriptRunner {
  private scripts: Script[] = [];
  constructor(private readonly guard: (run: () => void) => void) {}

  wake(script: Script) {
    if (script.runner) return;
    script.runner = this;
    this.scripts.push(script);
    this.guard(() => script.onAwake());
  }

  end(script: Script) {
    this.scripts = this.scripts.filter((one) => one !== script);
    script.runner = null;
    this.guard(() => script.onDestroy());
  }

  /** Updates all active scripts. A script that wakes up meanwhile has its first update in the next frame. */
  frame(ms: number) {
    const live = this.scripts.filter((script) => script.owner.runner === this);
    for (const script of live) {
      this.call(script, () => {
        if (!script.started) {
          script.started = true;
          script.onStart();
        }
        script.onUpdate(ms);
      });
    }
    for (const script of live) this.call(script, () => script.onLateUpdate(ms));
  }

  /** Calls a script, unless a script before it has destroyed or deactivated its node. */
  private call(script: Script, run: () => void) {
    if (!script.runner || script.owner.runner !== this) return;
    this.guard(() => {
      try {
        run();
      } catch (error) {
        const message = `${script.owner.name}: ${error instanceof Error ? error.message : error}`;
        if (message === script.lastError) return; // reported already
        script.lastError = message;
        throw new Error(message, { cause: error });
      }
    });
  }

  get size() {
    return this.scripts.length;
  }
}
