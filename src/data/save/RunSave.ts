/**
 * Keeps a run that isn't over, so that it can be continued from the beginning of a day: the digest of the event tables,
 * "|", and all that the run's main data holds. With other tables the run can't be continued.
 */
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { settings } from "../../core/config/settings";
import { CryptoUtil } from "../../core/crypto/CryptoUtil";
import { GameLog } from "../../core/log/GameLog";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { engine } from "../../engine/Engine";
import type { MainDataComponent } from "../../rules/state/MainDataComponent";
import type { DeviceStore } from "./DeviceStore";
import { parseSaved } from "./savedJson";

/** All fields of the run's main data, as they are stored. */
export type SavedRun = Omit<
  MainDataComponent,
  "day" | "score" | "space_ResourcePoint" | "componentId" | "AddStr" | "AddEndStr"
>;

const digest = () => ModuleCenter.DataModule.GetLocal().event.dataMD5;

/** A run that can't be stored goes on all the same. */
export function writeRun(device: DeviceStore, key: string, run: object) {
  try {
    const text = `${digest()}|${JSON.stringify(run)}`;
    device.write(
      key,
      MyGameConfig.encryptGameSaved ? CryptoUtil.AES_Encrypt(text, settings.keys.save) : text,
    );
  } catch (error) {
    GameLog.Erro("这一局无法存档", error);
  }
}

export function readRun(key: string): SavedRun | null {
  const stored = engine.storage.get(key);
  if (!stored) return null;
  try {
    const text = stored.includes("{") ? stored : CryptoUtil.AES_Decrypt(stored, settings.keys.save);
    const end = text.indexOf("|");
    return text.slice(0, end) === digest() ? parseRun(text.slice(end + 1)) : null;
  } catch (error) {
    GameLog.Warn("这一局的存档无法读取", error);
    return null;
  }
}

function parseRun(json: string) {
  // A survivor's list and the day's list share their events: what is found later on must reach both.
  const events = new Map<unknown, object>();
  const shared = (map: Record<string, unknown>) => {
    if (!("parentuuid" in map)) return map;
    const event = events.get(map.uuid) ?? map;
    events.set(map.uuid, event);
    return event;
  };
  return parseSaved(json, shared) as unknown as SavedRun;
}
