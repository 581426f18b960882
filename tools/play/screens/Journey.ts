/** The place that the runs go to: a save with which it is open, and the way there from the home. */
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
import type { Target } from "./sight";

/** Of the players for testers: he knows everybody. */
const KNOWS_ALL = 5;
/** So many challenges were passed before the hardest ones come. */
const PASSED = 3;

/** The screens from which those runs begin that don't begin on the line of islands. */
const entries: ScreenName[] = ["RankEntryUI", "SpaceModeEntryUI", "DailyChallengeEntryUI"];
function entryOf(chapter: string) {
  const [endless, space, challenge] = entries;
  if (isChallenge(chapter)) return challenge;
  return { [Chapter.endless]: endless, [Chapter.space]: space }[chapter];
}

export class Journey {
  private readonly entry = entryOf(this.chapter);
  /** On the line of islands; -1 for all other places. */
  private readonly index = tables()
    .mapScenes.GetCoverScenes()
    .findIndex(({ ChapterID }) => ChapterID === this.chapter);

  /** `place` is a chapter, or the id of a daily challenge. */
  constructor(private readonly place: string) {}

  get chapter() {
    return chapterOf(this.place).chapter ?? "";
  }

  /** The farthest island is open, or this one. */
  prepare() {
    const { index } = this;
    player().LoadUserData(savedPlayer(KNOWS_ALL, index < 0 ? undefined : index + 1));
    runEffect(Call.StatGlobal, `${StatKey.Pass_DailyChallenge}=${PASSED}`);
    player().Save(true);
  }

  /** Whether it can be set out for today: a challenge comes and goes. */
  get isOpen() {
    if (!isChallenge(this.chapter)) return true;
    if (isChallengePassedToday()) return false;
    const { row } = todaysChallenge(GameHelper.GetDateText(TimeMgr.SystemTime));
    return row?.ID === this.place || row?.MapScene === this.place;
  }

  /** A tap there would begin a run somewhere else. */
  isAstray({ name }: Target) {
    const { UIModule } = ModuleCenter;
    const cover = UIModule.GetUI("CoverUI");
    if (RunHelper.isOnInGame || !cover.isShown || !name.startsWith("btn_go")) return false;
    const open = entries.find((entry) => UIModule.GetUI(entry).isShown);
    return open !== this.entry || (!open && cover.nowIndex !== this.index);
  }
}
