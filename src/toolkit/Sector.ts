/** The part of a picture that a clock's hand has passed on its way round. */
import { Mesh, MeshGeometry, Texture } from "pixi.js";
import type { Area } from "./Widget";

const ROUND = 2 * Math.PI;

export class Sector extends Mesh {
  constructor() {
    super({ geometry: new MeshGeometry({}), texture: Texture.EMPTY });
  }

  /** `area` is where the whole picture lies; the hand turns round its middle. */
  show(texture: Texture, { left, top, width, height }: Area, share: number) {
    this.texture = texture;
    // Empty borders may be missing on the page.
    const { x, y, width: drawnWidth, height: drawnHeight } = texture.trim ?? texture.orig;
    const [across, down] = [width / texture.orig.width, height / texture.orig.height];
    const seen = { left: x - texture.orig.width / 2, top: y - texture.orig.height / 2 };
    const corners = [
      [seen.left + drawnWidth, seen.top],
      [seen.left + drawnWidth, seen.top + drawnHeight],
      [seen.left, seen.top + drawnHeight],
      [seen.left, seen.top],
    ].map(([x, y]) => (Math.atan2(x, -y) + ROUND) % ROUND);
    const end = ROUND * share;
    const edge = [0, ...corners.filter((angle) => angle < end), end].map((angle) => {
      const [x, y] = [Math.sin(angle), -Math.cos(angle)];
      const far = Math.min(
        (x >= 0 ? seen.left + drawnWidth : seen.left) / x,
        (y >= 0 ? seen.top + drawnHeight : seen.top) / y,
      );
      return [x * far, y * far];
    });
    const points = [[0, 0], ...edge];
    this.geometry.positions = Float32Array.from(
      points.flatMap(([x, y]) => [left + width / 2 + x * across, top + height / 2 + y * down]),
    );
    this.geometry.uvs = Float32Array.from(
      points.flatMap(([x, y]) => [(x - seen.left) / drawnWidth, (y - seen.top) / drawnHeight]),
    );
    this.geometry.indices = Uint32Array.from(edge.slice(1).flatMap((_, i) => [0, i + 1, i + 2]));
  }
}
