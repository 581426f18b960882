/** Dialog that shows what a formula uses up, and starts making its product. */
import { playSound } from "../../core/audio/playSound";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { PublisherTracker } from "../../platform/report/PublisherTracker";
import { camp } from "../../rules/camp/Camp";
import { Guides } from "../../rules/Guides";
import { FormulaMakeUIComponent } from "../../ui/bindings/InGameUI";
import { GameHelper } from "../../ui/GameHelper";
import { Screen } from "../../ui/view/Screen";
import { showFormula } from "./formulas";

export class FormulaMakeUI extends Screen<FormulaMakeUIComponent> {
  static override UIName = "FormulaMakeUI";
  protected readonly Binding = FormulaMakeUIComponent;
  formulaId = "";

  /** Call it before the dialog is shown. */
  setFormulaMakeId(id: string) {
    this.formulaId = id;
  }

  protected override wire(view: FormulaMakeUIComponent) {
    view.m_closeBtn.onClick(() => this.Hide());
    const making = camp.making(this.formulaId);
    if (!making) return;
    view.m_nameText.text = `${making.row.Info}?`;
    showFormula(view.m_formulaItem, making);
    view.m_formulaItem.m_makeBtn.onClick(() => this.make());
  }

  private make() {
    if (!Guides.Guidance_UseWorkbench) Guides.UseWorkbenchStep = 4;
    const making = camp.making(this.formulaId);
    if (!making?.begin()) {
      GameHelper.ShowTip("材料不足!");
      playSound("Wrong");
      return;
    }
    this.Hide();
    ModuleCenter.UIModule.GetUI("WorkbenchUI").refreshFormula();
    playSound("Purchase");
    PublisherTracker.DoFormula(making.row.ID, making.row.Name);
  }
}
