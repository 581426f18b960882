/** Shows all people side by side, or four round the fire, at the size that they have in the game. */
import { Sprite } from "pixi.js";
import { seats } from "../../../content/scenes/beach";
import { engine } from "../../../src/engine/Engine";
import { Node } from "../../../src/engine/node/Node";
import type { Skeleton } from "../../../src/engine/skeleton/Skeleton";
import type { Address } from "../address";
import { filtersNamed } from "../filters";
import { wearHat } from "./hats";
import { SCREEN } from "./stage";
import type { View } from "./View";

const MAX_PER_ROW = 5;
/** px at both edges, for things that people hold. */
const SIDE_MARGIN = 30;
const ROW_HEIGHT = 270;
/** y of the feet in the last row. */
const LAST_ROW_Y = 1230;
export const SHADOW_URL = "CDN/Common/Shadow.png";

export class PeopleView implements View {
  readonly node = new Node("people");
  readonly room = SCREEN;

  constructor(
    private readonly people: Skeleton[],
    address: Address,
  ) {
    engine.stage.addChild(this.node);
    const places = people.length > seats.length ? inRows(people.length) : seats;
    for (const [i, one] of people.entries()) {
      const shadow = new Sprite(engine.loader.texture(SHADOW_URL) ?? undefined);
      shadow.anchor.set(0.5);
      for (const thing of [shadow, one]) {
        thing.position.set(...places[i]);
        this.node.addChild(thing);
      }
      if (places === seats) poseByFire(one, i);
    }
    this.update(address);
  }

  layOut(width: number, height: number) {
    this.node.position.set((width - 720) / 2, (height - 1280) / 2);
  }

  update({ clip, skin, hat, filter }: Address) {
    for (const one of this.people) {
      if (clip) one.play(clip);
      if (skin !== undefined) one.showSkin(...skin.split(",").filter(Boolean));
      if (hat !== undefined) wearHat(one, hat);
      if (filter !== undefined) one.colorFilters = filtersNamed(filter);
    }
  }

  close() {
    this.node.destroy();
  }
}

const inRows = (count: number) => {
  const rows = Math.ceil(count / MAX_PER_ROW);
  const inRow = Math.ceil(count / rows);
  return Array.from({ length: count }, (_, i): [x: number, y: number] => {
    const row = Math.floor(i / inRow);
    const countInThisRow = Math.min(inRow, count - row * inRow);
    return [
      SIDE_MARGIN + ((720 - 2 * SIDE_MARGIN) * ((i % inRow) + 0.5)) / countInThisRow,
      LAST_ROW_Y - (rows - 1 - row) * ROW_HEIGHT,
    ];
  });
};

/** Poses a person as in a run: the inner two sit, and all look at the fire. */
function poseByFire(one: Skeleton, i: number) {
  if (i === 1 || i === 2) one.play("Idle_Sit");
  if (i < 2) one.scale.x = -1;
}
