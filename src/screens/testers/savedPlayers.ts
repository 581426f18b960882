/** Ready-made saves for testers, from a new player to one who has reached everything. */
import { NumConvert } from "../../core/numbers/NumConvert";
import { TimeMgr } from "../../core/time/TimeMgr";
import { GuideStep } from "../../data/save/GuideStep";
import { GenSign, NewUserData } from "../../data/save/newUserData";
import type { SavedMap } from "../../data/save/UserData";
import { tables } from "../../rules/data";
import { NoEvent, StatKey } from "../../rules/words";

interface PlayerSettings {
  /** Finished runs. */
  runs?: number;
  /** Number of unlocked islands. */
  islands?: number;
  coins?: number;
  diamonds?: number;
  energy?: number;
  /** Level of all facilities in the camp; 0 for a player who hasn't seen the camp yet. */
  camp?: number;
  hasAllGuests?: boolean;
}

/** In the order of their buttons in the testers' panel. */
const players: PlayerSettings[] = [
  {},
  { runs: 1, coins: 1200 },
  { runs: 3, coins: 8000, diamonds: 200, camp: 1 },
  { runs: 5, coins: 20_000, diamonds: 800, camp: 2, islands: 2 },
  { runs: 12, coins: 60_000, diamonds: 2000, camp: 3, islands: 5 },
  { runs: 12, coins: 60_000, diamonds: 2000, camp: 3, islands: 5, hasAllGuests: true },
  { runs: 60, coins: 999_999, diamonds: 99_999, energy: 999, camp: 4, islands: 5, hasAllGuests: true },
  { runs: 12, energy: 0, camp: 2, islands: 3 },
];

/** Returns the save as a text. `index` is the button's number, from 0; `islands` replaces the number of unlocked islands. */
export function savedPlayer(index: number, islands = players[index].islands ?? 1) {
  const { runs = 0, coins = 0, diamonds = 0, energy = 30, camp = 0, hasAllGuests } = players[index];
  const data = NewUserData();
  const { mapScenes, hero, research } = tables();
  const reached = mapScenes.GetCoverScenes().slice(0, islands);
  const count = (value: number): SavedMap<number> => ({ [NoEvent]: value });
  Object.assign(data, {
    coin: NumConvert.Encode_Num(coins),
    diamond: NumConvert.Encode_Num(diamonds),
    energy: NumConvert.Encode_Num(energy),
    unlockWareSlot: NumConvert.Encode_Num(12 + 4 * camp),
    lastProductEnergyTime: TimeMgr.SystemTime, // else his energy would be refilled at once
    passGameTimes: runs,
    globalStat: { [StatKey.GameOver]: count(runs) },
    mapData: {
      ...data.mapData,
      nowMap: reached[islands - 1].ChapterID,
      nowIndex: islands - 1,
      MaxMap: islands - 1,
      WinLevelCount: reached.slice(0, -1).map(({ ChapterID }) => ChapterID),
    },
  });
  // A player with a camp has finished all guides.
  if (camp > 0) {
    data.saveKey = Object.fromEntries(Object.keys(GuideStep).map((step) => [step, "true"]));
    for (const facility of Object.keys(data.research))
      data.research[facility] = research.Get(`${facility}_1`)?.Enable ? camp : 1;
  }
  if (hasAllGuests) data.unlockHeroList = hero.GetDatas().map(({ ID }) => ID);
  data.sign = GenSign(data);
  return JSON.stringify(data);
}
