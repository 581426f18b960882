/** What is on or off in a run. */
import { RunHelper } from "../RunHelper";
import { Call, No, RunKey, Yes } from "../words";
import { effect } from "./effect";

/** `BanNewEvent(1)`: no new events come, until `BanNewEvent(0)`. */
export const BanNewEventFunction = effect(Call.BanNewEvent, ({ funStr }) => {
  const main = RunHelper.GetMainCom();
  if (main && [...Yes, ...No].includes(funStr)) main.banNewEventFlag = Yes.includes(funStr);
});

/** `EndRun()`: the run is over with this day. */
export const RunEndFlagFunction = effect(
  Call.EndRun,
  (call) => {
    const main = RunHelper.GetMainCom();
    if (main) Object.assign(main.sp, { [RunKey.GameOver]: 1, [Call.EndRun]: call });
  },
  { debug: false },
);
