/** The two dialogs of the laboratory: one lists all buffs, one sells a new place. */
import { type Laboratory, levelOf } from "../../rules/camp/Laboratory";
import { player, tables } from "../../rules/data";
import type { GlobalBuffResearchUIComponent } from "../../ui/bindings/InGameUI";
import { GameHelper } from "../../ui/GameHelper";
import { getBuffInfoText } from "./labTexts";

type View = GlobalBuffResearchUIComponent;
const kindOf = (id: string) => id.split("_")[0];

/** Lists each kind of buff at the highest level that the player has researched. Kinds without any research come last. */
export function showBuffInfoPanel({ m_BuffInfoUI: panel }: View) {
  const buffs = tables().globalBuff.GetDatas();
  const { unlockBuffList } = player().GetData();
  const kinds = [...new Set(buffs.map(({ ID }) => kindOf(ID)))];
  const reachedLevel = (kind: string) =>
    Math.max(0, ...unlockBuffList.filter((id) => kindOf(id) === kind).map(levelOf));
  const shown = [...kinds.filter(reachedLevel), ...kinds.filter((kind) => !reachedLevel(kind))];
  panel.visible = true;
  panel.m_countText.text = `弄明白了 ${unlockBuffList.length}/${buffs.length}`;
  panel.m_buffInfoList.itemRenderer = (i, item) => {
    const level = reachedLevel(shown[i]);
    const buff = tables().globalBuff.GetByKey(`${shown[i]}_${level || 1}`);
    if (!buff) return;
    item.m_c1.page = level ? "Unlocked" : "Locked";
    item.m_icon.url = GameHelper.GetToolkitImage(`Buff_${shown[i]}`);
    item.m_buffName.text = buff.Name;
    item.m_levelText.text = level ? `等级${level}` : "还没研究";
    item.m_infoText.text = getBuffInfoText(buff);
  };
  panel.m_buffInfoList.count = shown.length;
}

export function showUnlockPanel({ m_UnlockTipsUI: panel }: View, lab: Laboratory, pos: number) {
  panel.visible = true;
  panel.m_promptText.text = `再添一个轮子，多一位客人一起跑。\n一共${lab.priceOf(pos)}颗钻石，以后都是您的。`;
  panel.m_priceText.text = `x${lab.priceOf(pos)}`;
}
