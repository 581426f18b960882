/** What a player sees on the stage, and where a finger would do something. */
import { type Container, Text } from "pixi.js";
import { engine } from "../../../src/engine/Engine";
import { chainOf, nodeAt } from "../../../src/engine/input/hitTest";
import { Node } from "../../../src/engine/node/Node";

export interface Target {
  /** What it is called, and what stands on it. */
  name: string;
  /** Its middle on the stage. */
  x: number;
  y: number;
  /** It is taken and moved, not tapped. */
  isTaken: boolean;
}

const isSeen = (node: Container) => node.visible && node.renderable && node.alpha > 0;
export const wordsIn = (node: Container): string[] =>
  !isSeen(node) ? [] : node instanceof Text ? [node.text] : node.children.flatMap(wordsIn);
const listens = (node: Node, type: string) => node.listenerCount(type) > 0;

/** Words for the rules, which a player should never read. */
const FOR_RULES = /Random\(|\$\{|\[[A-Z][a-z]+\w*\]|undefined|NaN|\[object/;
export const strangeWords = () => wordsIn(engine.stage).filter((words) => FOR_RULES.test(words));

/** All that lies open: nothing covers its middle. */
export function targets() {
  const found: Target[] = [];
  const look = (node: Container) => {
    if (!isSeen(node) || (node instanceof Node && !node.touchable)) return;
    if (node instanceof Node && node.hitRect && (listens(node, "click") || listens(node, "press"))) {
      const { x: left, y: top, width, height } = node.hitRect;
      const { x, y } = engine.stage.toLocal({ x: left + width / 2, y: top + height / 2 }, node);
      const isOnStage = x >= 0 && y >= 0 && x < engine.stage.stageWidth && y < engine.stage.stageHeight;
      if (isOnStage && chainOf(nodeAt(engine.stage, x, y)).includes(node)) {
        const name = `${node.name} ${wordsIn(node).join(" ")}`.slice(0, 60).trim();
        found.push({ name, x, y, isTaken: !listens(node, "click") });
      }
    }
    for (const child of node.children) look(child);
  };
  look(engine.stage);
  return found;
}

const isWorthTelling = (node: Container): boolean =>
  isSeen(node) &&
  (node instanceof Text ||
    (node instanceof Node && node.hitRect !== null) ||
    node.children.some(isWorthTelling));

/** The tree in words: names, what can be read, and a star on what takes touches. */
export function picture(node: Container = engine.stage, depth = 0): string {
  if (!isWorthTelling(node)) return "";
  const words = node instanceof Text ? `"${node.text}"` : (node.label ?? "");
  const star = node instanceof Node && node.hitRect && node.touchable ? " *" : "";
  const line = words || star ? `${"  ".repeat(depth)}${words}${star}\n` : "";
  return line + node.children.map((child) => picture(child, depth + (line ? 1 : 0))).join("");
}
