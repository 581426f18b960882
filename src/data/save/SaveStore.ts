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
import { GenSign, NewUserData, userDataVersion, userTemplate } from "./newUserData";
import { SharedStore, type Sheet } from "./SharedStore";
import { complete, parseSaved } from "./savedJson";
import type { UserData } from "./UserData";
import { UserDataAdapter } from "./UserDataAdapter";

export class SaveStore {
  static readonly userDataVersion = userDataVersion;
  static readonly localStorageName = "VRNX_UserData";
  static readonly slowStorageName = "VRNX_SlowUserData";
  /** What the last start found. */
  static readonly backupStorageName = "VRNX_UserData_Bak";

  static readonly NewUserData = NewUserData;
  static readonly GenSign = GenSign;

  /** There was no save when the game started. */
  isNewUser = false;
  protected userData!: UserData;
  protected readonly device = new SharedStore(engine.storage, anyName(), () => engine.clock.real, {
    write: () => this.flush(),
    takeOver: (news) => this.takeOver(news),
    refused: tellOfRefusal,
  });
  private isDirty = false;
  /** What was read last isn't what was written. */
  private isMended = false;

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
    if (!this.isDirty || !this.device.mayWrite || !this.CheckSign()) return;
    GameLog.Log("保存用户存档");
    this.isDirty = false;
    // The copy goes first: wherever the power fails, one of the two is whole, and at most one save behind.
    this.SaveStorage(SaveStore.slowStorageName, SaveStore.localStorageName);
  }
  SlowSave() {
    if (this.device.mayWrite && this.CheckSign()) this.SaveStorage(SaveStore.slowStorageName);
  }
  /** Every five seconds. */
  Update() {
    if (this.device.isPlaying) this.device.follow();
    this.flush();
  }
  /** What is still to be written, and what the device has refused. A run that is over is forgotten after all that it has brought. */
  protected flush() {
    this.ForceSave();
    this.device.retry();
  }

  /** The game is open in another window, too, and was played there: it goes on here from what that one has written. */
  protected takeOver(_news: readonly Sheet[]) {
    this.device.catchUp();
    this.tryLoad(this.device.get(SaveStore.localStorageName), "读取另一个窗口的存档失败");
  }

  SaveStorage(...keys: string[]) {
    this.userData.saveStampMsTime = TimeMgr.SystemTime;
    const text = this.encodeUserData();
    if (keys.includes(SaveStore.localStorageName))
      this.device.write("save", Object.fromEntries(keys.map((key) => [key, text])));
    else for (const key of keys) this.device.copy(key, text);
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
    this.isMended = GenSign(data) !== data.sign;
    if (this.isMended) {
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
    this.device.catchUp();
    const main = this.device.get(localStorageName);
    let isLoaded = this.tryLoad(main, "读取存档失败");
    if (isLoaded) this.device.copy(backupStorageName, main);
    else {
      GameLog.Log("尝试读取慢存档");
      isLoaded =
        this.tryLoad(this.device.get(slowStorageName), "读取慢存档失败") ||
        this.tryLoad(this.device.get(backupStorageName), "读取备份存档失败");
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
      this.isDirty = this.isMended; // who only looks at it writes nothing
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

/** All are as long: to write over another one's takes no room. */
const anyName = () => Math.random().toString(36).slice(2, 10).padEnd(8, "0");

function tellOfRefusal(key: string, error: unknown) {
  GameLog.Warn("存档写入失败", key, error);
  ModuleCenter.LogModule.Error(`存档写入失败 ${key} ${error}`, "存档", true);
  // Not at once: the first save is written before there is any screen.
  engine.clock.once(3000, tellOfRefusal, () =>
    late.GameHelper.ShowTip("手机存满了，进度还没存上。腾出一点空间就好。"),
  );
}
const report = (message: string) => ModuleCenter.LogModule.Error(message, "读档", true);
const isWeChat = () => MyGameConfig.Platform === "WECHAT" && !MyGameConfig.IsInWebTest;
