/** Effects that switch a state of the run on or off. */
import { theRun } from "../run/now";
import { Call, No, RunKey, Yes } from "../words";
import { effect } from "./effect";

/** `BanNewEvent(1)`: no new events are added until `BanNewEvent(0)`. */
export const BanNewEventFunction = effect(Call.BanNewEvent, ({ funStr }) => {
  if ([...Yes, ...No].includes(funStr)) theRun().main.banNewEventFlag = Yes.includes(funStr);
});

/** `EndRun()`: ends the run after this day. */
export const RunEndFlagFunction = effect(
  Call.EndRun,
  (call) => {
    Object.assign(theRun().main.sp, { [RunKey.GameOver]: 1, [Call.EndRun]: call });
  },
  { debug: false },
);
