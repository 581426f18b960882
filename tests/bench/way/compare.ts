/**
 * How long a player is on his way into the game, on a middle-class phone of four years ago: the release of these sources
 * beside that of the commit before. Another machine gives other seconds: judge by their ratio.
 */
import { Trouble } from "../../../tools/run/basics.mjs";
import { bundled } from "../../../tools/run/bundled";
import { commitBefore, release } from "./releases";
import type { Moment, Visit } from "./walk";

/** Bytes in a ms, and ms until the first byte. */
const nets = { "4G": [1125, 170], "3G": [200, 300] };

const tell = ({ seconds, files, kB }: Moment) =>
  `${seconds.toFixed(1)} s, ${files} files, ${kB.toFixed(0)} kB`;

export async function compareWays(before = commitBefore()) {
  const releases = { [before]: await release(before), now: await release() };
  const rows: Record<string, Record<string, string>> = {};
  for (const [net, [rate, latency]] of Object.entries(nets))
    for (const visit of ["first", "back"])
      for (const [name, sources] of Object.entries(releases)) {
        const site = `${sources}/build/site`;
        const args = [site, `${rate}`, `${latency}`, visit];
        const { good, output } = await bundled(`${sources}/tests/bench/way/walk.ts`, args);
        if (!good) throw new Trouble(output);
        const { home, choice }: Visit = JSON.parse(output);
        rows[`${net}, ${visit === "back" ? "second visit" : "first visit"}, ${name}`] = {
          home: tell(home),
          "first choice": tell(choice),
        };
      }
  console.table(rows);
}
