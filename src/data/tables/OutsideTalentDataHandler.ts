/**
 * The table of talents, which are bought between runs. They are grouped in stages: several small talents, and a big one
 * at the end.
 */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { SeededRandom } from "../../core/random/SeededRandom";
import type { OutsideTalentRow } from "./rows";
import { TableHandler } from "./TableHandler";

const isBig = ({ ID }: OutsideTalentRow) => ID.includes("Big");

export class OutsideTalentDataHandler extends TableHandler<"OutsideTalentData"> {
  private lastStage = 0;

  constructor() {
    super("OutsideTalentData");
  }

  get maxStage() {
    this.lastStage ||= Math.max(...this.datas.map(({ NeedLevel }) => NeedLevel));
    return this.lastStage;
  }

  GetSmallList() {
    return this.datas.filter((talent) => !isBig(talent));
  }
  GetList_Big() {
    return this.datas.filter(isBig);
  }
  GetBigIndex(id: string) {
    return this.GetList_Big().findIndex(({ ID }) => ID === id);
  }
  GetBigOfStage(stage: number) {
    return this.GetList_Big().find(({ NeedLevel }) => NeedLevel === stage) ?? null;
  }
  /** The big talent of the stage, if this small talent is the last one before it. */
  GetNextBigTalent(id: string) {
    const smallTalents = this.GetSmallList();
    const at = smallTalents.findIndex(({ ID }) => ID === id);
    if (at < 0) return null;
    const stage = smallTalents[at].NeedLevel;
    return smallTalents[at + 1]?.NeedLevel === stage ? null : this.GetBigOfStage(stage);
  }
  GetEntryOf(id: string) {
    return this.Get(id)?.Entry ?? null;
  }

  GetStageTalents(stage: number) {
    return this.datas.filter(({ NeedLevel }) => NeedLevel === stage);
  }
  GetAllStageList() {
    return Array.from({ length: this.maxStage }, (_, i) => ({ data: this.GetStageTalents(i + 1) }));
  }
  /** Copies of a stage's talents in an order that looks random, but is the same each time and on every device. */
  GetStageTalentsMixed(stage: number) {
    const random = new SeededRandom();
    random.SetSeed(100 + stage);
    const mixed: OutsideTalentRow[] = [];
    for (const { ID, Entry, NeedLevel, NeedCoin, NeedCapsule, Info } of this.GetStageTalents(stage)) {
      let at = mixed.length;
      while (at > 0 && random.Random() <= 0.5) at--;
      mixed.splice(at, 0, { ID, Entry, NeedLevel, NeedCoin, NeedCapsule, Info });
    }
    return mixed;
  }

  /** Index of the first talent of the stage that the player hasn't bought; -1 when all are bought. */
  GetFirstLockedIndex(stage: number) {
    return this.GetStageTalents(stage).findIndex(({ ID }) => !this.isUnlocked(ID));
  }
  /** First stage with a talent that isn't bought yet, or -1. */
  GetCurrentStage() {
    const stages = this.datas.filter(({ ID }) => !this.isUnlocked(ID)).map(({ NeedLevel }) => NeedLevel);
    return stages.length ? Math.min(...stages) : -1;
  }
  Unlock_MiniAllLevel(stage: number) {
    return this.GetStageTalents(stage).every((talent) => isBig(talent) || this.isUnlocked(talent.ID));
  }
  /** Entries ("Item_…") of all talents that the player has bought. */
  EntryListGet() {
    const { unlock, unlockBig } = ModuleCenter.DataModule.GetUser().GetData().talentData;
    return [...unlock, ...unlockBig].flatMap((id) => this.dictionary.get(id)?.Entry ?? []);
  }

  private isUnlocked(id: string) {
    return ModuleCenter.DataModule.GetUser().Talent_isUnlock_New(id);
  }
}
