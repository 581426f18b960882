/** What the player has, and all that changes it. */
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { late } from "../../core/late";
import { GameLog } from "../../core/log/GameLog";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ServerConfig } from "../../core/net/ServerConfig";
import { NumConvert } from "../../core/numbers/NumConvert";
import { TimeMgr } from "../../core/time/TimeMgr";
import { List_own_key } from "../../core/toolbox/lists";
import type { AchieveRecord, GridItemRecord } from "../../core/vocabulary/records";
import { engine } from "../../engine/Engine";
import { comeBackFromFuture } from "./clockAhead";
import type { GuideStep } from "./GuideStep";
import { readRun, type SavedRun, writeRun } from "./RunSave";
import { SaveStore } from "./SaveStore";
import { ServerCopy } from "./ServerCopy";
import { finishSpoilsGuide } from "./spoilsGuide";

type Guarded = "diamond" | "coin" | "energy" | "unlockWareSlot";

export class UserDataMgr extends SaveStore {
  static readonly GameSavedStroageKey = "VRNX_GameSaved";
  static readonly GameSavedStroageKey_Bak = "VRNX_GameSaved_Bak";

  /** On the host; "" until it is known. */
  userId = "";
  private readonly serverCopy = new ServerCopy(this);

  /** Also starts what runs as long as the game; called again it only loads again. */
  Init() {
    const { clock } = engine;
    this.LoadLocalSave();
    const isOnlyClock = !MyGameConfig.SyncServerTimeSW || !ServerConfig.GetClock();
    if (isOnlyClock && comeBackFromFuture(this.userData, engine.device.now())) this.Save();
    TimeMgr.SetSystemTime(this.userData.saveStampMsTime);
    TimeMgr.SyncServerTime();
    clock.repeat(5000, this, this.Update);
    this.UserServerData();
    clock.repeat(1000, this.serverCopy, this.serverCopy.retry);
    clock.repeat(61_000, this, this.SlowSave);
    if (engine.storage.forgets)
      clock.once(3000, this, () => late.GameHelper.ShowTip("这个浏览器什么都不记，关掉页面，假期就从头来。"));
    // Who looks away may never come back to this page.
    engine.device.screen?.listen({ visible: (isSeen) => !isSeen && this.Update() });
  }

  override LoadUserData(text: string) {
    super.LoadUserData(text);
    engine.clock.guard(() => finishSpoilsGuide(this)); // whatever is wrong with it, the save is good
  }

  // ---------- what is worth money ----------

  get diamond() {
    return this.read("diamond");
  }
  set diamond(value) {
    if (isNumber(value)) this.write("diamond", value);
  }
  get coin() {
    return this.read("coin");
  }
  set coin(value) {
    if (isNumber(value)) this.write("coin", value);
  }
  get energy() {
    return this.read("energy");
  }
  set energy(value) {
    this.write("energy", value);
  }
  /** Open cells of the store in camp. */
  get unlockWareSlot() {
    return this.read("unlockWareSlot");
  }
  set unlockWareSlot(value) {
    this.write("unlockWareSlot", value);
  }

  private read(name: Guarded) {
    this.CheckSign();
    return NumConvert.Decode_Num(this.userData[name]);
  }
  private write(name: Guarded, value: number) {
    this.CheckSign();
    this.userData[name] = NumConvert.Encode_Num(value);
    this.UpdateSign();
    this.Save();
  }

  AddDiamond(count: number) {
    if (count) this.diamond += count;
  }
  AddCoin(count: number) {
    if (count) this.coin += count;
  }
  AddEnergy(count: number) {
    if (count) this.energy += count;
  }
  // As much as there is.
  ReduceDiamond(count: number) {
    if (count) this.diamond -= Math.min(count, this.diamond);
  }
  ReduceCoin(count: number) {
    if (count) this.coin -= Math.min(count, this.coin);
  }
  ReduceEnergy(count: number) {
    if (count) this.energy -= Math.min(count, this.energy);
  }
  SetCoin(value: number) {
    if (value !== this.coin) this.coin = value;
  }
  AddWareSlot(count: number) {
    this.unlockWareSlot += count;
    late.RunHelper.StatGlobal(`Unlock_WareSlot+${count}`);
  }

  // ---------- what was reached ----------

  UnlockHero(id: string) {
    const { unlockHeroList } = this.userData;
    if (unlockHeroList.includes(id)) return;
    unlockHeroList.push(id);
    this.Save();
    late.RunHelper.StatGlobal(`Unlock_Hero_${id}=1`);
  }
  /** Takes the place of what was known of that achievement. */
  UnlockAchieve(record: AchieveRecord) {
    const others = this.userData.unlockAchieveList.filter(({ achieveID }) => achieveID !== record.achieveID);
    this.userData.unlockAchieveList = [...others, record];
    this.Save();
    late.PublisherTracker.TrackAchievement(record.achieveID);
  }
  AddLotterTimes() {
    this.userData.lotteryTimes++;
    this.Save();
  }
  /** A draw for a video. */
  SetADLotteryTime() {
    this.userData.lastADLotteryTime = TimeMgr.SystemTime;
    this.Save();
  }
  AddSupplyPackTimes() {
    this.userData.supplyPackTimes++;
    this.Save();
  }
  SignIn() {
    this.userData.signInTimes++;
    this.userData.lastSignInTime = TimeMgr.SystemTime;
    this.Save();
  }
  AddOnlineTime(seconds: number) {
    this.userData.gameTime += seconds;
    this.Save();
  }

  SetSafeBox(items: GridItemRecord[]) {
    this.userData.safeBox = items;
    this.Save();
  }
  SetSpoils(items: GridItemRecord[]) {
    for (const item of items) item.state = 1;
    this.userData.spoils = items;
    this.Save();
  }

  /** With `big` it asks for the big talent that follows this one. */
  Talent_isUnlock(id: string, big = false) {
    const { unlock, unlockBig } = this.userData.talentData;
    if (!big) return List_own_key(unlock, id);
    const talent = ModuleCenter.DataModule.GetLocal().outsideTalent.GetNextBigTalent(id);
    return talent !== null && List_own_key(unlockBig, talent.ID);
  }
  Talent_isUnlock_New(id: string) {
    const { unlock, unlockBig } = this.userData.talentData;
    return List_own_key([...unlock, ...unlockBig], id);
  }

  /** A run was won. The first time in a chapter the next one opens. */
  MapData_Pass(mapId: string) {
    const { mapData } = this.userData;
    if (!List_own_key(mapData.WinLevelCount, mapData.nowMap)) {
      mapData.WinLevelCount.push(mapData.nowMap);
      mapData.MaxMap++;
      const next = ModuleCenter.DataModule.GetLocal().mapScenes.GetCoverScenes()[mapData.nowIndex + 1];
      if (next) {
        late.RunHelper.StatGlobal("NewMapScene=1");
        mapData.nowIndex++;
        mapData.nowMap = next.ID;
      }
      late.PublisherTracker.TrackProgress(mapId);
    }
    this.Save();
  }
  /** The farthest chapter. */
  MapData_GetNowMaxMapID() {
    const scenes = ModuleCenter.DataModule.GetLocal().mapScenes.GetDatas();
    return scenes[Math.min(this.userData.mapData.MaxMap, scenes.length - 1)].ID;
  }

  // ---------- guides ----------

  /** True for all of them as long as there is no save. */
  GetSaveKey(step: GuideStep) {
    return !this.userData || this.userData.saveKey[step] === "true";
  }
  AddSaveKey(step: GuideStep, value: string) {
    const { saveKey } = this.userData;
    if (saveKey[step] !== value) {
      saveKey[step] = value;
      late.PublisherTracker.NoviceGuide(step);
    }
    this.Save();
  }

  // ---------- a run that isn't over ----------

  SetGameSaved(key: string, run: object) {
    writeRun(this.device, key, run);
  }
  /** Each morning has one of two places; the later one counts. */
  GetGameSaved() {
    const places = [UserDataMgr.GameSavedStroageKey, UserDataMgr.GameSavedStroageKey_Bak];
    const saved = places.flatMap((key) => this._GetGameSaved(key) ?? []);
    const dayOf = ({ _day }: SavedRun) => NumConvert.Decode_Num(_day);
    return saved.sort((a, b) => dayOf(b) - dayOf(a))[0] ?? null;
  }
  /** With other events than today's it can't be gone on with. */
  GetOutdatedRun() {
    const { GameSavedStroageKey, GameSavedStroageKey_Bak } = UserDataMgr;
    return readRun(GameSavedStroageKey, true) ?? readRun(GameSavedStroageKey_Bak, true);
  }
  _GetGameSaved(key: string) {
    return readRun(key);
  }
  /** Its things are at home now. */
  EmptySavedSafeBox() {
    for (const key of [UserDataMgr.GameSavedStroageKey, UserDataMgr.GameSavedStroageKey_Bak]) {
      const run = this._GetGameSaved(key);
      if (run) this.SetGameSaved(key, { ...run, safeBox: [] });
    }
  }
  ClearGameSaved() {
    this.ForceSave(); // what the run has brought, before it is forgotten
    this.device.write(UserDataMgr.GameSavedStroageKey, "");
    this.device.write(UserDataMgr.GameSavedStroageKey_Bak, "");
    this.device.retry(); // there is room now for what was refused before
  }

  // ---------- the copy on the server ----------

  UserServerData() {
    this.serverCopy.step();
  }
  setUserData() {
    this.serverCopy.send();
  }
}

/** Whoever gives something else has a fault, and the player must not pay for it. */
function isNumber(value: number) {
  const isGood = Number.isFinite(value);
  if (!isGood) GameLog.Warn("不是数字，余额不变", value);
  return isGood;
}
