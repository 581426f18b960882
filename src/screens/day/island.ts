/** Moves the scene behind the screens. */
import { engine } from "../../engine/Engine";
import { nowGame } from "../../rules/state/nowWorld";
import { FightScene } from "../../world/scenes/FightScene";

/** px between the feet of who is out and the paper below him; he is seen to his chest behind a very high one, too. */
const OUTSIDE = 66;
/** px: how far below the middle of the screen people have their feet, how high those may be lifted, and the sand below them. */
const [FEET, HIGHEST, SAND] = [176, 500, 24];
/** ms in which it has gone two thirds of its way. */
const PACE = 110;

/**
 * People stand on the upper edge of a paper that would cover them; behind a very high one they are seen to their chest.
 * To be called every frame: without a paper everything goes back to its place.
 */
export function standOn(paper: { top: number } | null) {
  const game = nowGame();
  const island = game?.gameRoot;
  if (!island) return;
  if (paper && game instanceof FightScene) game.outing.standOn(Math.max(HIGHEST, paper.top - OUTSIDE));
  const feet = engine.stage.stageHeight / 2 + FEET;
  const wanted = paper ? Math.max(HIGHEST, paper.top - SAND) : feet;
  const goal = Math.min(0, wanted - feet);
  island.y += (goal - island.y) * (1 - Math.exp(-engine.clock.delta / PACE));
}
