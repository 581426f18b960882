/** What is bought between runs, in stages: some small talents each, and a big one after the last of them. */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { SeededRandom } from "../../core/random/SeededRandom";
import type { OutsideTalentRow } from "./rows";
import { TableHandler } from "./TableHandler";

const isBig = ({ ID }: OutsideTalentRow) => ID.includes("Big");

export class OutsideTalentDataHandler extends TableHandler<"OutsideTalentData"> {
  private highest = 0;

  constructor() {
    super("OutsideTalentData");
  }

  get maxStage() {
    this.highest ||= Math.max(...this.datas.map(({ NeedLevel }) => NeedLevel));
    return this.highest;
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
  /** The big one that comes right after this small one. */
  GetNextBigTalent(id: string) {
    const small = this.GetSmallList();
    const at = small.findIndex(({ ID }) => ID === id);
    if (at < 0) return null;
    const stage = small[at].NeedLevel;
    return small[at + 1]?.NeedLevel === stage ? null : this.GetBigOfStage(stage);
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
  /** New records, in an order that looks like chance and is the same each time, on every device. */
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

  /** Of the talents of that stage; -1 when the player has them all. */
  GetFirstLockedIndex(stage: number) {
    return this.GetStageTalents(stage).findIndex(({ ID }) => !this.isUnlocked(ID));
  }
  /** The first with something left to buy, or -1. */
  GetCurrentStage() {
    const stages = this.datas.filter(({ ID }) => !this.isUnlocked(ID)).map(({ NeedLevel }) => NeedLevel);
    return stages.length ? Math.min(...stages) : -1;
  }
  Unlock_MiniAllLevel(stage: number) {
    return this.GetStageTalents(stage).every((talent) => isBig(talent) || this.isUnlocked(talent.ID));
  }
  /** What the player has bought. */
  EntryListGet() {
    const { unlock, unlockBig } = ModuleCenter.DataModule.GetUser().GetData().talentData;
    return [...unlock, ...unlockBig].flatMap((id) => this.dictionary.get(id)?.Entry ?? []);
  }

  private isUnlocked(id: string) {
    return ModuleCenter.DataModule.GetUser().Talent_isUnlock_New(id);
  }
}
