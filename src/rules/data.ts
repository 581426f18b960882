/** Access to the tables and the player's save for all rules. */
import { ModuleCenter } from "../core/modules/ModuleCenter";

export const tables = () => ModuleCenter.DataModule.GetLocal();
export const player = () => ModuleCenter.DataModule.GetUser();
