/**
 * Draws nodes that are clipped to a rectangle, by the graphics card's scissor test. PixiJS has scissor masks, but no pipe that
 * draws them; its other masks draw their shape twice, and need a stencil buffer as large as the screen.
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

/** Nodes that are turned by less than this (as factors of their matrix) count as upright. */
const ROTATION_TOLERANCE = 0.002;

/** A rectangle in pixels of the render target, whose y points up. */
interface ScissorBox {
  left: number;
  bottom: number;
  right: number;
  top: number;
}
/** Entry in PixiJS' list of drawing instructions that starts or ends a clip. */
interface ScissorInstruction {
  renderPipeId: "scissorMask";
  canBundle: false;
  /** The clipped node; null where its clip ends. */
  node: Container | null;
  mask: ScissorMask;
}

export class ScissorPipe {
  static readonly extension = { type: ExtensionType.WebGLPipes, name: "scissorMask" };
  /** The current clips of each render target, the innermost last. Filters draw on render targets of their own. */
  private boxesByTarget = new WeakMap<RenderTarget, ScissorBox[]>();
  /** The scissor test only knows upright rectangles, so turned nodes get an alpha mask instead. */
  private readonly rotatedMasks = new Map<ScissorMask, AlphaMask>();
  private readonly matrix = new Matrix();
  private readonly bounds = new Bounds();

  constructor(private readonly renderer: WebGLRenderer) {
    const { adaptor } = renderer.renderTarget;
    const begin = adaptor.startRenderPass.bind(adaptor);
    adaptor.startRenderPass = (...pass) => {
      renderer.gl.disable(renderer.gl.SCISSOR_TEST); // or the target would only be cleared within the last clip
      begin(...pass);
      this.applyScissor();
    };
    renderer.runners.prerender.add(this);
  }
  /** Called by PixiJS before each frame. Clips of a frame that threw an error must not stay. */
  prerender() {
    this.boxesByTarget = new WeakMap();
  }

  push(mask: ScissorMask, node: Container, set: InstructionSet) {
    const { b, c } = node.relativeGroupTransform;
    if (Math.abs(b) + Math.abs(c) > ROTATION_TOLERANCE) {
      const alphaMask = new AlphaMask({ mask: mask.mask });
      this.rotatedMasks.set(mask, alphaMask);
      this.renderer.renderPipes.alphaMask.push(alphaMask, node, set);
      return;
    }
    this.add(set, { renderPipeId: "scissorMask", canBundle: false, node, mask });
  }
  pop(mask: ScissorMask, node: Container, set: InstructionSet) {
    const alphaMask = this.rotatedMasks.get(mask);
    if (alphaMask) {
      this.rotatedMasks.delete(mask);
      this.renderer.renderPipes.alphaMask.pop(alphaMask, node, set);
      return;
    }
    this.add(set, { renderPipeId: "scissorMask", canBundle: false, node: null, mask });
  }
  private add(set: InstructionSet, instruction: ScissorInstruction) {
    this.renderer.renderPipes.batch.break(set);
    set.add(instruction);
  }

  execute({ node, mask }: ScissorInstruction) {
    const { renderTarget } = this.renderer.renderTarget;
    const boxes = this.boxesByTarget.get(renderTarget) ?? [];
    this.boxesByTarget.set(renderTarget, boxes);
    if (node) boxes.push(this.boxOf(node, mask, boxes.at(-1)));
    else boxes.pop();
    this.applyScissor();
  }

  /** Sets the graphics card's scissor rectangle to the innermost clip. */
  private applyScissor() {
    const { gl, renderTarget } = this.renderer;
    const box = this.boxesByTarget.get(renderTarget.renderTarget)?.at(-1);
    if (!box) return gl.disable(gl.SCISSOR_TEST);
    gl.enable(gl.SCISSOR_TEST);
    gl.scissor(box.left, box.bottom, Math.max(0, box.right - box.left), Math.max(0, box.top - box.bottom));
  }

  /** The node's clip in pixels, cut down to the clip that is around it. */
  private boxOf(node: Container, { mask }: ScissorMask, outer?: ScissorBox): ScissorBox {
    const { globalUniforms, renderTarget } = this.renderer;
    const { projectionMatrix, worldTransformMatrix, offset } = globalUniforms.globalUniformData;
    const matrix = this.matrix.copyFrom(node.relativeGroupTransform);
    matrix.prepend(worldTransformMatrix).translate(-offset.x, -offset.y).prepend(projectionMatrix);
    this.bounds.clear().addFrame(mask.x, mask.y, mask.x + mask.width, mask.y + mask.height, matrix);
    const { minX, minY, maxX, maxY } = this.bounds; // in clip space, from -1 to 1
    const { x, y, width, height } = renderTarget.viewport;
    const { isRoot, pixelHeight } = renderTarget.renderTarget;
    const viewportBottom = isRoot ? pixelHeight - height - y : y;
    const box = {
      left: Math.round(x + ((minX + 1) / 2) * width),
      right: Math.round(x + ((maxX + 1) / 2) * width),
      bottom: Math.round(viewportBottom + ((minY + 1) / 2) * height),
      top: Math.round(viewportBottom + ((maxY + 1) / 2) * height),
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
