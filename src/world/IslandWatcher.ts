/** Shows what a run tells: on the island, in the light and the music, and to the screens that listen. */
import { MyGameConfig } from "../core/config/MyGameConfig";
import { late } from "../core/late";
import { GameLog } from "../core/log/GameLog";
import { ModuleCenter } from "../core/modules/ModuleCenter";
import { ResPath } from "../core/res/ResPath";
import { TimeMgr } from "../core/time/TimeMgr";
import { ChooseType } from "../core/vocabulary/events";
import { GameUIEvents } from "../core/vocabulary/GameUIEvents";
import { SceneItemComponent, SpineSkinComponent } from "../ecs/components/game";
import { TransformComponent } from "../ecs/components/general";
import { RenderSpine2DComponent } from "../ecs/components/RenderSpine2DComponent";
import type { Entity } from "../ecs/Entity";
import { GameCore } from "../ecs/GameCore";
import { PrefabName } from "../ecs/prefabs/PrefabName";
import { PrefabResHelper } from "../ecs/prefabs/PrefabResHelper";
import { engine } from "../engine/Engine";
import { Vector3 } from "../engine/space/Vector";
import { finishedRuns } from "../rules/career";
import { tables } from "../rules/data";
import { RunHelper } from "../rules/RunHelper";
import type { RunWatcher } from "../rules/run/RunWatcher";
import type { MainDataComponent } from "../rules/state/MainDataComponent";
import type { EventRecord } from "../rules/state/records";
import { UnitComponent } from "../rules/state/UnitComponent";
import { Call } from "../rules/words";
import { FightScene } from "./scenes/FightScene";
import { islandOf } from "./scenes/islands";

/** How much faster everything goes in a trial. */
const TRIAL_SPEED = 10;
/** Every so many days an ad may be shown. */
const FIFTH = 5;

const tell = (name: string, value = 0) => GameUIEvents.GameUIEvents.Trigger(name, value);

/** It is also the one that mini-games give back. */
export function dayMusic() {
  ModuleCenter.AudioModule.PlayMusic(ResPath.GetBGM(islandOf(RunHelper.chapterID).music));
}

export class IslandWatcher implements RunWatcher {
  /** On which all come over. */
  private sea: Entity | null = null;

  arrives() {
    PrefabResHelper.CreatPrefabEntity(PrefabName.CameraRoot);
    PrefabResHelper.CreatPrefabEntityUsePos(islandOf(RunHelper.chapterID).map, new Vector3());
    tell(GameUIEvents.GameUIEvents_ShowDarkNow);
    if (MyGameConfig.speedMode) TimeMgr.TimeScale = engine.clock.scale = TRIAL_SPEED;
  }

  setsOut() {
    tell(GameUIEvents.GameUIEvents_ShowDarkNow);
    this.sea = PrefabResHelper.CreatPrefabEntityUsePos(islandOf(RunHelper.chapterID).crossing, new Vector3());
    late.GetUI("DayStatusHud").SetChooseMode();
    ModuleCenter.UIModule.ShowUI("GameStartUI");
    late.GetUI("GameStartUI").Init(finishedRuns() + 1);
  }
  isOnTheWay() {
    dayMusic();
    tell(GameUIEvents.GameUIEvents_HideDark);
  }
  lands() {
    this.sea?.Destory();
    this.sea = null;
    late.GetUI("DayStatusHud").SetStartMode();
  }

  begins(day: number) {
    GameUIEvents.ResetDiary.Trigger();
    this.changes();
    tell(GameUIEvents.GameUIEvents_SetStartMode);
    if (day % FIFTH === 0) this.showAd();
  }
  private showAd() {
    const percent = tables().platform.PlatformData?.ADProb_InGame_DayStart ?? 0;
    if (Math.random() >= percent / 100) return;
    GameLog.Log("每五天一次的插屏广告");
    ModuleCenter.PlatformModule.ShowInterstitialAd();
  }
  wakes(day: number) {
    tell(GameUIEvents.GameUIEvents_ShowDarkNow, day);
    dayMusic();
  }

  joins(unit: UnitComponent, place: number) {
    const seat = RunHelper.GetPointByName(`SitPoint${place + 1}`)?.GetComponent(TransformComponent);
    const facing = new Vector3(place < 2 ? -1 : 1, 1, 1);
    const { people } = islandOf(RunHelper.chapterID);
    const man = PrefabResHelper.CreatPrefabEntity(`Unit_${unit.id}`, (component) => {
      if (component instanceof TransformComponent) {
        if (seat) component.pos.copy(seat.pos);
        component.scale.copy(facing);
      } else if (component instanceof RenderSpine2DComponent) component.spName = people + unit.id;
    });
    const authored = man.GetComponent(UnitComponent);
    if (authored) unit.startOffset.copy(authored.startOffset);
    man.RemoveComponent(UnitComponent); // his own is that of the run
    man.AddComponentAdv(UnitComponent, unit);
    const at = man.GetComponent(TransformComponent)?.pos;
    if (at) Vector3.add(at, unit.startOffset, at);
  }

  dawns(day: number) {
    tell(GameUIEvents.GameUIEvents_HideDark, day);
  }
  opens() {
    tell(GameUIEvents.GameUIEvents_SetDeal);
  }
  darkens(next: number, isQuiet: boolean) {
    tell(isQuiet ? GameUIEvents.GameUIEvents_FreshdayTxt : GameUIEvents.GameUIEvents_ShowDark, next);
  }
  ends() {
    tell(GameUIEvents.GameUIEvents_ShowDark);
    ModuleCenter.AudioModule.FadeMusic(1, 0.5);
  }
  isCounted({ chapterID, day, endEventID, teamIds }: MainDataComponent, isPassed: boolean) {
    const people = [0, 1, 2, 3].map((i) => teamIds[i] ?? "");
    late.PublisherTracker.TrackBattleMap(
      finishedRuns(),
      chapterID,
      isPassed ? 2 : 1,
      day,
      endEventID,
      people,
    );
  }

  turnsTo(event: EventRecord) {
    const ground = late.GetUI("BgUI");
    if (ground.isShown) ground.Init(event);
  }
  asks(event: EventRecord) {
    GameUIEvents.IngameEventsDeal.Trigger(event);
  }
  answers(event: EventRecord) {
    this.feelingsAbout(event)?.remember();
  }
  settles(event: EventRecord) {
    this.feelingsAbout(event)?.show(event.indoorChar1Id, event.chooseType === ChooseType.UseItem);
  }
  /** Only of what the player has decided. */
  private feelingsAbout({ chooseType }: EventRecord) {
    const { nowGame } = GameCore.EcsGameMgr;
    const isDecided = chooseType === ChooseType.Single || chooseType === ChooseType.UseItem;
    return isDecided && nowGame instanceof FightScene ? nowGame.feelings : null;
  }
  /** Every thing of the scene is asked anew whether it is there, in the next step. */
  changes() {
    for (const thing of GameCore.NowGameWorld.GetEntitys([SceneItemComponent.id]))
      thing.GetComponent(SceneItemComponent).fresh = true;
  }
  looks({ id, isOutside }: UnitComponent, { clip, skin }: { clip: string; skin: string }) {
    const man = RunHelper.GetMan(id);
    const wears = man?.GetComponent(SpineSkinComponent);
    if (wears) Object.assign(wears, { Skins: [skin], flash: true });
    const skeleton = man?.GetComponent(RenderSpine2DComponent);
    if (!skeleton) return;
    skeleton.Play(clip, true);
    skeleton.render = !isOutside;
  }
  plays(sound: string, delay: number) {
    ModuleCenter.AudioModule.PlayOnceLimited(ResPath.GetSound(sound), 1, delay);
  }
  turnsPage() {
    const diary = late.GetUI("DiaryUI");
    const book = diary.isShown ? diary.GetBook("Diary") : null;
    if (book) book.nowPage++;
  }
  opensArea(id: string, name: string) {
    late.GameHelper.GetAwardShow([{ id, type: Call.Map, count: 1 }], true);
    late.PublisherTracker.TrackEntryUnlock(id, name);
  }
  meets(event: string, who: string, day: number) {
    late.PublisherTracker.TrackAdventure(finishedRuns(), day, event, who);
  }
}
