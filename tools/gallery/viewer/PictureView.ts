/** Shows a picture of a UI package or from a file, with the borders that keep their size when it is stretched. */
import { Graphics } from "pixi.js";
import { engine } from "../../../src/engine/Engine";
import { Picture, PictureLoader } from "../../../src/toolkit/widgets";
import type { Address } from "../address";
import { pictureNamed } from "../catalogue";
import type { Size } from "./stage";
import type { View } from "./View";

const MARGIN = 40;

export class PictureView implements View {
  private readonly picture;
  private readonly borders = new Graphics();
  private zoom = 1;

  constructor(address: Address) {
    const file = pictureNamed(address.picture);
    this.picture = file ? new Picture() : new PictureLoader();
    this.picture.url = file ? `ui://${address.picture}` : address.picture;
    if (file?.nine) this.drawBorders(file.size, file.nine);
    engine.stage.addChild(this.node);
    this.node.addChild(this.borders);
    this.update(address);
  }

  get node() {
    return this.picture.node;
  }
  get room(): Size {
    const { width, height } = this.picture;
    return [width * this.zoom + 2 * MARGIN, height * this.zoom + 2 * MARGIN];
  }

  private drawBorders([width, height]: Size, [left, top, right, bottom]: [number, number, number, number]) {
    for (const x of [left, width - right]) this.borders.moveTo(x, 0).lineTo(x, height);
    for (const y of [top, height - bottom]) this.borders.moveTo(0, y).lineTo(width, y);
    this.borders.stroke({ color: 0xe02080, pixelLine: true });
  }

  layOut(width: number, height: number) {
    const { picture, zoom } = this;
    picture.setPosition(Math.round((width - picture.width) / 2), Math.round((height - picture.height) / 2));
    picture.scaleX = picture.scaleY = zoom;
  }

  update({ zoom, nine }: Address) {
    if (zoom) this.zoom = Number(zoom);
    if (nine) this.borders.visible = nine === "1";
  }

  close() {
    this.picture.dispose();
  }
}
