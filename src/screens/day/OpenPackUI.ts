/** Opens the packs that a run has earned, one a tap. What was in them comes on cards. */
import { play } from "../../core/audio/play";
import { GameLog } from "../../core/log/GameLog";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import type { AwardItem } from "../../core/vocabulary/awards";
import type { LotteryRow } from "../../data/tables/rows";
import { engine } from "../../engine/Engine";
import { player } from "../../rules/data";
import { homecoming, type PackKind } from "../../rules/end/homecoming";
import { drawPrize, prizeOf } from "../../rules/end/supplyPack";
import type { OpenDailyChallengePackCom, OpenSupplyPackCom } from "../../ui/bindings/InGameUI";
import { GameHelper } from "../../ui/GameHelper";
import { Screen } from "../../ui/view/Screen";

/** ms from the tap until the lid is off. */
const OPENING = 600;

export abstract class OpenPackUI<V extends OpenSupplyPackCom | OpenDailyChallengePackCom> extends Screen<V> {
  protected abstract readonly kind: PackKind;
  /** Where the prizes are drawn from, and as what the cards know this screen. */
  protected abstract readonly pool: string;
  protected abstract readonly source: string;

  remainSupplyPackCount = 0;
  /** Packs whose lid is still on. */
  private opening = 0;
  /** The player has them already, and will see one after the other. */
  private readonly unseen: AwardItem[] = [];

  protected override wire(view: V) {
    view.m_openBtn.onClick(() => this.OpenOnePack(view));
  }

  Setup(count: number) {
    this.remainSupplyPackCount = count;
    this.RefreshUI();
  }
  RefreshUI() {
    if (this.view) this.view.m_RemainCountLabel.text = `还有${this.remainSupplyPackCount}包`;
  }

  OpenOnePack(view: V) {
    if (this.remainSupplyPackCount <= 0) return;
    this.remainSupplyPackCount--;
    this.RefreshUI();
    const prize = drawPrize(this.pool);
    this.opening++;
    view.m_OpenAnim.play();
    play("Pop");
    engine.clock.once(OPENING, this, () => this.handOver(prize));
  }

  private handOver(prize: LotteryRow) {
    const { text, count } = prizeOf(prize);
    const award = GameHelper.PackageAwardData(text, text, count);
    GameLog.Log("拆开了", prize.LotteryID, prize.Bonus, award.id, award.count);
    GameHelper.AddAward([award]);
    player().AddSupplyPackTimes();
    homecoming.takePack(this.kind);
    this.unseen.push(award);
    this.opening--;
    if (this.remainSupplyPackCount <= 0 && this.opening === 0) this.Hide();
  }

  /** Also when this screen is gone. */
  override onUpdate() {
    const cards = ModuleCenter.UIModule.GetUI("AwardCardUI");
    if (this.unseen.length === 0 || cards.isShown) return;
    cards.setAwardList(this.unseen.splice(0, 1), this.source);
    this.ShowUI("AwardCardUI");
  }
}
