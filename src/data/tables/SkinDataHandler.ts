/** The table of skins, which are hats. */
import { lateImports } from "../../core/lateImports";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { drawWeighted } from "../../core/random/drawWeighted";
import { TableHandler } from "./TableHandler";

export class SkinDataHandler extends TableHandler<"SkinData"> {
  constructor() {
    super("SkinData");
  }

  /** A random skin that the player doesn't own yet, for a hero whom the player has; "" when none is left. */
  GetRandomSkinID() {
    const { unlockHeroList } = ModuleCenter.DataModule.GetUser().GetData();
    const skins = this.datas.filter(
      ({ ID, Hero, Weight }) =>
        Weight > 0 &&
        unlockHeroList.includes(Hero) &&
        !lateImports.ConditionMgr.IsOK(`StatGlobal(Unlock_Skin_${ID}>0)`, ""),
    );
    return drawWeighted(skins, ({ Weight }) => Weight, Math.random)?.ID ?? "";
  }
}
