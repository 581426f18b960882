/** Announces a new island. In our iOS app the player is then asked, once, to rate the game. */
import { playSound } from "../../core/audio/playSound";
import { PlatformType } from "../../core/config/PlatformType";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ResPath } from "../../core/res/ResPath";
import { StatGlobalCondition } from "../../rules/conditions/StatGlobalCondition";
import { player, tables } from "../../rules/data";
import { RunHelper } from "../../rules/RunHelper";
import { StatKey } from "../../rules/words";
import { type SceneItemCom, SceneNewUIComponent } from "../../ui/bindings/InGameUI";
import { Screen } from "../../ui/view/Screen";

export class SceneNewUI extends Screen<SceneNewUIComponent> {
  static override UIName = "SceneNewUI";
  protected readonly Binding = SceneNewUIComponent;

  protected override wire({ m_ScenePanel }: SceneNewUIComponent) {
    playSound("QuestComplete");
    this.onRenderItem(m_ScenePanel.m_SceneCard);
    m_ScenePanel.m_OkBtn.onClick(() => {
      if (PlatformType.IS_Ios && Number(StatGlobalCondition.GetStatGlobal(StatKey.RateAsked)) === 0) {
        RunHelper.StatGlobal(`${StatKey.RateAsked}=1`);
        this.ShowUI("RateUI");
      }
      this.Hide();
      ModuleCenter.UIModule.GetUI("CoverUI").ShowIsland(player().GetData().mapData.MaxMap);
    });
  }

  /** Shows the card of the newest island, as in the home's carousel. */
  private onRenderItem({ m_c_type, m_item: card }: SceneItemCom) {
    const island = `Map${player().GetData().mapData.MaxMap}`;
    const row = tables().mapScenes.GetByKey(island);
    m_c_type.select(0);
    card.m_c_unlock.select(0);
    card.m_picture.url = ResPath.GetToolkit_Icon(`${island}_icon`);
    const { m_caption } = card.m_window;
    m_caption.m_chapter.title = "新岛";
    m_caption.m_text_title.text = row?.Name ?? "";
    m_caption.m_info.text = row?.Info.replace(/。.*/, "。") ?? "";
  }
}
