/** Texts of the screens, by their code, in the player's language. */
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { TableHandler } from "./TableHandler";

export class LocalizationDataHandler extends TableHandler<"LocalizationData"> {
  constructor() {
    super("LocalizationData", { key: "code" });
  }

  /** "" for a code that nobody wrote. */
  TextOf(code: string) {
    return this.Get(code)?.[MyGameConfig.language === "EN" ? "EN" : "ZH_CN"] ?? "";
  }
  /** What is shown while the game loads. */
  GetTipsList() {
    return this.datas.filter(({ code }) => code.includes("Tip_"));
  }
  /** The lines of a talk, each "Left|speaker|number|line". */
  GetTalkDatas(name: string) {
    return this.datas.filter(({ code }) => code.includes(`Talk_${name}`)).map(({ ZH_CN }) => ZH_CN);
  }
}
