/** Backgrounds of the viewer: a flat colour, or a place of the game with its animated scenery. */
import { Graphics, Sprite } from "pixi.js";
import { engine } from "../../../src/engine/Engine";
import { Node } from "../../../src/engine/node/Node";
import { flatGrounds, places, skeletons } from "../catalogue";
import { createSkeleton, sceneryOffset } from "./skeletons";
import { load, SCREEN } from "./stage";

let ground: FlatGround | Place | null = null;

/** Must be called again after each change of the stage's size. */
export async function showGround(name: string) {
  const { stage } = engine;
  if (name !== ground?.name) {
    const next = name in flatGrounds ? new FlatGround(name) : await placeNamed(name);
    ground?.destroy();
    ground = stage.addChild(next);
    ground.depth = -1;
  }
  ground.fill(stage.stageWidth, stage.stageHeight);
}

/** px of the squares that show transparency. */
const SQUARE_SIZE = 20;

class FlatGround extends Node {
  private readonly shape = this.addChild(new Graphics());

  fill(width: number, height: number) {
    const { shape, name } = this;
    shape.clear().rect(0, 0, width, height).fill(flatGrounds[name]);
    if (name !== "checked") return;
    for (let y = 0; y < height; y += SQUARE_SIZE)
      for (let x = y % (2 * SQUARE_SIZE); x < width; x += 2 * SQUARE_SIZE)
        shape.rect(x, y, SQUARE_SIZE, SQUARE_SIZE);
    shape.fill("#d8d8d8");
  }
}

/** Pixels of a backdrop's picture per px of the design. */
const BACKDROP_RESOLUTION = 1.5;

class Place extends Node {
  constructor(
    name: string,
    private readonly backdrop: Sprite,
  ) {
    super(name);
    backdrop.anchor.set(0.5);
    backdrop.scale.set(1 / BACKDROP_RESOLUTION);
    backdrop.position.set(SCREEN[0] / 2, SCREEN[1] / 2);
    this.pivot.copyFrom(backdrop.position);
    this.addChild(backdrop);
  }

  /** The place is enlarged when the stage is larger than the backdrop. */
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
  const [placeName, hour] = name.split("_");
  for (const one of skeletons.keys()) {
    if (!one.startsWith(placeName)) continue;
    const thing = await createSkeleton(one);
    thing.play(hour);
    thing.position.copyFrom(sceneryOffset(thing));
    thing.touchable = false;
    place.addChild(thing);
  }
  return place;
}
