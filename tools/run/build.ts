/** npm run build: makes a release in build/site/. npm run build -- wechat: makes that for a host in build/wechat/. */
import { explainOutput, Trouble, timed } from "./basics.mjs";
import { needContent } from "./content";
import { ownFolder } from "./ownFolder";
import { makeRelease, publish } from "./release";

export async function run([host]: string[]) {
  const make = host ? await makerFor(host) : makeRelease;
  await needContent();
  const name = host ?? "site";
  const folder = `${ownFolder()}/${name}`;
  const release = await timed("Release", () => make(folder));
  if (!release.good) throw new Trouble(explainOutput(release.output));
  await publish(folder, name);
  console.log(
    host ? `It is in build/${host}/. ${release.output}` : "It is in build/site/, for any web server.",
  );
}

/** Here, since it needs tools that the web page does without. */
async function makerFor(host: string) {
  const { makeApp } = await import("./hosts/app");
  const { hosts } = await import("./hosts/hosts");
  const { makeHost } = await import("./hosts/makeHost");
  if (hosts[host]) return (folder: string) => makeHost(hosts[host], folder);
  if (["android", "ios"].includes(host)) return makeApp;
  throw new Trouble(`There is no host ${host}, only ${Object.keys(hosts).join(", ")}, android and ios.`);
}
