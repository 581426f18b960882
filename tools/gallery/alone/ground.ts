/** What things stand on: a flat colour, or a place of the game with all that moves there. */
import { Graphics, Sprite } from "pixi.js";
import { engine } from "../../../src/engine/Engine";
import { Node } from "../../../src/engine/node/Node";
import { flat, places, skeletons } from "../catalogue";
import { born, placeOf } from "./skeletons";
import { load, SCREEN } from "./stage";

let ground: Paper | Place | null = null;

/** To be called again after each change of the stage's size. */
export async function showGround(name: string) {
  const { stage } = engine;
  if (name !== ground?.name) {
    const next = name in flat ? new Paper(name) : await placeNamed(name);
    ground?.destroy();
    ground = stage.addChild(next);
    ground.depth = -1;
  }
  ground.fill(stage.stageWidth, stage.stageHeight);
}

const SQUARE = 20;

class Paper extends Node {
  private readonly shape = this.addChild(new Graphics());

  fill(width: number, height: number) {
    const { shape, name } = this;
    shape.clear().rect(0, 0, width, height).fill(flat[name]);
    if (name !== "checked") return;
    for (let y = 0; y < height; y += SQUARE)
      for (let x = y % (2 * SQUARE); x < width; x += 2 * SQUARE) shape.rect(x, y, SQUARE, SQUARE);
    shape.fill("#d8d8d8");
  }
}

/** Dots of a backdrop by px. Its middle is that of the screen. */
const DOTS = 1.5;

class Place extends Node {
  constructor(
    name: string,
    private readonly backdrop: Sprite,
  ) {
    super(name);
    backdrop.anchor.set(0.5);
    backdrop.scale.set(1 / DOTS);
    backdrop.position.set(SCREEN[0] / 2, SCREEN[1] / 2);
    this.pivot.copyFrom(backdrop.position);
    this.addChild(backdrop);
  }

  /** In a window that is larger than the backdrop, all is larger. */
  fill(width: number, height: number) {
    this.scale.set(Math.max(1, width / this.backdrop.width, height / this.backdrop.height));
    this.position.set(width / 2, height / 2);
  }
}

async function placeNamed(name: string) {
  const url = places.get(name);
  if (!url) throw new Error(`There is no ground ${name}`);
  await load(url);
  const place = new Place(name, new Sprite(engine.loader.texture(url) ?? undefined));
  const [where, hour] = name.split("_");
  for (const one of skeletons.keys()) {
    if (!one.startsWith(where)) continue;
    const thing = await born(one);
    thing.play(hour);
    thing.position.copyFrom(placeOf(thing));
    thing.touchable = false;
    place.addChild(thing);
  }
  return place;
}
