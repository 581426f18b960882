/**
 * npm run bench way: compares how long players wait for the home and for the first choice, between the release of these
 * sources and that of the commit before, on a mid-range phone of four years ago. The seconds depend on this machine; their
 * ratio counts.
 */
import { UserError } from "../../../tools/run/basics.mjs";
import { runBundled } from "../../../tools/run/runBundled";
import type { Moment, Visit } from "./measureVisit";
import { commitBefore, release } from "./releases";

/** Bytes per ms, and ms until the first byte. */
const nets = { "4G": [1125, 170], "3G": [200, 300] };

const describe = ({ seconds, files, kB }: Moment) =>
  `${seconds.toFixed(1)} s, ${files} files, ${kB.toFixed(0)} kB`;

export async function compareLoading(before = commitBefore()) {
  const releases = { [before]: await release(before), now: await release() };
  const rows: Record<string, Record<string, string>> = {};
  for (const [net, [rate, latency]] of Object.entries(nets))
    for (const visit of ["first", "back"])
      for (const [name, sources] of Object.entries(releases)) {
        const site = `${sources}/build/site`;
        const args = [site, `${rate}`, `${latency}`, visit];
        const { good, output } = await runBundled(`${sources}/tests/bench/way/measureVisit.ts`, args);
        if (!good) throw new UserError(output);
        const { home, choice }: Visit = JSON.parse(output);
        rows[`${net}, ${visit === "back" ? "second visit" : "first visit"}, ${name}`] = {
          home: describe(home),
          "first choice": describe(choice),
        };
      }
  console.table(rows);
}
