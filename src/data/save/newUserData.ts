/** What a new player begins with, and the sign by which it shows that somebody changed what is worth money. */
import { StringHash } from "../../core/crypto/StringHash";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ResPath } from "../../core/res/ResPath";
import { engine } from "../../engine/Engine";
import { copyOf } from "./savedJson";
import type { UserData } from "./UserData";

/** Of the layout of `UserData`; each change of it needs a step in UserDataAdapter. */
export const userDataVersion = 8;

export const userTemplate = () =>
  (ModuleCenter.ResModule.GetJson(ResPath.UserData) as { userData: UserData }).userData;

export const NewUserData = (): UserData =>
  Object.assign(copyOf(userTemplate()), { dataVersion: userDataVersion, registerTime: engine.device.now() });

/** With other words in it no save of today fits any more. */
export const GenSign = ({ diamond, coin, energy, unlockWareSlot }: UserData) =>
  StringHash.Get(`diamond${diamond}coin${coin}energy${energy}ware${unlockWareSlot}`);
