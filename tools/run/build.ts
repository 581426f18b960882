/** npm run build: makes a release in build/site/. */
import { explainOutput, Trouble, timed } from "./basics.mjs";
import { buildContent } from "./content";
import { makeRelease, ownFolder, publish } from "./release";

export async function run() {
  const content = await buildContent({ show: true });
  if (!content.good) throw new Trouble(content.output);
  const site = `${ownFolder()}/site`;
  const release = await timed("Release", () => makeRelease(site));
  if (!release.good) throw new Trouble(explainOutput(release.output));
  await publish(site);
  console.log("It is in build/site/, for any web server.");
}
