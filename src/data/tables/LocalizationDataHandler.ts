/** The table of user interface texts, by their codes, in the player's language. */
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { TableHandler } from "./TableHandler";

export class LocalizationDataHandler extends TableHandler<"LocalizationData"> {
  constructor() {
    super("LocalizationData", { key: "code" });
  }

  /** Text for a code; "" when the table has none. */
  TextOf(code: string) {
    return this.Get(code)?.[MyGameConfig.language === "EN" ? "EN" : "ZH_CN"] ?? "";
  }
  /** Tips for the loading screen. */
  GetTipsList() {
    return this.datas.filter(({ code }) => code.includes("Tip_"));
  }
  /** Lines of a dialogue, each in the format "Left|speaker|number|line". */
  GetTalkDatas(name: string) {
    return this.datas.filter(({ code }) => code.includes(`Talk_${name}`)).map(({ ZH_CN }) => ZH_CN);
  }
}
