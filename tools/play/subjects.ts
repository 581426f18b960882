/** Measures what each subject of the laboratory changes, once it is finished: within ten days at most, half a stay. */
import { tables } from "../../src/rules/data";
import { cold, food, illnessOfIll, type Measure, measureAll, mood, outingDays, water } from "./traits";

const DAYS = 10;

/** Counts the mornings of which the diary tells because of the subject. */
const mornings = (label: string, event: string): Measure => ({
  label,
  noticeable: 3,
  days: DAYS,
  measure: (_run, { events }) => [...events].filter(({ id, choose }) => id === event && choose).length,
});

/** By the first part of the subject's id. */
const measures = {
  Hunger: { ...food, days: DAYS },
  Thirsty: { ...water, days: DAYS },
  Depress: { ...mood, days: DAYS },
  AdvSpd: outingDays,
  EReco: mornings("breakfasts slept through", "Daily_Rested"),
  WWResist: { ...cold, days: 4 },
  Luck: mornings("gifts", "Daily_Luck"),
  SickResist: { ...illnessOfIll, label: "illness of who ran dry", situation: { state: { WaterLevel: -12 } } },
  Cure: { ...illnessOfIll, label: "illness of who had a fever", situation: { state: { isSick: 3 } } },
} satisfies Record<string, Measure>;

export const measureSubjects = (seeds: number) =>
  measureAll(
    measures,
    (subject) => ({
      research: tables()
        .globalBuff.GetDatas()
        .flatMap(({ ID }) => (ID.startsWith(`${subject}_`) ? ID : [])),
    }),
    seeds,
  );
