/** A hero is there from the start: `AddStartMan(Limei)`. */
import { RunHelper } from "../RunHelper";
import { Call, RunKey } from "../words";
import { effect } from "./effect";

export const AddStartManFunction = effect(
  Call.AddStartMan,
  ({ funStr }) => {
    const main = RunHelper.GetMainCom();
    if (!main) return;
    main.teamIds.push(funStr);
    main.startMan.push(funStr); // so nobody offers him again
    main.sp[RunKey.StartMan_ + funStr] = 1;
  },
  { debug: false },
);
