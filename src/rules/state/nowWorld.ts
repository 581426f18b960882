/** The world of the scene game that runs, or null. */
import { GameCore } from "../../ecs/GameCore";

export const nowGame = () => GameCore.Instance?.EcsGameManager().nowGame ?? null;
export const nowWorld = () => nowGame()?.world ?? null;
