/** A line in the corner for developers: how fast the game is and, if wanted, what it holds. */
import { type Container, Text } from "pixi.js";
import { engine } from "../engine/Engine";
import { Node } from "../engine/node/Node";

/** ms that a number stands, so that it can be read. */
const PERIOD = 500;

const count = (node: Container): number => node.children.reduce((sum, child) => sum + count(child), 1);

export function showDebugPanel(isWhole: boolean) {
  const { clock, stage } = engine;
  const node = stage.addChild(new Node("DebugPanel"));
  node.depth = Number.POSITIVE_INFINITY;
  node.touchable = false;
  const style = {
    fontFamily: "monospace",
    fontSize: 22,
    fill: "#fffaf0",
    stroke: { color: "#3a2416", width: 4 },
  };
  const line = node.addChild(new Text({ text: "", x: 8, y: 8, style }));

  let [frames, since] = [0, clock.real];
  clock.everyFrame(node, () => {
    frames++;
    const passed = clock.real - since;
    if (passed < PERIOD) return;
    const speed = `${Math.round((frames * 1000) / passed)} fps`;
    line.text = isWhole ? `${speed}  ${count(stage)} nodes  ${clock.timerCount} timers` : speed;
    [frames, since] = [0, clock.real];
  });
}
