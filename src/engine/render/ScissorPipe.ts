/**
 * Draws nodes that are cut off at a rectangle: the graphics card leaves out what lies beyond it. PixiJS has such masks, but
 * no way to draw them; its others draw their shape twice, and need a second plane as large as the screen.
 */
import {
  AlphaMask,
  Bounds,
  type Container,
  ExtensionType,
  type InstructionSet,
  Matrix,
  type RenderTarget,
  type ScissorMask,
  type WebGLRenderer,
} from "pixi.js";

/** Of a turn, what can't be seen. */
const STRAIGHT = 0.002;

interface Box {
  left: number;
  bottom: number;
  right: number;
  top: number;
}
interface Cut {
  renderPipeId: "scissorMask";
  canBundle: false;
  /** Null where the cut ends. */
  node: Container | null;
  mask: ScissorMask;
}

export class ScissorPipe {
  static readonly extension = { type: ExtensionType.WebGLPipes, name: "scissorMask" };
  /** In dots, the innermost last. What filters draw on has its own. */
  private boxes = new WeakMap<RenderTarget, Box[]>();
  /** The card cuts straight: photographs that hang askew are drawn apart, and then laid there. */
  private readonly turned = new Map<ScissorMask, AlphaMask>();
  private readonly place = new Matrix();
  private readonly bounds = new Bounds();

  constructor(private readonly renderer: WebGLRenderer) {
    const { adaptor } = renderer.renderTarget;
    const begin = adaptor.startRenderPass.bind(adaptor);
    adaptor.startRenderPass = (...pass) => {
      renderer.gl.disable(renderer.gl.SCISSOR_TEST); // it is emptied as a whole
      begin(...pass);
      this.cut();
    };
    renderer.runners.prerender.add(this);
  }
  /** Whatever became of the last frame. */
  prerender() {
    this.boxes = new WeakMap();
  }

  push(mask: ScissorMask, node: Container, set: InstructionSet) {
    const { b, c } = node.relativeGroupTransform;
    if (Math.abs(b) + Math.abs(c) > STRAIGHT) {
      const turned = new AlphaMask({ mask: mask.mask });
      this.turned.set(mask, turned);
      this.renderer.renderPipes.alphaMask.push(turned, node, set);
      return;
    }
    this.add(set, { renderPipeId: "scissorMask", canBundle: false, node, mask });
  }
  pop(mask: ScissorMask, node: Container, set: InstructionSet) {
    const turned = this.turned.get(mask);
    if (turned) {
      this.turned.delete(mask);
      this.renderer.renderPipes.alphaMask.pop(turned, node, set);
      return;
    }
    this.add(set, { renderPipeId: "scissorMask", canBundle: false, node: null, mask });
  }
  private add(set: InstructionSet, cut: Cut) {
    this.renderer.renderPipes.batch.break(set);
    set.add(cut);
  }

  execute({ node, mask }: Cut) {
    const { renderTarget } = this.renderer.renderTarget;
    const boxes = this.boxes.get(renderTarget) ?? [];
    this.boxes.set(renderTarget, boxes);
    if (node) boxes.push(this.boxOf(node, mask, boxes.at(-1)));
    else boxes.pop();
    this.cut();
  }

  private cut() {
    const { gl, renderTarget } = this.renderer;
    const box = this.boxes.get(renderTarget.renderTarget)?.at(-1);
    if (!box) return gl.disable(gl.SCISSOR_TEST);
    gl.enable(gl.SCISSOR_TEST);
    gl.scissor(box.left, box.bottom, Math.max(0, box.right - box.left), Math.max(0, box.top - box.bottom));
  }

  private boxOf(node: Container, { mask }: ScissorMask, outer?: Box): Box {
    const { globalUniforms, renderTarget } = this.renderer;
    const { projectionMatrix, worldTransformMatrix, offset } = globalUniforms.globalUniformData;
    const place = this.place.copyFrom(node.relativeGroupTransform);
    place.prepend(worldTransformMatrix).translate(-offset.x, -offset.y).prepend(projectionMatrix);
    this.bounds.clear().addFrame(mask.x, mask.y, mask.x + mask.width, mask.y + mask.height, place);
    const { minX, minY, maxX, maxY } = this.bounds; // from -1 to 1, as the card counts
    const { x, y, width, height } = renderTarget.viewport;
    const { isRoot, pixelHeight } = renderTarget.renderTarget;
    const low = isRoot ? pixelHeight - height - y : y;
    const box = {
      left: Math.round(x + ((minX + 1) / 2) * width),
      right: Math.round(x + ((maxX + 1) / 2) * width),
      bottom: Math.round(low + ((minY + 1) / 2) * height),
      top: Math.round(low + ((maxY + 1) / 2) * height),
    };
    if (!outer) return box;
    return {
      left: Math.max(box.left, outer.left),
      right: Math.min(box.right, outer.right),
      bottom: Math.max(box.bottom, outer.bottom),
      top: Math.min(box.top, outer.top),
    };
  }

  destroy() {}
}
