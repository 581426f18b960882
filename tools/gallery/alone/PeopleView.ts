/** All people side by side, at the size that they have in the game. */
import { Sprite } from "pixi.js";
import { engine } from "../../../src/engine/Engine";
import { Node } from "../../../src/engine/node/Node";
import type { Skeleton } from "../../../src/engine/skeleton/Skeleton";
import type { Address } from "../address";
import { filtersNamed } from "../filters";
import { SCREEN } from "./stage";
import type { View } from "./View";

const IN_A_ROW = 5;
/** px at both edges, for what they hold. */
const SIDE = 30;
const FROM_ROW_TO_ROW = 190;
export const SHADOW = "CDN/Common/Shadow.png";

export class PeopleView implements View {
  readonly node = new Node("people");
  readonly room = SCREEN;

  constructor(
    private readonly people: Skeleton[],
    address: Address,
  ) {
    engine.stage.addChild(this.node);
    const rows = Math.ceil(people.length / IN_A_ROW);
    const inRow = Math.ceil(people.length / rows);
    for (const [i, one] of people.entries()) {
      const row = Math.floor(i / inRow);
      const inThis = Math.min(inRow, people.length - row * inRow);
      const x = SIDE + ((720 - 2 * SIDE) * ((i % inRow) + 0.5)) / inThis;
      const y = 860 + row * FROM_ROW_TO_ROW;
      const shadow = new Sprite(engine.loader.texture(SHADOW) ?? undefined);
      shadow.anchor.set(0.5);
      for (const thing of [shadow, one]) {
        thing.position.set(x, y);
        this.node.addChild(thing);
      }
    }
    this.change(address);
  }

  stand(width: number, height: number) {
    this.node.position.set((width - 720) / 2, (height - 1280) / 2);
  }

  change({ clip, skin, filter }: Address) {
    for (const one of this.people) {
      if (clip) one.play(clip);
      if (skin !== undefined) one.showSkin(...skin.split(",").filter(Boolean));
      if (filter !== undefined) one.colorFilters = filtersNamed(filter);
    }
  }

  close() {
    this.node.destroy();
  }
}
