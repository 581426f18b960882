/** Creates the save of a new player, and computes the signature of its encoded numbers. */
import { StringHash } from "../../core/crypto/StringHash";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ResPath } from "../../core/res/ResPath";
import { engine } from "../../engine/Engine";
import { deepCopy } from "./savedJson";
import type { UserData } from "./UserData";

/** Version of the format of `UserData`. Each change of the format needs a migration in UserDataAdapter. */
export const userDataVersion = 8;

export const userTemplate = () =>
  (ModuleCenter.ResModule.GetJson(ResPath.UserData) as { userData: UserData }).userData;

export const NewUserData = (): UserData =>
  Object.assign(deepCopy(userTemplate()), {
    dataVersion: userDataVersion,
    registerTime: engine.device.now(),
  });

/**
 * Signature by which edited numbers are detected. The text must never change, or all existing saves would be rejected.
 */
export const GenSign = ({ diamond, coin, energy, unlockWareSlot }: UserData) =>
  StringHash.Get(`diamond${diamond}coin${coin}energy${energy}ware${unlockWareSlot}`);
