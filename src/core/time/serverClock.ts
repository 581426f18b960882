/** Requests the time from a time server. Errors are reported to the remote log, and the game's clock runs on. */
import { MyGameConfig } from "../config/MyGameConfig";
import { settings } from "../config/settings";
import { fromBase64 } from "../crypto/base64";
import { CryptoUtil } from "../crypto/CryptoUtil";
import { GameLog } from "../log/GameLog";
import { MathTools } from "../maths/MathTools";
import { ModuleCenter } from "../modules/ModuleCenter";
import { type ClockReply, ServerApi } from "../net/ServerApi";

/** Length of the random digits at the end of the decrypted text. */
const RANDOM_SUFFIX_LENGTH = 13;

export function requestServerTime(onTime: (ms: number) => void) {
  const onReply = ({ code, data = "" }: ClockReply) => {
    if (!code) {
      GameLog.Warn("服务器没有给出时间", data);
      ModuleCenter.LogModule.Warn(data, "SyncServerTimeFail_2", true);
      return;
    }
    const text = decryptReply(data);
    const ms = Date.parse(text.slice(0, -RANDOM_SUFFIX_LENGTH));
    if (ms) onTime(ms);
    else {
      GameLog.Log(`服务器时间无法识别: ${text}|`);
      ModuleCenter.LogModule.Error(text, "SyncServerTimeFail_1", true);
    }
  };
  const onError = (detail: unknown) => {
    GameLog.Log("校时请求失败", detail);
    ModuleCenter.LogModule.Warn(String(detail), "SyncServerTimeFail_3", true);
  };
  ServerApi.User_GetClock(MyGameConfig.ProjectCode, {}, onReply, onError);
}

/** Decrypts a reply; "" when it can't be decrypted with our key. */
function decryptReply(data: string) {
  try {
    return CryptoUtil.RSA_Decrypt(data, MathTools.Utf8ArrayToStr(fromBase64(settings.keys.clock)));
  } catch (error) {
    GameLog.Warn("服务器时间无法解密", error);
    return "";
  }
}
