/**
 * Holds the player's save, and loads it from and writes it to the device's storage. UserDataMgr gives access to its
 * contents.
 */
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { settings } from "../../core/config/settings";
import { CryptoUtil } from "../../core/crypto/CryptoUtil";
import { lateImports } from "../../core/lateImports";
import { GameLog } from "../../core/log/GameLog";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { NumConvert } from "../../core/numbers/NumConvert";
import { TimeMgr } from "../../core/time/TimeMgr";
import { engine } from "../../engine/Engine";
import { GenSign, NewUserData, userDataVersion, userTemplate } from "./newUserData";
import { type SavedDocument, SharedStore } from "./SharedStore";
import { fillMissing, parseSaved } from "./savedJson";
import type { UserData } from "./UserData";
import { UserDataAdapter } from "./UserDataAdapter";

export class SaveStore {
  static readonly userDataVersion = userDataVersion;
  static readonly localStorageName = "VRNX_UserData";
  static readonly slowStorageName = "VRNX_SlowUserData";
  /** Key of the copy of the save that the last start has read. */
  static readonly backupStorageName = "VRNX_UserData_Bak";

  static readonly NewUserData = NewUserData;
  static readonly GenSign = GenSign;

  /** No save existed when the game started. */
  isNewUser = false;
  protected userData!: UserData;
  protected readonly sharedStore = new SharedStore(
    engine.storage,
    randomWindowId(),
    () => engine.clock.real,
    {
      write: () => this.flush(),
      takeOver: (changedDocuments) => this.takeOver(changedDocuments),
      onWriteError: reportWriteError,
    },
  );
  private isDirty = false;
  /** The save that was read last had a wrong signature and was signed anew, so it must be written again. */
  private wasRepaired = false;

  /** The save. After changing it, call `Save`. Undefined until the start has loaded it. */
  GetData() {
    return this.userData;
  }

  /** Marks the save as changed. It is written within five seconds, or at once with `force`. */
  Save(force = false) {
    this.isDirty = true;
    if (force) this.ForceSave();
  }

  /** Writes the save at once if it was changed. */
  ForceSave() {
    if (!this.isDirty || !this.sharedStore.canWrite || !this.CheckSign()) return;
    GameLog.Log("保存用户存档");
    this.isDirty = false;
    // The copy is written first: if the power fails, one of the two is intact, and at most one save behind.
    this.SaveStorage(SaveStore.slowStorageName, SaveStore.localStorageName);
  }
  /** Writes only the copy, whether the save was changed or not. Called once a minute. */
  SlowSave() {
    if (this.sharedStore.canWrite && this.CheckSign()) this.SaveStorage(SaveStore.slowStorageName);
  }
  /** Called every five seconds. */
  Update() {
    if (this.sharedStore.isActive) this.sharedStore.loadChanges();
    this.flush();
  }
  /**
   * Writes all changes and repeats failed writes. A finished run is deleted only after the save with its rewards was
   * written.
   */
  protected flush() {
    this.ForceSave();
    this.sharedStore.retry();
  }

  /** Loads the save that another window has written. */
  protected takeOver(_changedDocuments: readonly SavedDocument[]) {
    this.sharedStore.acceptChanges();
    this.tryLoad(this.sharedStore.get(SaveStore.localStorageName), "读取另一个窗口的存档失败");
  }

  /** Writes the save under these keys. */
  SaveStorage(...keys: string[]) {
    this.userData.saveStampMsTime = TimeMgr.SystemTime;
    const text = this.encodeUserData();
    if (keys.includes(SaveStore.localStorageName))
      this.sharedStore.write("save", Object.fromEntries(keys.map((key) => [key, text])));
    else for (const key of keys) this.sharedStore.writeBackup(key, text);
  }

  /** The save as a text, encrypted on most hosts. */
  encodeUserData() {
    const text = JSON.stringify(this.userData);
    return MyGameConfig.encryptUserData ? CryptoUtil.AES_Encrypt(text, settings.keys.save) : text;
  }
  /** Parses the text of a save, encrypted or not. */
  DecodeUserData(text: string) {
    return parseSaved(text.includes("{") ? text : CryptoUtil.AES_Decrypt(text, settings.keys.save));
  }

  /** Replaces the save by the one in the text. Throws when the text can't be read, and then changes nothing. */
  LoadUserData(text: string) {
    const adapted = UserDataAdapter.AdaptData(this.DecodeUserData(text), userDataVersion) as UserData;
    if (typeof adapted.dataVersion !== "number") throw new Error("存档没有版本号");
    const data = fillMissing(adapted, userTemplate());
    this.wasRepaired = GenSign(data) !== data.sign;
    if (this.wasRepaired) {
      reportError("存档签名不符，已重新签名");
      data.sign = GenSign(data);
    }
    this.userData = data;
    this.Save();
  }

  /** Loads the newest intact copy of the save from the device. Without any, creates a new save. */
  LoadLocalSave() {
    const { localStorageName, slowStorageName, backupStorageName } = SaveStore;
    GameLog.Log("开始读取存档");
    this.sharedStore.acceptChanges();
    const mainText = this.sharedStore.get(localStorageName);
    let isLoaded = this.tryLoad(mainText, "读取存档失败");
    if (isLoaded) this.sharedStore.writeBackup(backupStorageName, mainText);
    else {
      GameLog.Log("尝试读取慢存档");
      isLoaded =
        this.tryLoad(this.sharedStore.get(slowStorageName), "读取慢存档失败") ||
        this.tryLoad(this.sharedStore.get(backupStorageName), "读取备份存档失败");
      if (!isLoaded) this.createSave(mainText !== "");
      // The copies stay as they are, since the one that was just read may be the last intact one.
      this.SaveStorage(localStorageName);
    }
    if (isLoaded && this.userData.isMassiveNewUser && isWeChat()) lateImports.WxPlatform.ReportData("6");
  }

  private tryLoad(text: string, failure: string) {
    if (!text) return false;
    try {
      this.LoadUserData(text);
      this.isDirty = this.wasRepaired; // reading alone must not cause a write
      return true;
    } catch (error) {
      GameLog.Erro(failure, error);
      reportError(failure);
      return false;
    }
  }

  /** Creates the save of a new player. */
  private createSave(wasDamaged: boolean) {
    const data = NewUserData();
    data.energy = NumConvert.Encode_Num(30);
    data.unlockWareSlot = NumConvert.Encode_Num(12);
    data.sign = GenSign(data);
    this.userData = data;
    this.isNewUser = true;
    if (wasDamaged) {
      GameLog.Erro("所有存档都无法读取");
      reportError("所有存档都无法读取");
    } else if (isWeChat()) {
      lateImports.WxPlatform.ReportData("1");
      data.isMassiveNewUser = lateImports.WxPlatform.clue_token !== "";
      data.massiveNewUserTime = data.isMassiveNewUser ? engine.device.now() : 0;
    }
  }

  /**
   * Checks the signature of the encoded numbers. If they were edited, loads the stored save again and returns false.
   */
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

/**
 * Random window name for SharedStore. All names have the same length, so that replacing one needs no additional
 * storage.
 */
const randomWindowId = () => Math.random().toString(36).slice(2, 10).padEnd(8, "0");

function reportWriteError(key: string, error: unknown) {
  GameLog.Warn("存档写入失败", key, error);
  ModuleCenter.LogModule.Error(`存档写入失败 ${key} ${error}`, "存档", true);
  // The tip waits, because the first save is written before any screen exists.
  engine.clock.once(3000, reportWriteError, () =>
    lateImports.GameHelper.ShowTip("手机存满了，进度还没存上。腾出一点空间就好。"),
  );
}
const reportError = (message: string) => ModuleCenter.LogModule.Error(message, "读档", true);
const isWeChat = () => MyGameConfig.Platform === "WECHAT" && !MyGameConfig.IsInWebTest;
