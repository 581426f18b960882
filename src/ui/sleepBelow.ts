/** What lies under a screen that fills the whole stage can't be seen: until that is gone nobody draws or moves it. */
import { engine } from "../engine/Engine";
import { root } from "../toolkit/Root";
import { Box, Component, type Widget } from "../toolkit/widgets";

/** A screen's ground is among the first things in it, and not deeper than this. */
const [FIRST, DEEP] = [2, 3];

function fills(ground: Widget) {
  const { stageWidth, stageHeight } = engine.stage;
  const [from, to] = [ground.toStage(0, 0), ground.toStage(ground.width, ground.height)];
  return from.x < 1 && from.y < 1 && to.x > stageWidth - 1 && to.y > stageHeight - 1;
}

function hidesAll(widget: Widget, depth = 0): boolean {
  if (!widget.node.visible || !widget.active || widget.alpha < 1) return false;
  if (widget instanceof Box) return widget.isOpaque && fills(widget);
  if (!(widget instanceof Component) || depth > DEEP) return false;
  return widget.children.slice(0, FIRST).some((child) => hidesAll(child, depth + 1));
}

/** Once a frame. */
export function sleepBelow() {
  const screens = root.children;
  const upper = screens.reduce(
    (above: Widget | null, screen) =>
      (!above || screen.order >= above.order) && hidesAll(screen) ? screen : above,
    null,
  );
  const isBelow = (screen: Widget) => upper !== null && screen.order < upper.order;
  for (const screen of screens) screen.node.culled = isBelow(screen);
  for (const node of engine.stage.children) if (node !== root.node) node.culled = upper !== null;
}
