/** Opens a screen and passes data to it, and tells whether one is open. */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import type { ScreenName, Screens } from "../../start/screens";

/** Parameters of a screen's method. */
type MethodParameters<N extends ScreenName, Method extends string> = Screens[N] extends {
  [Name in Method]: (...parameters: infer Args) => void;
}
  ? Args
  : never;

/** Shows a screen and calls one of its methods: `openScreen("TipUI", "Init", "请稍候", 2)` */
export function openScreen<N extends ScreenName, Method extends string>(
  name: N,
  method: Method,
  ...parameters: MethodParameters<N, Method>
) {
  ModuleCenter.UIModule.ShowUI(name);
  callScreen(name, method, ...parameters);
}

/** Calls a method of a screen without showing it. */
export function callScreen<N extends ScreenName, Method extends string>(
  name: N,
  method: Method,
  ...parameters: MethodParameters<N, Method>
) {
  const screen: object = ModuleCenter.UIModule.GetUI(name);
  (screen as Partial<Record<string, (...parameters: unknown[]) => void>>)[method]?.(...parameters);
}

export const isShown = (name: ScreenName) => ModuleCenter.UIModule.GetUI(name).isShown;
/** The screen is shown, and nothing has made its view invisible. */
export function isSeen(name: ScreenName) {
  const screen: { view?: { visible: boolean } | null } = ModuleCenter.UIModule.GetUI(name);
  return isShown(name) && screen.view?.visible === true;
}
