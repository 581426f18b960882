/** Screens that are there before anything else is loaded: waiting, asking, and the way in. */
export { TwelvePlusCom } from "./ageNotice";
export { BaseWaitUI } from "./BaseWaitUI";
export { DialogUIComponent, DialogWindowCom, GreenBtnCom, IvoryBtnCom } from "./DialogUI";
export { LoadingUIComponent } from "./LoadingUI";
export { StartUIComponent } from "./StartUI";
