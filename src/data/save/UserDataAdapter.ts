/** Brings saves of older games to the layout of today, one version after the other. */
import { GameLog } from "../../core/log/GameLog";
import { NumConvert } from "../../core/numbers/NumConvert";
import { GenSign, NewUserData } from "./newUserData";
import type { UserData } from "./UserData";

/** A save of any version: most of its fields may be missing or look otherwise. */
type OldData = UserData & Record<string, unknown>;

/** What each version changed. */
const steps: Record<number, (data: OldData) => object> = {
  /** Chapters came. Who has none played so long ago that he begins anew; plain numbers, as they were then. */
  1: (data) =>
    data.mapData
      ? data
      : Object.assign(NewUserData(), { coin: 0, diamond: 0, energy: 30, unlockWareSlot: 12 }),
  2: (data) => Object.assign(data, { today: {} }),
  /** Numbers that are worth money are no longer written plainly. */
  3: (data) => {
    for (const name of ["coin", "diamond", "energy", "unlockWareSlot"] as const)
      data[name] = NumConvert.Encode_Num(Number(data[name]) || 0);
    return Object.assign(data, { sign: GenSign(data) });
  },
  4: (data) => Object.assign(data, { instituteData: NewUserData().instituteData }),
  5: (data) =>
    Object.assign(data, { cdkDataList: [], lastADLotteryTime: 0, lastProductEnergyTime: 0, lastUpTime: 0 }),
  6: (data) => {
    const [place] = NewUserData().globalResearchList;
    return Object.assign(data, { globalResearchList: [{ ...place, btnType: 1 }], unlockBuffList: [] });
  },
  /** The server keeps a copy. It has none of those who played before. */
  7: (data) => Object.assign(data, { isGetServceData: true }),
  8: (data) => Object.assign(data, { registerTime: 0 }),
};

export class UserDataAdapter {
  /** A save that is newer than the game, or doesn't say how old it is, stays as it is. */
  static AdaptData(data: object, target: number): object {
    let adapted = data as UserData;
    for (let version = Math.max(0, adapted.dataVersion) + 1; version <= target; version++) {
      adapted = UserDataAdapter.AdapterDeal(adapted, version) as UserData;
      adapted.dataVersion = version;
    }
    return adapted;
  }

  /** The change that this version brought. */
  static AdapterDeal(data: object, version: number): object {
    GameLog.Log("数据适配处理", version);
    const step = steps[version];
    if (step) return step(data as OldData);
    GameLog.Erro("没有这个版本的适配", version);
    return data;
  }
}
