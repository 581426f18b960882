/** Draws a sector of a picture: the part that a clock's hand passes, beginning at the top. */
import { Mesh, MeshGeometry, Texture } from "pixi.js";
import type { Area } from "./Widget";

const FULL_TURN = 2 * Math.PI;

export class Sector extends Mesh {
  constructor() {
    super({ geometry: new MeshGeometry({}), texture: Texture.EMPTY });
  }

  /** `area` is the rectangle of the whole picture; `share` is the visible part, from 0 to 1. */
  show(texture: Texture, { left, top, width, height }: Area, share: number) {
    this.texture = texture;
    // On an atlas page the picture's empty borders may have been trimmed.
    const { x, y, width: drawnWidth, height: drawnHeight } = texture.trim ?? texture.orig;
    const [scaleX, scaleY] = [width / texture.orig.width, height / texture.orig.height];
    const drawn = { left: x - texture.orig.width / 2, top: y - texture.orig.height / 2 };
    const corners = [
      [drawn.left + drawnWidth, drawn.top],
      [drawn.left + drawnWidth, drawn.top + drawnHeight],
      [drawn.left, drawn.top + drawnHeight],
      [drawn.left, drawn.top],
    ].map(([x, y]) => (Math.atan2(x, -y) + FULL_TURN) % FULL_TURN);
    const end = FULL_TURN * share;
    const edge = [0, ...corners.filter((angle) => angle < end), end].map((angle) => {
      const [x, y] = [Math.sin(angle), -Math.cos(angle)];
      const distance = Math.min(
        (x >= 0 ? drawn.left + drawnWidth : drawn.left) / x,
        (y >= 0 ? drawn.top + drawnHeight : drawn.top) / y,
      );
      return [x * distance, y * distance];
    });
    const points = [[0, 0], ...edge];
    this.geometry.positions = Float32Array.from(
      points.flatMap(([x, y]) => [left + width / 2 + x * scaleX, top + height / 2 + y * scaleY]),
    );
    this.geometry.uvs = Float32Array.from(
      points.flatMap(([x, y]) => [(x - drawn.left) / drawnWidth, (y - drawn.top) / drawnHeight]),
    );
    this.geometry.indices = Uint32Array.from(edge.slice(1).flatMap((_, i) => [0, i + 1, i + 2]));
  }
}
