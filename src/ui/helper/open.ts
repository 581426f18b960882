/** Shows a screen and hands it what it is about. */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import type { ScreenName, Screens } from "../../start/screens";

/** What that operation of the screen takes. */
type Given<N extends ScreenName, How extends string> = Screens[N] extends {
  [Name in How]: (...given: infer G) => void;
}
  ? G
  : never;

/** `open("TipUI", "Init", "请稍候", 2)` */
export function open<N extends ScreenName, How extends string>(name: N, how: How, ...given: Given<N, How>) {
  ModuleCenter.UIModule.ShowUI(name);
  tell(name, how, ...given);
}

/** The same, for a screen that is shown later or was shown before. */
export function tell<N extends ScreenName, How extends string>(name: N, how: How, ...given: Given<N, How>) {
  const screen: object = ModuleCenter.UIModule.GetUI(name);
  (screen as Partial<Record<string, (...given: unknown[]) => void>>)[how]?.(...given);
}
