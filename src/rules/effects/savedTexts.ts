/** Texts that later ones take up: `GameText(Promise)` keeps the outcome of the event, and "[Promise]" tells it again. */

import type { SavedMap } from "../../data/save/UserData";
import type { FunCallRecord } from "../language/FunCallRecord";
import { theRun } from "../run/now";
import { EventTextFormatter } from "../text/EventTextFormatter";
import { Call } from "../words";
import { answeredEvent } from "./dayText";
import { effect } from "./effect";

const keeping = (name: string, whose: (call: FunCallRecord) => { keyStrSave: SavedMap<string> } | null) =>
  effect(
    name,
    (call) => {
      const answered = answeredEvent(call);
      const texts = whose(call)?.keyStrSave;
      if (answered?.choice?.Info && texts)
        texts[call.funStr] = EventTextFormatter.GetEventStr(answered.choice.Info, answered.event);
    },
    { debug: false },
  );

export const GameTextFunction = keeping(Call.GameText, () => theRun().main);
/** For one survivor. */
export const ManTextFunction = keeping(Call.ManText, ({ target }) => theRun().unit(target));
