/** Shows the events of a run: on the island, in its light and music, and on the screens. */
import { MyGameConfig } from "../core/config/MyGameConfig";
import { lateImports } from "../core/lateImports";
import { GameLog } from "../core/log/GameLog";
import { ModuleCenter } from "../core/modules/ModuleCenter";
import { ResPath } from "../core/res/ResPath";
import { TimeMgr } from "../core/time/TimeMgr";
import { ChooseType } from "../core/vocabulary/events";
import { type DayEvent, GameUIEvents } from "../core/vocabulary/GameUIEvents";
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

/** Time scale of the game in `speedMode`. */
const SPEED_MODE_SCALE = 10;
/** An interstitial ad may be shown every fifth day. */
const DAYS_BETWEEN_ADS = 5;

const triggerUIEvent = (name: DayEvent, day = 0) => GameUIEvents.GameUIEvents.Trigger(name, day);

/** Plays the music of the run's island, at the start of a day and when a mini-game with its own music ends. */
export function playDayMusic() {
  ModuleCenter.AudioModule.PlayMusic(ResPath.GetBGM(islandOf(RunHelper.chapterID).music));
}

export class IslandWatcher implements RunWatcher {
  /** Scenery of the crossing, until the raft lands. */
  private crossing: Entity | null = null;

  onIslandCreated() {
    PrefabResHelper.CreatPrefabEntity(PrefabName.CameraRoot);
    PrefabResHelper.CreatPrefabEntityUsePos(islandOf(RunHelper.chapterID).map, new Vector3());
    triggerUIEvent(GameUIEvents.GameUIEvents_ShowDarkNow);
    if (MyGameConfig.speedMode) TimeMgr.TimeScale = engine.clock.scale = SPEED_MODE_SCALE;
  }

  onTeamChoiceStart() {
    triggerUIEvent(GameUIEvents.GameUIEvents_ShowDarkNow);
    this.crossing = PrefabResHelper.CreatPrefabEntityUsePos(
      islandOf(RunHelper.chapterID).crossing,
      new Vector3(),
    );
    lateImports.GetUI("DayStatusHud").SetChooseMode();
    ModuleCenter.UIModule.ShowUI("GameStartUI");
    lateImports.GetUI("GameStartUI").Init(finishedRuns() + 1);
  }
  onFirstMemberChosen() {
    playDayMusic();
    triggerUIEvent(GameUIEvents.GameUIEvents_HideDark);
  }
  onTeamComplete() {
    this.crossing?.Destory();
    this.crossing = null;
    lateImports.GetUI("DayStatusHud").SetStartMode();
  }

  onDayStart(day: number) {
    GameUIEvents.ResetDiary.Trigger();
    this.onSceneChange();
    triggerUIEvent(GameUIEvents.GameUIEvents_SetStartMode);
    if (day % DAYS_BETWEEN_ADS === 0) this.showAd();
  }
  private showAd() {
    const percent = tables().platform.PlatformData?.ADProb_InGame_DayStart ?? 0;
    if (Math.random() >= percent / 100) return;
    GameLog.Log("每五天一次的插屏广告");
    ModuleCenter.PlatformModule.ShowInterstitialAd();
  }
  onFirstDayShown(day: number) {
    triggerUIEvent(GameUIEvents.GameUIEvents_ShowDarkNow, day);
    playDayMusic();
  }

  onSurvivorAdded(unit: UnitComponent, place: number) {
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
    man.RemoveComponent(UnitComponent); // the prefab's; the survivor keeps the component of the run
    man.AddComponentAdv(UnitComponent, unit);
    const at = man.GetComponent(TransformComponent)?.pos;
    if (at) Vector3.add(at, unit.startOffset, at);
  }

  onEventsReady(day: number) {
    triggerUIEvent(GameUIEvents.GameUIEvents_HideDark, day);
  }
  onEventsOpened() {
    triggerUIEvent(GameUIEvents.GameUIEvents_SetDeal);
  }
  onDayEnd(next: number, isQuiet: boolean) {
    triggerUIEvent(
      isQuiet ? GameUIEvents.GameUIEvents_FreshdayTxt : GameUIEvents.GameUIEvents_ShowDark,
      next,
    );
  }
  onDayShift(day: number) {
    triggerUIEvent(GameUIEvents.GameUIEvents_FreshdayTxt, day);
  }
  onRunEnd() {
    triggerUIEvent(GameUIEvents.GameUIEvents_ShowDark);
    ModuleCenter.AudioModule.FadeMusic(1, 0.5);
  }
  onResultCounted({ chapterID, day, endEventID, teamIds }: MainDataComponent, isPassed: boolean) {
    const people = [0, 1, 2, 3].map((i) => teamIds[i] ?? "");
    lateImports.PublisherTracker.TrackBattleMap(
      finishedRuns(),
      chapterID,
      isPassed ? 2 : 1,
      day,
      endEventID,
      people,
    );
  }

  onEventTurn(event: EventRecord) {
    const background = lateImports.GetUI("BgUI");
    if (background.isShown) background.Init(event);
  }
  onQuestion(event: EventRecord) {
    GameUIEvents.IngameEventsDeal.Trigger(event);
  }
  onAnswer(event: EventRecord) {
    this.reactionsTo(event)?.remember();
  }
  onAnswerApplied(event: EventRecord) {
    this.reactionsTo(event)?.show(event.indoorChar1Id, event.chooseType === ChooseType.UseItem);
  }
  /** The reactions of the scene, or null for an event in which the player decides nothing. */
  private reactionsTo({ chooseType }: EventRecord) {
    const { nowGame } = GameCore.EcsGameMgr;
    const isDecided = chooseType === ChooseType.Single || chooseType === ChooseType.UseItem;
    return isDecided && nowGame instanceof FightScene ? nowGame.reactions : null;
  }
  /** The conditions of all scene items are evaluated again in the next fixed step. */
  onSceneChange() {
    for (const thing of GameCore.NowGameWorld.GetEntitys([SceneItemComponent.id]))
      thing.GetComponent(SceneItemComponent).fresh = true;
  }
  onLookChange({ id, isOutside }: UnitComponent, { clip, skin }: { clip: string; skin: string }) {
    const man = RunHelper.GetMan(id);
    const skins = man?.GetComponent(SpineSkinComponent);
    if (skins) Object.assign(skins, { Skins: [skin], flash: true });
    const skeleton = man?.GetComponent(RenderSpine2DComponent);
    if (!skeleton) return;
    skeleton.Play(clip, true);
    skeleton.render = !isOutside;
  }
  onSound(sound: string, delay: number) {
    ModuleCenter.AudioModule.PlayOnceLimited(ResPath.GetSound(sound), 1, delay);
  }
  onPageTurn() {
    const diary = lateImports.GetUI("DiaryUI");
    const book = diary.isShown ? diary.GetBook("Diary") : null;
    if (book) book.nowPage++;
  }
  onAreaOpened(id: string, name: string) {
    lateImports.GameHelper.GetAwardShow([{ id, type: Call.Map, count: 1 }], true);
    lateImports.PublisherTracker.TrackEntryUnlock(id, name);
  }
  onOutingEvent(event: string, who: string, day: number) {
    lateImports.PublisherTracker.TrackAdventure(finishedRuns(), day, event, who);
  }
}
