/**
 * What the people of the camp do between events: they walk off when they go out, cheer when somebody is back, and sleep
 * at night.
 */
import { TimeMgr } from "../../core/time/TimeMgr";
import { ChooseType } from "../../core/vocabulary/events";
import { ShadowComponent, SpineSkinComponent } from "../../ecs/components/game";
import { TransformComponent } from "../../ecs/components/general";
import { RenderSpine2DComponent } from "../../ecs/components/RenderSpine2DComponent";
import type { EcsWorld } from "../../ecs/EcsWorld";
import type { Entity } from "../../ecs/Entity";
import type { Skeleton } from "../../engine/skeleton/Skeleton";
import { tables } from "../../rules/data";
import { RunHelper } from "../../rules/RunHelper";
import { UnitComponent } from "../../rules/state/UnitComponent";
import { RunKey } from "../../rules/words";

/** Clips of people who are well and do nothing; all others have a clip for their state, which isn't interrupted. */
const idleClips = ["Idle", "Idle_Sit"];
/** In units of the world per second. */
const WALK_SPEED = 3.2;
/** Distance from the middle at which somebody has left the screen, in units of the world. */
const OUT_OF_SIGHT_X = 9;
/** Kinds of events whose screen covers the camp. */
const coveringEvents: string[] = [ChooseType.Diary, ChooseType.Ware, ChooseType.OutSide];

export class IdleBehaviour {
  /** Whether each survivor, by id, was out in the last frame. */
  private readonly wasOutside = new Map<string, boolean>();
  private leaving: Entity[] = [];
  private walking: Entity[] = [];
  private isSomebodyBack = false;
  /** True from nightfall until the player has closed the diary of the new day. */
  private isNight = false;
  /** Sleeping people, with the clip that they play by day. */
  private readonly sleepers = new Map<Skeleton, string>();
  private isDiaryOpen = false;

  constructor(private readonly world: EcsWorld) {}

  Update() {
    if (!RunHelper.GetMainCom()?.day) return this.reset();
    this.findChanges();
    this.moveWalkers();
    const nowAsked =
      tables().event.GetEventCard(RunHelper.GetNowEvent()?.id ?? "")?.eventData.ChooseType ?? "";
    this.updateSleep(nowAsked === ChooseType.Diary);
    if (coveringEvents.includes(nowAsked)) return;
    for (const man of this.leaving) this.walking.push(this.createWalker(man));
    this.leaving = [];
    if (this.isSomebodyBack) this.cheer();
    this.isSomebodyBack = false;
  }

  /** Called between runs, since the next one has other people. */
  private reset() {
    this.leaving = this.walking = [];
    this.isSomebodyBack = this.isNight = this.isDiaryOpen = false;
    this.wasOutside.clear();
    this.sleepers.clear();
  }

  /** Finds out who has left and who is back. The survivor whose bag is still being packed may yet stay, and counts as in. */
  private findChanges() {
    const packingId = RunHelper.GetMainCom()?.goOutMan;
    for (const man of RunHelper.GetMans()) {
      const { id, isOutside } = man.GetComponent(UnitComponent);
      const [before, now] = [this.wasOutside.get(id), isOutside === 1 && id !== packingId];
      this.wasOutside.set(id, now);
      if (before === false && now) this.leaving.push(man);
      if (before === true && !now) this.isSomebodyBack = true;
    }
  }

  /** Creates a copy of somebody who has left, which walks off: the survivor's own entity is hidden already. */
  private createWalker(man: Entity) {
    const walker = this.world.CreatEntity();
    const place = new TransformComponent();
    const from = man.GetComponent(TransformComponent);
    if (from) place.pos.copy(from.pos);
    place.scale.x = place.pos.x > 0 ? -1 : 1; // towards the nearer side of the screen
    walker.AddComponentAdv(TransformComponent, place);
    const look = man.GetComponent(RenderSpine2DComponent)?.Copy() ?? new RenderSpine2DComponent();
    walker.AddComponentAdv(
      RenderSpine2DComponent,
      Object.assign(look, { defaultClip: "Walk", render: true }),
    );
    walker.AddComponent(SpineSkinComponent);
    walker.AddComponent(ShadowComponent);
    return walker;
  }

  private moveWalkers() {
    for (const walker of this.walking) {
      const pos = walker.GetComponent(TransformComponent)?.pos;
      if (!pos) continue;
      pos.x += Math.sign(pos.x || 1) * WALK_SPEED * TimeMgr.TimeDelta;
      if (Math.abs(pos.x) > OUT_OF_SIGHT_X) walker.Destory();
    }
    this.walking = this.walking.filter((walker) => !walker.IsDestoryed());
  }

  private cheer() {
    for (const sp of idleSkeletons(RunHelper.GetAliveInDoorMans())) {
      const clipBefore = sp.clipName;
      sp.play("Cheer", false, () => sp.play(clipBefore));
    }
  }

  private updateSleep(isDiaryOpen: boolean) {
    if (RunHelper.GetSpValue(RunKey.Hour) === "Night") this.isNight = true;
    else if (this.isDiaryOpen && !isDiaryOpen) this.isNight = false;
    this.isDiaryOpen = isDiaryOpen;
    const men = RunHelper.GetAliveInDoorMans();
    if (this.isNight) for (const sp of idleSkeletons(men)) this.lieDown(sp);
    else for (const [sp, dayClip] of this.sleepers) if (sp.clipName === "Sleep") sp.play(dayClip);
    if (!this.isNight) this.sleepers.clear();
  }
  private lieDown(sp: Skeleton) {
    this.sleepers.set(sp, sp.clipName);
    sp.play("Sleep");
  }
}

const idleSkeletons = (men: Entity[]) =>
  men
    .map((man) => man.GetComponent(RenderSpine2DComponent)?.sp ?? null)
    .filter((sp) => sp !== null)
    .filter(({ clipName }) => idleClips.includes(clipName));
