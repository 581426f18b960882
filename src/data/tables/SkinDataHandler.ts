/** Hats. */
import { late } from "../../core/late";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { draw } from "../../core/random/draw";
import { TableHandler } from "./TableHandler";

export class SkinDataHandler extends TableHandler<"SkinData"> {
  constructor() {
    super("SkinData");
  }

  /** One that the player hasn't yet, for somebody whom he has; "" when there is none left. */
  GetRandomSkinID() {
    const { unlockHeroList } = ModuleCenter.DataModule.GetUser().GetData();
    const skins = this.datas.filter(
      ({ ID, Hero, Weight }) =>
        Weight > 0 &&
        unlockHeroList.includes(Hero) &&
        !late.ConditionMgr.IsOK(`StatGlobal(Unlock_Skin_${ID}>0)`, ""),
    );
    return draw(skins, ({ Weight }) => Weight, Math.random)?.ID ?? "";
  }
}
