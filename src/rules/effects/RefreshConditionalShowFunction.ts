/** `RefreshConditionalShow()`: checks again which items the scene shows. */
import { theRun } from "../run/now";
import { Call } from "../words";
import { effect } from "./effect";

export const RefreshConditionalShowFunction = effect(Call.RefreshConditionalShow, () =>
  theRun().watcher.onSceneChange(),
);
