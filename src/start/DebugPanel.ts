/** Debug line in the corner of the screen: frame rate and, optionally, the number of nodes and timers. */
import { type Container, Text } from "pixi.js";
import { engine } from "../engine/Engine";
import { Node } from "../engine/node/Node";

/** ms between two updates of the text. */
const UPDATE_INTERVAL_MS = 500;

const countNodes = (node: Container): number =>
  node.children.reduce((sum, child) => sum + countNodes(child), 1);

export function showDebugPanel(showsCounts: boolean) {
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
    if (passed < UPDATE_INTERVAL_MS) return;
    const frameRate = `${Math.round((frames * 1000) / passed)} fps`;
    line.text = showsCounts
      ? `${frameRate}  ${countNodes(stage)} nodes  ${clock.timerCount} timers`
      : frameRate;
    [frames, since] = [0, clock.real];
  });
}
