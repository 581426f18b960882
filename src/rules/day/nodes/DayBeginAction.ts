/** Start of a day: saves the run, adds what the previous day has earned, and shows the survivors. */
import { GameLog } from "../../../core/log/GameLog";
import { UserDataMgr } from "../../../data/save/UserDataMgr";
import { player } from "../../data";
import { setCheckpoint } from "../../run/dayRollback";
import { forgetOldEvents } from "../../run/forgetOldEvents";
import { takeLuggage } from "../../run/luggage";
import { theRun } from "../../run/now";
import type { Run } from "../../run/Run";
import { RuleActionNode } from "../RuleNode";
import { addDayEarnings } from "./dayEarnings";
import { setDayValues } from "./dayValues";

/** Every fifth day the run is saved under the backup key instead. */
const BACKUP_INTERVAL_DAYS = 5;

export class DayBeginAction extends RuleActionNode {
  static readonly NodeName = "DayBegin";

  override Enter() {
    const run = theRun();
    const { main, watcher } = run;
    forgetOldEvents(run);
    this.save(run);
    GameLog.Log("【一天初始化】");
    main.day++;
    run.isOpenDeal = run.showMiniDiary = run.keepDiaryOrder = false;
    setDayValues(main);
    if (main.day > 1) addDayEarnings(run);
    watcher.onDayStart(main.day);
    if (!run.arePeopleShown) this.showPeople(run);
    // With nobody at home there is no diary: the day is skipped, and told with the next one.
    if (run.atHome.length === 0) main.skipDay.push(main.day);
  }

  /** Saves the run, except on the morning that it was loaded from. */
  private save(run: Run) {
    const { main, isContinued, arePeopleShown } = run;
    if (main.day === 0 || (isContinued && !arePeopleShown)) return;
    for (const unit of run.people) unit.DrawLuck();
    const { GameSavedStroageKey, GameSavedStroageKey_Bak } = UserDataMgr;
    const key = main.day % BACKUP_INTERVAL_DAYS === 0 ? GameSavedStroageKey_Bak : GameSavedStroageKey;
    player().Save(true); // the player's save goes first, so that the day counts only once, wherever the game is closed
    if (!player().SetGameSaved(key, main)) return;
    run.luggage = null;
    takeLuggage();
    setCheckpoint(main);
    player().Save();
  }

  /** Shows the survivors to the watcher. Those of a new run are created first. */
  private showPeople(run: Run) {
    const { main, watcher, people } = run;
    run.arePeopleShown = true;
    watcher.onFirstDayShown(main.day);
    if (people.length === 0) for (const id of main.teamIds) run.addSurvivor(id);
    else for (const [place, unit] of people.entries()) watcher.onSurvivorAdded(unit, place);
  }
}
