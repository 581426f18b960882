/** Finds out what a player sees on the stage: texts, and targets for touches. */
import { type Container, Text } from "pixi.js";
import { engine } from "../../../src/engine/Engine";
import { chainOf, nodeAt } from "../../../src/engine/input/hitTest";
import { Node } from "../../../src/engine/node/Node";

export interface Target {
  /** Name of the node, and the text on it. */
  name: string;
  /** Centre of the target on the stage. */
  x: number;
  y: number;
  /** The target is dragged, not tapped. */
  isDraggable: boolean;
}

const isSeen = (node: Container) => node.visible && node.renderable && node.alpha > 0;
export const visibleTexts = (node: Container): string[] =>
  !isSeen(node) ? [] : node instanceof Text ? [node.text] : node.children.flatMap(visibleTexts);
const listens = (node: Node, type: string) => node.listenerCount(type) > 0;

/** Unresolved words of the rules and of the code, which a player should never read. */
const UNRESOLVED = /Random\(|\$\{|\[[A-Z][a-z]+\w*\]|undefined|NaN|\[object/;
export const unresolvedTexts = () => visibleTexts(engine.stage).filter((words) => UNRESOLVED.test(words));

/** All targets whose centre isn't covered by anything else. */
export function findTouchTargets() {
  const found: Target[] = [];
  const look = (node: Container) => {
    if (!isSeen(node) || (node instanceof Node && !node.touchable)) return;
    if (node instanceof Node && node.hitRect && (listens(node, "click") || listens(node, "press"))) {
      const { x: left, y: top, width, height } = node.hitRect;
      const { x, y } = engine.stage.toLocal({ x: left + width / 2, y: top + height / 2 }, node);
      const isOnStage = x >= 0 && y >= 0 && x < engine.stage.stageWidth && y < engine.stage.stageHeight;
      if (isOnStage && chainOf(nodeAt(engine.stage, x, y)).includes(node)) {
        const name = `${node.name} ${visibleTexts(node).join(" ")}`.slice(0, 60).trim();
        found.push({ name, x, y, isDraggable: !listens(node, "click") });
      }
    }
    for (const child of node.children) look(child);
  };
  look(engine.stage);
  return found;
}

const isWorthListing = (node: Container): boolean =>
  isSeen(node) &&
  (node instanceof Text ||
    (node instanceof Node && node.hitRect !== null) ||
    node.children.some(isWorthListing));

/** The visible nodes as an indented text: names and texts, with a star on nodes that take touches. */
export function describeStage(node: Container = engine.stage, depth = 0): string {
  if (!isWorthListing(node)) return "";
  const words = node instanceof Text ? `"${node.text}"` : (node.label ?? "");
  const star = node instanceof Node && node.hitRect && node.touchable ? " *" : "";
  const line = words || star ? `${"  ".repeat(depth)}${words}${star}\n` : "";
  return line + node.children.map((child) => describeStage(child, depth + (line ? 1 : 0))).join("");
}
