/** Screen on which the player sends a survivor to a desk of the institute. Survivors who already work there are grey. */
import { ResPath } from "../../core/res/ResPath";
import { institute } from "../../rules/camp/Institute";
import { player, tables } from "../../rules/data";
import { InstituteHeroPickUIComponent } from "../../ui/bindings/InGameUI";
import { Screen } from "../../ui/view/Screen";

export class InstituteHeroPickUI extends Screen<InstituteHeroPickUIComponent> {
  static override UIName = "InstituteHeroPickUI";
  protected readonly Binding = InstituteHeroPickUIComponent;
  /** Number of the desk, from 1. */
  pos = 1;

  /** Call it before the screen is shown. */
  setPos(pos: number) {
    this.pos = pos;
  }

  protected override wire(view: InstituteHeroPickUIComponent) {
    const { unlockHeroList: heroes } = player().GetData();
    view.m_btn_close.onClick(() => this.Hide());
    view.m_List.itemRenderer = (i, item) => {
      const hero = tables().hero.GetByKey(heroes[i]);
      item.m_load_icon.url = ResPath.GetIcon(`Icon_${hero?.ID ?? ""}`);
      item.title = hero?.Name ?? "";
      item.greyed = institute.isBusy(heroes[i]);
      item.onClick(() => {
        if (institute.place(this.pos)?.heroId || !institute.send(heroes[i], this.pos)) return;
        view.m_List.count = heroes.length;
      });
    };
    view.m_List.count = heroes.length;
  }
}
