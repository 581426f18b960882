/** `AddStartMan(Limei)`: adds a hero to the group at the start of a run. */
import { theRun } from "../run/now";
import { Call, RunKey } from "../words";
import { effect } from "./effect";

export const AddStartManFunction = effect(
  Call.AddStartMan,
  ({ funStr }) => {
    const { main } = theRun();
    main.teamIds.push(funStr);
    main.startMan.push(funStr); // so that the hero isn't offered again
    main.sp[RunKey.StartMan_ + funStr] = 1;
  },
  { debug: false },
);
