/** The daily challenges: short stays on 下周岛 with one aim, during which the threads of that island don't begin. */
import { ChooseType, EventTarget, EventType } from "../../../src/core/vocabulary/events";
import { event } from "../author";
import type { Island } from "../island";
import { leafletBack } from "./leafletBack";
import { measuring, measuringDay, measuringEndings, measuringTexts } from "./measuring";
import { missing, missingDay, missingEndings, missingTexts, whoIsMissing } from "./missing";

/** Extra starting items: a challenge leaves less time to search for them. */
const stock = event(
  "StartEventData",
  {
    ID: "StartEvent_C_Stock",
    Type: EventType.StartChoose,
    ChooseType: ChooseType.Auto,
    Target: EventTarget.Main,
    Fun: "Bag(Water+1);Bag(Can+2);Bag(Wood+1)",
    Mode: ["DailyChallenge"],
  },
  [],
);

export const dailyChallenges: Omit<Island, "id"> & Required<Pick<Island, "after">> = {
  after: {
    StartEvent_Stock: [whoIsMissing, stock],
    // These rows stand before the morning's, so that the search is scheduled before anybody comes home.
    StartEvent_Tasks: missingDay.order,
    Status_Mad: missingDay.breakfast,
    AddNewItem: measuringDay.tidy,
    OutSide_Day: measuringDay.measure,
  },
  stories: [...measuring, ...missing, ...missingDay.evening, ...leafletBack],
  endings: [...measuringEndings, ...missingEndings],
  texts: { ...measuringTexts, ...missingTexts },
};
