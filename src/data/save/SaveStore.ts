/** Holds the player's save, reads it from the device and writes it there. What stands in it, UserDataMgr knows. */
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { settings } from "../../core/config/settings";
import { CryptoUtil } from "../../core/crypto/CryptoUtil";
import { late } from "../../core/late";
import { GameLog } from "../../core/log/GameLog";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { NumConvert } from "../../core/numbers/NumConvert";
import { TimeMgr } from "../../core/time/TimeMgr";
import { engine } from "../../engine/Engine";
import { DeviceStore } from "./DeviceStore";
import { GenSign, NewUserData, userDataVersion, userTemplate } from "./newUserData";
import { complete, parseSaved } from "./savedJson";
import type { UserData } from "./UserData";
import { UserDataAdapter } from "./UserDataAdapter";

export class SaveStore {
  static readonly userDataVersion = userDataVersion;
  static readonly localStorageName = "VRNX_UserData";
  static readonly slowStorageName = "VRNX_SlowUserData";
  /** What the last start found. */
  static readonly backupStorageName = "VRNX_UserData_Bak";
  /** Another one after each write, whoever has written. */
  static readonly stampStorageName = "VRNX_UserStamp";

  static readonly NewUserData = NewUserData;
  static readonly GenSign = GenSign;

  /** There was no save when the game started. */
  isNewUser = false;
  protected userData!: UserData;
  protected readonly device = new DeviceStore();
  private isDirty = false;
  /** Begins all stamps of this window; and the stamp of the save that it goes on from. */
  private readonly window = `${Math.random()}`;
  private stamp = "";

  /** The save itself: change it, then call `Save`. There is none before the start has loaded it. */
  GetData() {
    return this.userData;
  }

  /** Written within five seconds, or at once. */
  Save(force = false) {
    this.isDirty = true;
    if (force) this.ForceSave();
  }

  ForceSave() {
    if (!this.isDirty || !this.CheckSign() || this.takeNewer()) return;
    GameLog.Log("保存用户存档");
    this.isDirty = false;
    // The copy goes first: wherever the power fails, one of the two is whole, and at most one save behind.
    this.SaveStorage(SaveStore.slowStorageName, SaveStore.localStorageName);
  }
  SlowSave() {
    if (this.CheckSign() && !this.takeNewer()) this.SaveStorage(SaveStore.slowStorageName);
  }

  /** The game is open in another window, too, and has saved there: what was won there counts, and goes on here. */
  private takeNewer() {
    const { stampStorageName, localStorageName } = SaveStore;
    const stamp = engine.storage.get(stampStorageName);
    if (stamp === "" || stamp === this.stamp || stamp.startsWith(this.window)) return false;
    this.stamp = stamp;
    if (!this.tryLoad(engine.storage.get(localStorageName), "读取另一个窗口的存档失败")) return false;
    this.isDirty = false;
    late.GameHelper.ShowTip("另一个窗口里的假期更新，这边接着它过。");
    return true;
  }
  /** Every five seconds. */
  Update() {
    this.device.retry();
    this.ForceSave();
  }

  SaveStorage(...keys: string[]) {
    this.userData.saveStampMsTime = TimeMgr.SystemTime;
    this.userData.dataVersion = userDataVersion;
    const text = this.encodeUserData();
    for (const key of keys) this.device.write(key, text);
    if (!keys.includes(SaveStore.localStorageName)) return;
    this.device.write(SaveStore.stampStorageName, `${this.window} ${this.userData.saveStampMsTime}`);
  }

  /** The save as a text that can leave the device. */
  encodeUserData() {
    const text = JSON.stringify(this.userData);
    return MyGameConfig.encryptUserData ? CryptoUtil.AES_Encrypt(text, settings.keys.save) : text;
  }
  /** Reads both forms, whatever is written now. */
  DecodeUserData(text: string) {
    return parseSaved(text.includes("{") ? text : CryptoUtil.AES_Decrypt(text, settings.keys.save));
  }

  /** Replaces the save. Throws when the text can't be read, and then leaves it as it was. */
  LoadUserData(text: string) {
    const read = UserDataAdapter.AdaptData(this.DecodeUserData(text), userDataVersion) as UserData;
    if (typeof read.dataVersion !== "number") throw new Error("存档没有版本号");
    const data = complete(read, userTemplate());
    if (GenSign(data) !== data.sign) {
      report("存档签名不符，已重新签名");
      data.sign = GenSign(data);
    }
    this.userData = data;
    this.Save();
  }

  /** From the device: the newest copy that can be read. Without any, a new player begins. */
  LoadLocalSave() {
    const { localStorageName, slowStorageName, backupStorageName } = SaveStore;
    GameLog.Log("开始读取存档");
    this.stamp = engine.storage.get(SaveStore.stampStorageName);
    const main = engine.storage.get(localStorageName);
    let isLoaded = this.tryLoad(main, "读取存档失败");
    if (isLoaded) this.device.write(backupStorageName, main);
    else {
      GameLog.Log("尝试读取慢存档");
      isLoaded =
        this.tryLoad(engine.storage.get(slowStorageName), "读取慢存档失败") ||
        this.tryLoad(engine.storage.get(backupStorageName), "读取备份存档失败");
      if (!isLoaded) this.beginAnew(main !== "");
      // Only there: the copy that was just read may be the last whole one.
      this.SaveStorage(localStorageName);
    }
    if (isLoaded && this.userData.isMassiveNewUser && isWeChat()) late.WxPlatform.ReportData("6");
  }

  private tryLoad(text: string, failure: string) {
    if (!text) return false;
    try {
      this.LoadUserData(text);
      return true;
    } catch (error) {
      GameLog.Erro(failure, error);
      report(failure);
      return false;
    }
  }

  private beginAnew(wasDamaged: boolean) {
    const data = NewUserData();
    data.energy = NumConvert.Encode_Num(30);
    data.unlockWareSlot = NumConvert.Encode_Num(12);
    data.sign = GenSign(data);
    this.userData = data;
    this.isNewUser = true;
    if (wasDamaged) {
      GameLog.Erro("所有存档都无法读取");
      report("所有存档都无法读取");
    } else if (isWeChat()) {
      late.WxPlatform.ReportData("1");
      data.isMassiveNewUser = late.WxPlatform.clue_token !== "";
      data.massiveNewUserTime = data.isMassiveNewUser ? engine.device.now() : 0;
    }
  }

  /** False when somebody changed what is worth money: then what was stored last is back already. */
  CheckSign() {
    if (GenSign(this.userData) === this.userData.sign) return true;
    GameLog.Warn("存档签名不符，重新读取存档");
    this.LoadLocalSave();
    return false;
  }
  UpdateSign() {
    this.userData.sign = GenSign(this.userData);
  }
}

const report = (message: string) => ModuleCenter.LogModule.Error(message, "读档", true);
const isWeChat = () => MyGameConfig.Platform === "WECHAT" && !MyGameConfig.IsInWebTest;
