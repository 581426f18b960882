/** Actions of the evening's table: they hand out drinks and meals, and ask people one by one. */
import { atTable, type Need, noteAsked, servings } from "../../day/servings";
import { runEffect } from "../../language/effectClasses";
import { theRun } from "../../run/now";
import { Call, CustomEvent, EventId } from "../../words";
import type { Action } from "./action";

const serve =
  (need: Need): Action =>
  ({ eventuuId }) => {
    for (const { unit, id } of servings(theRun(), need)) {
      if (!id) continue;
      noteAsked(theRun(), unit, need);
      runEffect(Call.Eat, id, { target: unit.id, eventuuId });
    }
  };

const askEach =
  (question: string): Action =>
  ({ eventuuId }) => {
    for (const { id } of atTable(theRun())) runEffect(Call.AddEvent, `${id},${question}`, { eventuuId });
  };

export const meals: Record<string, Action> = {
  [CustomEvent.ServeDrinks]: serve("Water"),
  [CustomEvent.ServeMeals]: serve("Food"),
  [CustomEvent.AskEach]: askEach(EventId.Daily_Seat),
  [CustomEvent.AskEachDrink]: askEach(EventId.WaterDeal),
};
