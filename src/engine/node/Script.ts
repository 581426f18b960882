/** Behaviour on a node: the node calls it when it comes alive, every frame while it is active, and at its end. */
import type { Node } from "./Node";

export class Script {
  /** The node it sits on; set before any of its callbacks. */
  owner!: Node;
  /** Who calls it: null before it is awake and after its end. */
  runner: ScriptRunner | null = null;
  started = false;
  /** The last error of its frames. */
  trouble = "";

  /** Once, inside addChild or active = true, when the node is first active on the stage. */
  onAwake() {}
  /** Once, before the first onUpdate. */
  onStart() {}
  /** Every frame while the node is active on the stage; `ms` is the clock's delta. */
  onUpdate(_ms: number) {}
  /** Every frame, after the onUpdate of all scripts. */
  onLateUpdate(_ms: number) {}
  /** When the node is destroyed. */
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

  /** Scripts that wake up on the way have their first update in the next frame. */
  frame(ms: number) {
    const live = this.scripts.filter((script) => script.owner.runner === this);
    for (const script of live) {
      this.step(script, () => {
        if (!script.started) {
          script.started = true;
          script.onStart();
        }
        script.onUpdate(ms);
      });
    }
    for (const script of live) this.step(script, () => script.onLateUpdate(ms));
  }

  /** Its node may have been destroyed, or put to sleep, by one that ran before it. */
  private step(script: Script, run: () => void) {
    if (!script.runner || script.owner.runner !== this) return;
    this.guard(() => {
      try {
        run();
      } catch (error) {
        const trouble = `${script.owner.name}: ${error instanceof Error ? error.message : error}`;
        if (trouble === script.trouble) return; // it was told; every frame would say it again
        script.trouble = trouble;
        throw new Error(trouble, { cause: error });
      }
    });
  }

  get size() {
    return this.scripts.length;
  }
}
