/** The tables, and what the player keeps between runs, as all rules reach them. */
import { ModuleCenter } from "../core/modules/ModuleCenter";

export const tables = () => ModuleCenter.DataModule.GetLocal();
export const player = () => ModuleCenter.DataModule.GetUser();
