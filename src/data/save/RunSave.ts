/**
 * Keeps a run that isn't over, so that it can be continued from the beginning of a day: the digest of the event tables,
 * "|", and all that the run's main data holds. With other tables the run can't be continued.
 */
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { settings } from "../../core/config/settings";
import { CryptoUtil } from "../../core/crypto/CryptoUtil";
import { GameLog } from "../../core/log/GameLog";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import type { MainDataComponent } from "../../rules/state/MainDataComponent";
import type { EventRecord } from "../../rules/state/records";
import { newMap, parseSaved } from "./savedJson";

/** All fields of the run's main data, as they are stored. */
export type SavedRun = Omit<
  MainDataComponent,
  "day" | "score" | "space_ResourcePoint" | "componentId" | "AddStr" | "AddEndStr"
>;

const digest = () => ModuleCenter.DataModule.GetLocal().event.dataMD5;

/**
 * What an event holds as long as nothing has filled it. Most events of a day answer themselves and stay like this, so it
 * isn't written: a run of forty days would be three times as long.
 */
const emptyEvent: EventRecord = {
  uuid: 0,
  id: "",
  target: "",
  choose: "",
  result: "",
  F1: "",
  F2: "",
  targetType: "",
  parentuuid: -1,
  indoorChar1Id: "",
  indoorChar2Id: "",
  indoorChar3Id: "",
  indoorChar4Id: "",
  outdoorChar1Id: "",
  outdoorChar2Id: "",
  outdoorChar3Id: "",
  outdoorChar4Id: "",
  item: "",
  addItemIDList: [],
  lostItemIDList: [],
  rand1: 0,
  rand2: 0,
  rand3: 0,
  rand4: 0,
  var: {},
  texts: {},
};
/** One with lists and maps of its own. */
export const newEvent = (): EventRecord => ({
  ...emptyEvent,
  addItemIDList: [],
  lostItemIDList: [],
  var: newMap(),
  texts: newMap(),
});
const isEvent = (value: unknown): value is EventRecord =>
  value !== null && typeof value === "object" && "rand4" in value;

function withoutEmpties(_key: string, value: unknown) {
  if (!isEvent(value)) return value;
  const isFilled = ([name, held]: [string, unknown]) => {
    const empty: unknown = emptyEvent[name as keyof EventRecord];
    return typeof held === "object" && held ? Object.keys(held).length > 0 : held !== empty;
  };
  return {
    ...Object.fromEntries(Object.entries(value).filter(isFilled)),
    uuid: value.uuid,
    rand4: value.rand4,
  };
}

/** Null when it can't be stored; it goes on all the same. */
export function textOfRun(run: object) {
  try {
    const text = `${digest()}|${JSON.stringify(run, withoutEmpties)}`;
    return MyGameConfig.encryptGameSaved ? CryptoUtil.AES_Encrypt(text, settings.keys.save) : text;
  } catch (error) {
    GameLog.Erro("这一局无法存档", error);
    return null;
  }
}

/** `isOutdated` asks for one that was begun with other event tables. */
export function readRun(stored: string, isOutdated = false): SavedRun | null {
  if (!stored) return null;
  try {
    const text = stored.includes("{") ? stored : CryptoUtil.AES_Decrypt(stored, settings.keys.save);
    const end = text.indexOf("|");
    return (text.slice(0, end) !== digest()) === isOutdated ? parseRun(text.slice(end + 1)) : null;
  } catch (error) {
    GameLog.Warn("这一局的存档无法读取", error);
    return null;
  }
}

function parseRun(json: string) {
  // A survivor's list and the day's list share their events: what is found later on must reach both.
  const events = new Map<unknown, object>();
  const shared = (map: Record<string, unknown>) => {
    if (!isEvent(map)) return map;
    const event = events.get(map.uuid) ?? Object.assign(newMap(newEvent()), map);
    events.set(map.uuid, event);
    return event;
  };
  return parseSaved(json, shared) as unknown as SavedRun;
}
