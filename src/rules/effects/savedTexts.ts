/** `GameText(Promise)`: keeps the outcome of the event as a text, which later texts quote as "[Promise]". */
import type { SavedMap } from "../../data/save/UserData";
import type { FunCallRecord } from "../language/FunCallRecord";
import { theRun } from "../run/now";
import { EventTextFormatter } from "../text/EventTextFormatter";
import { Call } from "../words";
import { answeredEvent } from "./dayText";
import { effect } from "./effect";

const textSaver = (name: string, ownerOf: (call: FunCallRecord) => { keyStrSave: SavedMap<string> } | null) =>
  effect(
    name,
    (call) => {
      const answered = answeredEvent(call);
      const texts = ownerOf(call)?.keyStrSave;
      if (answered?.choice?.Info && texts)
        texts[call.funStr] = EventTextFormatter.GetEventStr(answered.choice.Info, answered.event);
    },
    { debug: false },
  );

export const GameTextFunction = textSaver(Call.GameText, () => theRun().main);
/** `ManText(…)`: keeps the text for one survivor. */
export const ManTextFunction = textSaver(Call.ManText, ({ target }) => theRun().unit(target));
