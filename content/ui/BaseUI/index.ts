/** Package of the screens that are needed before anything else is loaded: waiting, messages, and loading. */
export { TwelvePlusCom } from "./ageNotice";
export { BaseWaitUI } from "./BaseWaitUI";
export { DialogUIComponent, DialogWindowCom, GreenBtnCom, IvoryBtnCom } from "./DialogUI";
export { LoadingUIComponent } from "./LoadingUI";
export { StartUIComponent } from "./StartUI";
