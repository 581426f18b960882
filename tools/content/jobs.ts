/** The list of all jobs of the content build. */
import { campJobs } from "./camp";
import { challengeJobs } from "./challenge";
import { chestJobs } from "./chest";
import { endingJobs } from "./endings";
import { fightJobs } from "./fight";
import { findFaultJobs } from "./findFault";
import { findItemJobs } from "./findItem";
import { fontJobs } from "./fontFiles";
import { guestJobs } from "./guests";
import { hatJobs } from "./hats";
import { iconJobs } from "./icons";
import type { Job } from "./job";
import { licenceJobs } from "./licences";
import { miniGameJobs } from "./minigames";
import { peopleJobs } from "./people";
import { progressionJobs } from "./progression";
import { rpsJobs } from "./rps";
import { runJobs } from "./runGame";
import { sceneryJobs } from "./scenery";
import { sceneJobs } from "./scenes";
import { settingsJobs } from "./settings";
import { shipJobs } from "./ship";
import { soundJobs } from "./sounds";
import { spaceJobs } from "./space";
import { tableJobs } from "./tables";
import { uiJobs } from "./ui/jobs";
import { loadPackages } from "./ui/packages";

export async function loadContent() {
  const packages = await loadPackages();
  // Slow jobs come first: the atlas pages of the screens take one core two minutes.
  const jobs: Job[] = [
    ...uiJobs(packages),
    ...sceneryJobs(),
    ...endingJobs(),
    ...campJobs(),
    ...progressionJobs(),
    ...soundJobs(),
    ...shipJobs(),
    ...peopleJobs(),
    ...iconJobs(),
    ...hatJobs(),
    ...runJobs(),
    ...findItemJobs(),
    ...findFaultJobs(),
    ...rpsJobs(),
    ...fightJobs(),
    ...chestJobs(),
    ...miniGameJobs(),
    ...guestJobs(),
    ...spaceJobs(),
    ...challengeJobs(),
    ...sceneJobs(),
    ...tableJobs(),
    ...fontJobs(),
    ...licenceJobs(),
    ...settingsJobs(),
  ];
  return { jobs, packages };
}
