/** The scene is looked over: things may appear in it or be gone. `RefreshConditionalShow()` */
import { RefreshSceneItems } from "../state/RefreshSceneItems";
import { Call } from "../words";
import { effect } from "./effect";

export const RefreshConditionalShowFunction = effect(Call.RefreshConditionalShow, RefreshSceneItems);
