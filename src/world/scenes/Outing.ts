/** Shows an event of somebody on an outing at the place where he is, which covers the camp meanwhile. */
import { prefetchFiles } from "../../core/res/prefetchFiles";
import { SpineSkinComponent } from "../../ecs/components/game";
import { RenderSpine2DComponent } from "../../ecs/components/RenderSpine2DComponent";
import { type EcsGame, SCENE_FILES } from "../../ecs/EcsGame";
import { engine } from "../../engine/Engine";
import { RunHelper } from "../../rules/RunHelper";
import type { UnitComponent } from "../../rules/state/UnitComponent";
import { RoleSkinHelper } from "../skins/RoleSkinHelper";
import { islandNow, lookNow, outingBackdrop } from "./currentLook";
import { fadeStep } from "./fadeStep";
import { OutingStage, type Traveller } from "./OutingStage";
import { storyNow } from "./story";
import { weatherLayersNow } from "./Weather";

const FADE_MS = 300;
/** Time constant with which the ground follows the paper on which the event is told: after it two thirds are done. */
const GROUND_FOLLOW_MS = 110;
const DARK_TINT = 0x5a66c4;
/** In front of all nodes of the camp. */
const STAGE_DEPTH = 1;

export class Outing {
  private stage: OutingStage | null = null;
  /** Survivor and subject of the event that the stage shows; "" for none. */
  private shownEvent = "";
  private opacity = 0;
  /** y at which feet stand on the stage, and the y that it moves to. */
  private groundY = 0;
  private targetGroundY = 0;
  /** Pictures of places that have been requested. */
  private readonly prefetched = new Set<string>();

  constructor(private readonly game: EcsGame) {}

  Update() {
    this.prefetch();
    const story = storyNow();
    const traveller = story?.traveller ?? null;
    const wantedEvent = story && traveller ? `${traveller.id} ${story.subject}` : "";
    if (!wantedEvent && !this.stage) return;
    const isWanted = wantedEvent !== "" && wantedEvent === this.shownEvent;
    if (!isWanted || this.stage?.isReady) this.opacity = fadeStep(this.opacity, isWanted, FADE_MS);
    if (this.opacity === 0 && !isWanted) {
      this.leave();
      if (story && traveller) this.openStage(traveller, story);
      this.shownEvent = wantedEvent;
    }
    this.updateStage();
  }

  /** `y`: where the traveller's feet stand, above the paper that covers the lower part of the stage. */
  setGroundY(y: number) {
    this.targetGroundY = y;
  }

  private openStage(who: UnitComponent, { subject, isDark }: { subject: string; isDark: boolean }) {
    this.stage = new OutingStage(
      travellerOf(who),
      subject,
      outingBackdrop(who.OutsideDest),
      weatherLayersNow(),
    );
    this.stage.tintPlace(isDark ? DARK_TINT : lookNow().light);
    this.stage.depth = STAGE_DEPTH;
    this.game.gameRoot.addChild(this.stage);
    this.groundY = 0;
  }

  private updateStage() {
    const { stage, targetGroundY, opacity } = this;
    if (!stage) return;
    const followed = opacity > 0 ? 1 - Math.exp(-engine.clock.delta / GROUND_FOLLOW_MS) : 1;
    this.groundY += (targetGroundY - this.groundY) * followed;
    stage.y = -this.game.gameRoot.y; // the root is raised for the camp only
    stage.layOut(opacity, this.groundY);
    this.setCampVisible(opacity < 1);
  }
  private setCampVisible(isSeen: boolean) {
    for (const node of this.game.gameRoot.children) if (node !== this.stage) node.visible = isSeen;
  }

  /** Removes the stage and shows the camp again. */
  leave() {
    this.stage?.destroy({ children: true });
    this.stage = null;
    this.shownEvent = "";
    this.opacity = 0;
    this.setCampVisible(true);
  }

  /** Downloads the pictures of the places where people are, before anything happens to them there. */
  private prefetch() {
    for (const unit of RunHelper.GetUnits()) {
      const url = unit.isOutside === 1 && unit.OutsideDest ? outingBackdrop(unit.OutsideDest) : "";
      if (!url || this.prefetched.has(url)) continue;
      this.prefetched.add(url);
      prefetchFiles([url], { group: SCENE_FILES, isLowPriority: true });
    }
  }
}

/** How the survivor looks now; if he sits or greets in the camp, he stands on the outing. */
function travellerOf({ id }: UnitComponent): Traveller {
  const man = RunHelper.GetMan(id);
  const body = man?.GetComponent(RenderSpine2DComponent);
  const clip = body?.sp?.clipName ?? "";
  return {
    name: body?.spName ?? islandNow().people + id,
    clip: /^Idle_(?!Sit|Greet|Welcome)/.test(clip) ? clip : "Idle",
    skin: man?.GetComponent(SpineSkinComponent)?.Skins[0] ?? "default",
    hat: RoleSkinHelper.GetHat(id),
  };
}
