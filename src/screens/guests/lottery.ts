/** The lottery as all screens see it: by the clock that nobody can turn back, and plain chance. */
import { TimeMgr } from "../../core/time/TimeMgr";
import { Lottery } from "../../rules/camp/Lottery";

export const lottery = new Lottery(() => TimeMgr.SystemTime, Math.random);
