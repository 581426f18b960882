/** Converts saves of older versions of the game to the current format, one version after another. */
import { GameLog } from "../../core/log/GameLog";
import { NumConvert } from "../../core/numbers/NumConvert";
import { GenSign, NewUserData } from "./newUserData";
import type { UserData } from "./UserData";

/** A save of any version, in which fields may be missing or have another type. */
type OldData = UserData & Record<string, unknown>;

/** Migrations to each version. */
const migrations: Record<number, (data: OldData) => object> = {
  /** Adds chapters. Players without any chapter data start anew. Numbers weren't encoded yet in this version. */
  1: (data) =>
    data.mapData
      ? data
      : Object.assign(NewUserData(), { coin: 0, diamond: 0, energy: 30, unlockWareSlot: 12 }),
  2: (data) => Object.assign(data, { today: {} }),
  /** Encodes the numbers that are worth money. */
  3: (data) => {
    for (const name of ["coin", "diamond", "energy", "unlockWareSlot"] as const)
      data[name] = NumConvert.Encode_Num(Number(data[name]) || 0);
    return Object.assign(data, { sign: GenSign(data) });
  },
  4: (data) => Object.assign(data, { instituteData: NewUserData().instituteData }),
  5: (data) =>
    Object.assign(data, { cdkDataList: [], lastADLotteryTime: 0, lastProductEnergyTime: 0, lastUpTime: 0 }),
  6: (data) => {
    const [firstPlace] = NewUserData().globalResearchList;
    return Object.assign(data, { globalResearchList: [{ ...firstPlace, btnType: 1 }], unlockBuffList: [] });
  },
  /** Adds copies on the server. Existing players have none, so theirs counts as requested. */
  7: (data) => Object.assign(data, { isGetServceData: true }),
  8: (data) => Object.assign(data, { registerTime: 0 }),
};

export class UserDataAdapter {
  /** Converts a save to the version `target`. A save that is newer, or has no version, isn't changed. */
  static AdaptData(data: object, target: number): object {
    let adapted = data as UserData;
    for (let version = Math.max(0, adapted.dataVersion) + 1; version <= target; version++) {
      adapted = UserDataAdapter.AdapterDeal(adapted, version) as UserData;
      adapted.dataVersion = version;
    }
    return adapted;
  }

  /** Applies the migration to this version. */
  static AdapterDeal(data: object, version: number): object {
    GameLog.Log("数据适配处理", version);
    const migrate = migrations[version];
    if (migrate) return migrate(data as OldData);
    GameLog.Erro("没有这个版本的适配", version);
    return data;
  }
}
