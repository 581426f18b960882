/** Shows one thing alone, as the page's address says, and follows the address when it changes. */
import { engine } from "../../../src/engine/Engine";
import { type Address, kindOf, readAddress, usualGround } from "../address";
import { peopleNamed, pictureNamed } from "../catalogue";
import { html } from "../html";
import { ComponentView } from "./ComponentView";
import { fontPage } from "./font";
import { showGround } from "./ground";
import { PeopleView, SHADOW } from "./PeopleView";
import { PictureView } from "./PictureView";
import { SkeletonView } from "./SkeletonView";
import { born } from "./skeletons";
import { soundPage } from "./sound";
import { fitStage, load, openStage, SCREEN, type Size, settle } from "./stage";
import { showStory } from "./story";
import type { View } from "./View";

const views: Record<string, (address: Address) => Promise<View>> = {
  component: async (address) => new ComponentView(address),
  skeleton: async (address) => new SkeletonView(await born(address.skeleton), address),
  people: async (address) => {
    await load(SHADOW);
    return new PeopleView(await Promise.all(peopleNamed(address.people).map(born)), address);
  },
  picture: async (address) => {
    if (!pictureNamed(address.picture)) await load(address.picture);
    return new PictureView(address);
  },
};
/** These need no stage. */
const pages: Record<string, (path: string) => Promise<HTMLElement>> = { sound: soundPage, font: fontPage };

let shown: Address = {};
let view: View | null = null;
let page: HTMLElement | null = null;

/** Pages that wait for it: its own, and the gallery's that it is a frame of. */
const waiting = [window, window.parent].map(({ document }) => document.body.dataset);

export function showAlone() {
  let asked = 0;
  let turn = Promise.resolve();
  let isOther = true;
  /** One after the other; of several that come meanwhile the last one counts. */
  const follow = () => {
    const own = ++asked;
    for (const dataset of waiting) delete dataset.ready;
    turn = turn.then(async () => {
      if (own !== asked) return;
      const next = isOther ? show : stand;
      isOther = false;
      await next().catch(tell);
      if (own === asked) for (const dataset of waiting) dataset.ready = seen().join();
    });
  };
  addEventListener("resize", follow);
  addEventListener("hashchange", () => {
    isOther = true;
    follow();
  });
  follow();
}

async function show() {
  const [before, address] = [shown, readAddress(location.hash)];
  const kind = kindOf(address);
  if (!kind) return;
  const wasStory = kindOf(before) === "story";
  if (kindOf(before) && wasStory !== (kind === "story")) return location.reload(); // each has a stage of its own
  shown = address;
  if (kind === "story") return showStory(address.story);
  const goesOn = before[kind] === address[kind] && Object.keys(before).every((word) => word in address);
  if (view && goesOn) {
    const changed = Object.entries(address).filter(([word, value]) => before[word] !== value);
    view.change(changed.length ? Object.fromEntries(changed) : address); // asked for again, it plays again
  } else {
    view?.close();
    page?.remove();
    view = page = null;
    if (kind in pages) page = document.body.appendChild(await pages[kind](address[kind]));
    else {
      await openStage();
      engine.clock.scale = 0;
      view = await views[kind](address);
    }
  }
  await stand();
  if (view) await settle(Number(address.time ?? 0), "time" in address);
}

async function stand() {
  if (!view) return;
  const { size, ground = usualGround[kindOf(shown) ?? "component"] ?? "" } = shown;
  fitStage(size ? (size.split("x").map(Number) as Size) : null, view.room);
  await showGround(ground);
  view.stand(engine.stage.stageWidth, engine.stage.stageHeight);
}

/** px that are left round a thing. */
const ROUND = 24;
/** Where in the window the thing is: x, y, width, height. It is all of the stage if that has a size of its own. */
function seen() {
  if (!view) return [0, 0, innerWidth, innerHeight];
  const { left, top, scale, width, height } = engine.stage.fitted;
  const bounds = view.node.getBounds();
  const isWhole = "size" in shown || view.room === SCREEN || !bounds.width;
  const [x, y, right, bottom] = isWhole
    ? [0, 0, width, height]
    : [
        Math.max(0, bounds.left - ROUND),
        Math.max(0, bounds.top - ROUND),
        Math.min(width, bounds.right + ROUND),
        Math.min(height, bounds.bottom + ROUND),
      ];
  return [left + x * scale, top + y * scale, (right - x) * scale, (bottom - y) * scale];
}

function tell(error: Error) {
  console.error(error);
  view?.close();
  view = null;
  page = document.body.appendChild(html("pre", { className: "fault" }, error.message));
}
