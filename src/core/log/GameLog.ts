/** The game's log: writes lines of four levels, with or without a tag, to the console. */
import { CallbackList } from "../CallbackList";
import { redact } from "./redact";

const levels = [
  { label: "weak", write: (...line: unknown[]) => console.log(...line) },
  { label: "log", write: (...line: unknown[]) => console.log(...line) },
  { label: "warn", write: (...line: unknown[]) => console.warn(...line) },
  { label: "error", write: (...line: unknown[]) => console.error(...line) },
];

export class GameLog {
  /** Lines of a lower level are left out. */
  static logLevel = 0;
  /** Lines with any other tag are left out; an empty list lets all tags through. */
  static debugTags: string[] = [];
  static readonly logListeners = new CallbackList<[tag: string, level: string, ...line: unknown[]]>();

  static WeakLog(...message: unknown[]) {
    GameLog.write(0, null, message);
  }
  static M_WeakLog(tag: string, ...message: unknown[]) {
    GameLog.write(0, tag, message);
  }
  static Log(...message: unknown[]) {
    GameLog.write(1, null, message);
  }
  static M_Log(tag: string, ...message: unknown[]) {
    GameLog.write(1, tag, message);
  }
  static Warn(...message: unknown[]) {
    GameLog.write(2, null, message);
  }
  static M_Warn(tag: string, ...message: unknown[]) {
    GameLog.write(2, tag, message);
  }
  static Erro(...message: unknown[]) {
    GameLog.write(3, null, message);
  }
  static M_Erro(tag: string, ...message: unknown[]) {
    GameLog.write(3, tag, message);
  }

  static IsNeedDebug(level: number, tag: string) {
    if (GameLog.logLevel > level) return false;
    return tag === "" || GameLog.debugTags.length === 0 || GameLog.debugTags.includes(tag);
  }

  /** `tagsText` lists the allowed tags, separated by "|". */
  static SetDebugFilter(level: number, tagsText: string) {
    GameLog.logLevel = level;
    GameLog.debugTags = tagsText === "" ? [] : tagsText.split("|");
  }

  private static write(level: number, tag: string | null, message: unknown[]) {
    if (!GameLog.IsNeedDebug(level, tag ?? "")) return;
    const line = redact(message) as unknown[];
    const { label, write } = levels[level];
    write(...(tag === null ? line : [`[${tag}]`, ...line]));
    GameLog.logListeners.Call(tag ?? "", label, ...line);
  }
}
