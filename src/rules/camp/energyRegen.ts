/** Strength comes back with time, also while nobody plays. */
import { TimeMgr } from "../../core/time/TimeMgr";
import { player, tables } from "../data";

/** To be called often: it looks at the clock, and adds what is due. */
export function energyRegen() {
  const { gameRule } = tables();
  const data = player().GetData();
  const now = TimeMgr.SystemTime;
  const interval = gameRule.GetEnergyRecoverSeconds() * 1000;
  const passed = now - data.lastProductEnergyTime;
  if (passed <= interval) return;
  data.lastProductEnergyTime = now; // stored with the next save, whoever causes it
  const user = player();
  const missing = gameRule.GetEnergyMax() - user.energy;
  user.AddEnergy(Math.max(0, Math.min(Math.floor(passed / interval), missing)));
}
