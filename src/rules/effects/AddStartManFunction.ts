/** A hero is there from the start: `AddStartMan(Limei)`. */
import { theRun } from "../run/now";
import { Call, RunKey } from "../words";
import { effect } from "./effect";

export const AddStartManFunction = effect(
  Call.AddStartMan,
  ({ funStr }) => {
    const { main } = theRun();
    main.teamIds.push(funStr);
    main.startMan.push(funStr); // so nobody offers him again
    main.sp[RunKey.StartMan_ + funStr] = 1;
  },
  { debug: false },
);
