/** The current scene game and its world; null when none is running. */
import { GameCore } from "../../ecs/GameCore";

export const nowGame = () => GameCore.Instance?.EcsGameManager().nowGame ?? null;
export const nowWorld = () => nowGame()?.world ?? null;
