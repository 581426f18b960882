/** Shows the item that the page's address names, and follows the address when it changes. */
import { engine } from "../../../src/engine/Engine";
import { type Address, defaultGround, kindOf, readAddress } from "../address";
import { peopleNamed, pictureNamed } from "../catalogue";
import { html } from "../html";
import { ComponentView } from "./ComponentView";
import { fontPage } from "./font";
import { showGround } from "./ground";
import { PeopleView, SHADOW_URL } from "./PeopleView";
import { PictureView } from "./PictureView";
import { SkeletonView } from "./SkeletonView";
import { createSkeleton } from "./skeletons";
import { soundPage } from "./sound";
import { fitStage, load, openStage, SCREEN, type Size, settle } from "./stage";
import { showStory } from "./story";
import type { View } from "./View";

const views: Record<string, (address: Address) => Promise<View>> = {
  component: async (address) => new ComponentView(address),
  skeleton: async (address) => new SkeletonView(await createSkeleton(address.skeleton), address),
  people: async (address) => {
    await load(SHADOW_URL);
    return new PeopleView(await Promise.all(peopleNamed(address.people).map(createSkeleton)), address);
  },
  picture: async (address) => {
    if (!pictureNamed(address.picture)) await load(address.picture);
    return new PictureView(address);
  },
};
/** Kinds that are shown as plain pages, without the game's stage. */
const pages: Record<string, (path: string) => Promise<HTMLElement>> = { sound: soundPage, font: fontPage };

let shown: Address = {};
let view: View | null = null;
let page: HTMLElement | null = null;

/** Both pages on which `data-ready` tells tests and `shoot.ts` that the item is shown: this one, and the one round the frame. */
const readyFlags = [window, window.parent].map(({ document }) => document.body.dataset);

export function openViewer() {
  let lastRequest = 0;
  let queue = Promise.resolve();
  let isAddressNew = true;
  /** Changes are shown one after the other; of several that come meanwhile only the last one is. */
  const follow = () => {
    const request = ++lastRequest;
    for (const dataset of readyFlags) delete dataset.ready;
    queue = queue.then(async () => {
      if (request !== lastRequest) return;
      const update = isAddressNew ? show : layOut;
      isAddressNew = false;
      await update().catch(showError);
      if (request === lastRequest) for (const dataset of readyFlags) dataset.ready = visibleArea().join();
    });
  };
  addEventListener("resize", follow);
  addEventListener("hashchange", () => {
    isAddressNew = true;
    follow();
  });
  follow();
}

async function show() {
  const [before, address] = [shown, readAddress(location.hash)];
  const kind = kindOf(address);
  if (!kind) return;
  const wasStory = kindOf(before) === "story";
  if (kindOf(before) && wasStory !== (kind === "story")) return location.reload(); // stories and other items have different stages
  shown = address;
  if (kind === "story") {
    page?.remove(); // the message about a story before that didn't come
    return showStory(address.story);
  }
  const isSameItem = before[kind] === address[kind] && Object.keys(before).every((word) => word in address);
  if (view && isSameItem) {
    const changed = Object.entries(address).filter(([word, value]) => before[word] !== value);
    view.update(changed.length ? Object.fromEntries(changed) : address); // the same address plays its clips again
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
  await layOut();
  if (view) await settle(Number(address.time ?? 0), "time" in address);
}

async function layOut() {
  if (!view) return;
  const { size, ground = defaultGround[kindOf(shown) ?? "component"] ?? "" } = shown;
  fitStage(size ? (size.split("x").map(Number) as Size) : null, view.room);
  await showGround(ground);
  view.layOut(engine.stage.stageWidth, engine.stage.stageHeight);
}

/** px round the item on screenshots. */
const SCREENSHOT_MARGIN = 24;
/** The item's area in the window, as x, y, width and height; the whole stage if the address gives it a size. */
function visibleArea() {
  if (!view) return [0, 0, innerWidth, innerHeight];
  const { left, top, scale, width, height } = engine.stage.fitted;
  const bounds = view.node.getBounds();
  const isWhole = "size" in shown || view.room === SCREEN || !bounds.width;
  const [x, y, right, bottom] = isWhole
    ? [0, 0, width, height]
    : [
        Math.max(0, bounds.left - SCREENSHOT_MARGIN),
        Math.max(0, bounds.top - SCREENSHOT_MARGIN),
        Math.min(width, bounds.right + SCREENSHOT_MARGIN),
        Math.min(height, bounds.bottom + SCREENSHOT_MARGIN),
      ];
  return [left + x * scale, top + y * scale, (right - x) * scale, (bottom - y) * scale];
}

function showError(error: Error) {
  console.error(error);
  view?.close();
  view = null;
  page = document.body.appendChild(html("pre", { className: "fault" }, error.message));
}
