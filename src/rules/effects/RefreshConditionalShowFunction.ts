/** The scene is looked over: things may appear in it or be gone. `RefreshConditionalShow()` */
import { theRun } from "../run/now";
import { Call } from "../words";
import { effect } from "./effect";

export const RefreshConditionalShowFunction = effect(Call.RefreshConditionalShow, () =>
  theRun().watcher.changes(),
);
