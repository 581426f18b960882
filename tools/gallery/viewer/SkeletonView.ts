/** Shows a skeleton with its clips, skins, joints and colour filters. */
import { engine } from "../../../src/engine/Engine";
import type { Skeleton } from "../../../src/engine/skeleton/Skeleton";
import type { Address } from "../address";
import { filtersNamed } from "../filters";
import { wearHat } from "./hats";
import { Joints } from "./Joints";
import { sceneryOffset } from "./skeletons";
import { SCREEN, type Size } from "./stage";
import type { View } from "./View";

const MARGIN = 40;

export class SkeletonView implements View {
  private readonly joints;
  private zoom = 2;
  private mirror = 1;

  constructor(
    readonly node: Skeleton,
    address: Address,
  ) {
    engine.stage.addChild(node);
    this.joints = new Joints(node);
    if (this.isScenery) this.zoom = 1;
    this.update(address);
  }

  private get isScenery() {
    return sceneryOffset(this.node).x > 0;
  }
  private get bounds() {
    return this.node.template.bounds ?? this.node.getLocalBounds().rectangle;
  }
  get room(): Size {
    if (this.isScenery) return SCREEN;
    const { width, height } = this.bounds;
    return [width * this.zoom + 2 * MARGIN, height * this.zoom + 2 * MARGIN];
  }

  layOut(width: number, height: number) {
    const { node, bounds, zoom } = this;
    const place = sceneryOffset(node);
    if (this.isScenery) node.position.set(width / 2 - 360 + place.x, height / 2 - 640 + place.y);
    else node.position.set(width / 2, height / 2 - (bounds.y + bounds.height / 2) * zoom);
  }

  update({ clip, skin, hat, joints, speed, mirror, filter, zoom }: Address) {
    const { node } = this;
    if (clip) node.play(clip);
    if (skin !== undefined) node.showSkin(...skin.split(",").filter(Boolean));
    if (hat !== undefined) wearHat(node, hat);
    if (joints) this.joints.visible = joints === "1";
    if (speed) node.speed = Number(speed);
    if (filter !== undefined) node.colorFilters = filtersNamed(filter);
    if (mirror) this.mirror = mirror === "1" ? -1 : 1;
    if (zoom) this.zoom = Number(zoom);
    node.scale.set(this.zoom * this.mirror, this.zoom);
  }

  close() {
    this.joints.destroy();
    this.node.destroy();
  }
}
