/** Restores the player's energy over time, also while the game is closed. */
import { TimeMgr } from "../../core/time/TimeMgr";
import { player, tables } from "../data";

/** Adds the energy that is due. Can be called in every frame. */
export function energyRegen() {
  const { gameRule } = tables();
  const data = player().GetData();
  const now = TimeMgr.SystemTime;
  const interval = gameRule.GetEnergyRecoverSeconds() * 1000;
  const passed = now - data.lastProductEnergyTime;
  if (passed <= interval) return;
  data.lastProductEnergyTime = now; // this is stored with the next save
  const user = player();
  const missing = gameRule.GetEnergyMax() - user.energy;
  user.AddEnergy(Math.max(0, Math.min(Math.floor(passed / interval), missing)));
}
