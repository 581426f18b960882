/** Leads runs on the screens to one place: prepares a save with which it is open, and finds its buttons on the home screen. */
import { ModuleCenter } from "../../../src/core/modules/ModuleCenter";
import { TimeMgr } from "../../../src/core/time/TimeMgr";
import { player, tables } from "../../../src/rules/data";
import { runEffect } from "../../../src/rules/language/effectClasses";
import { RunHelper } from "../../../src/rules/RunHelper";
import { Chapter, isChallenge } from "../../../src/rules/run/chapters";
import { isChallengePassedToday, todaysChallenge } from "../../../src/rules/todaysChallenge";
import { Call, StatKey } from "../../../src/rules/words";
import { savedPlayer } from "../../../src/screens/testers/savedPlayers";
import type { ScreenName } from "../../../src/start/screens";
import { GameHelper } from "../../../src/ui/GameHelper";
import { chapterOf } from "../playRun";
import type { Target } from "./stageView";

/** Index of the testers' save with all survivors. */
const SAVE_WITH_ALL_HEROES = 5;
/** Number of passed daily challenges after which the hardest ones come. */
const PASSED_CHALLENGES = 3;

/** Screens from which runs begin that aren't chosen in the home's list of islands. */
const entries: ScreenName[] = ["RankEntryUI", "SpaceModeEntryUI", "DailyChallengeEntryUI"];
function entryOf(chapter: string) {
  const [endless, space, challenge] = entries;
  if (isChallenge(chapter)) return challenge;
  return { [Chapter.endless]: endless, [Chapter.space]: space }[chapter];
}

export class Destination {
  private readonly entry = entryOf(this.chapter);
  /** In the home's list of islands; -1 for all other places. */
  private readonly index = tables()
    .mapScenes.GetCoverScenes()
    .findIndex(({ ChapterID }) => ChapterID === this.chapter);

  /** `place` is a chapter, or the id of a daily challenge. */
  constructor(private readonly place: string) {}

  get chapter() {
    return chapterOf(this.place).chapter ?? "";
  }

  /** Loads a save with which the place is open. */
  prepare() {
    const { index } = this;
    player().LoadUserData(savedPlayer(SAVE_WITH_ALL_HEROES, index < 0 ? undefined : index + 1));
    runEffect(Call.StatGlobal, `${StatKey.Pass_DailyChallenge}=${PASSED_CHALLENGES}`);
    player().Save(true);
  }

  /** Whether a run to the place can begin today; challenges change every day. */
  get isOpen() {
    if (!isChallenge(this.chapter)) return true;
    if (isChallengePassedToday()) return false;
    const { row } = todaysChallenge(GameHelper.GetDateText(TimeMgr.SystemTime));
    return row?.ID === this.place || row?.MapScene === this.place;
  }

  /** Whether a tap on the target would begin a run to another place. */
  leadsElsewhere({ name }: Target) {
    const { UIModule } = ModuleCenter;
    const cover = UIModule.GetUI("CoverUI");
    if (RunHelper.isOnInGame || !cover.isShown || !name.startsWith("btn_go")) return false;
    const open = entries.find((entry) => UIModule.GetUI(entry).isShown);
    return open !== this.entry || (!open && cover.nowIndex !== this.index);
  }
}
