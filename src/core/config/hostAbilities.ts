/** What the game does on some hosts only. The compiler asks for the line of a new one. */
import { MyGameConfig } from "./MyGameConfig";
import type { HostName } from "./PlatformType";

type Ability =
  /** Errors are uploaded, with the console lines before them. */
  | "upload errors"
  /** What players do is uploaded. */
  | "report events"
  | "archive saves"
  /** The start loads the second part of the package, and shows its progress. Elsewhere it comes when a file in it is needed. */
  | "load parts"
  | "record the screen"
  /** The host, or our app's shell, checks a player's name, so that others may see it. */
  | "verify names";

const abilities: Record<HostName, readonly Ability[]> = {
  WECHAT: ["upload errors", "report events", "archive saves", "load parts", "verify names"],
  TT: ["upload errors", "archive saves", "record the screen"],
  QQ: ["report events", "load parts"],
  KUAISHOU: ["upload errors", "archive saves", "record the screen"],
  OPPO: ["upload errors", "archive saves", "load parts"],
  VIVO: ["archive saves", "load parts"],
  MI: [],
  ANDROID: ["upload errors", "report events", "verify names"],
  IOS: ["upload errors", "verify names"],
  H5: ["upload errors", "archive saves"],
  WEB: [],
  QQSPACE: [],
  BAIDU: [],
  HUAWEI: [],
  JR: [],
};

/** Whether the host on which the game runs can do this. */
export const hostCan = (ability: Ability) => abilities[MyGameConfig.Platform].includes(ability);
