/** All people side by side, or four round the fire, at the size that they have in the game. */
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

const IN_A_ROW = 5;
/** px at both edges, for what they hold. */
const SIDE = 30;
const FROM_ROW_TO_ROW = 270;
const LAST_ROW = 1230;
export const SHADOW = "CDN/Common/Shadow.png";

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
      const shadow = new Sprite(engine.loader.texture(SHADOW) ?? undefined);
      shadow.anchor.set(0.5);
      for (const thing of [shadow, one]) {
        thing.position.set(...places[i]);
        this.node.addChild(thing);
      }
      if (places === seats) sitDown(one, i);
    }
    this.change(address);
  }

  stand(width: number, height: number) {
    this.node.position.set((width - 720) / 2, (height - 1280) / 2);
  }

  change({ clip, skin, hat, filter }: Address) {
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
  const rows = Math.ceil(count / IN_A_ROW);
  const inRow = Math.ceil(count / rows);
  return Array.from({ length: count }, (_, i): [x: number, y: number] => {
    const row = Math.floor(i / inRow);
    const inThis = Math.min(inRow, count - row * inRow);
    return [
      SIDE + ((720 - 2 * SIDE) * ((i % inRow) + 0.5)) / inThis,
      LAST_ROW - (rows - 1 - row) * FROM_ROW_TO_ROW,
    ];
  });
};

/** As in a run: the inner two sit, and all look at the fire. */
function sitDown(one: Skeleton, i: number) {
  if (i === 1 || i === 2) one.play("Idle_Sit");
  if (i < 2) one.scale.x = -1;
}
