/** What each day does with the ships of ../ships.ts: it keeps their days in the future, and says in the evening which come. */

import { answer } from "../author";
import { shipDays, ships } from "../ships";
import { singleChoice } from "./help";
import { called, daily } from "./rule";

/** Rules for the day that the task book names: a ship whose day is over, or that was asked to wait, comes tomorrow. */
const namedDays = shipDays.flatMap((day) => {
  const { comes, isNamed = comes, earliest } = ships[day];
  const change = (name: string, condition: string, does: string) =>
    daily(`Daily_${name}_${day}`, {
      if: `${isNamed}&&${condition}` as string,
      does: does as string,
      row: called,
    });
  return [
    change("Late", `Sp(Day>=\${Sp(${day})})`, `Sp(${day}=\${Sp(Day)});Sp(${day}+1)`),
    ...(earliest ? [change("Early", `Sp(${day}<${earliest})`, `Sp(${day}=${earliest})`)] : []),
  ];
});

/** The evening before a ship says so, and that everybody must be there. */
const lastEvening = daily(
  "Daily_Eve",
  {
    if: "Sp(ShipDay<=${Sp(NextDay)})&&Sp(InDoorCount>0)&&CD(GoOut=0)",
    row: singleChoice(
      "明天有船来接，人要齐。今晚怎么过？",
      "说好来接的是明天，人要齐。行李数了两遍，多出来一只螃蟹。今晚怎么过？[or]明天就来接了，人要齐。鞋在门口站好了，鞋尖朝外。今晚怎么过？[or]明天要点名上船，人要齐。有人先练了一声“到”。今晚怎么过？[or]说好来接的是明天，人要齐。牙刷已经坐在门口了。今晚怎么过？",
    ),
  },
  answer(
    "早点睡",
    "我们早早躺下了。谁也没有睡着，都装得很像。[or]我们早早睡了，留了一只耳朵醒着。",
    "Man(InDoor_All,Energy+1)",
    { icon: "Sleep", hint: "歇一会儿" },
  ),
  answer(
    "坐到很晚",
    "我们坐到很晚，把来的第一天又讲了一遍。这次比较好笑。[or]我们坐到很晚，跟每把椅子都说了再见。椅子没有起身。",
    "Man(InDoor_All,Mood+1)",
    { icon: "Heart", hint: "笑了" },
  ),
);

/** Also runs after answers that name or move a ship, since players may open the book right after them. */
const checkDays = [
  daily("Daily_ShipDays", {
    does: namedDays.map(({ rows: [{ ID }] }) => `PriorAddEvent(${ID})`).join(";") as string,
    row: called,
  }),
  ...namedDays,
];

/**
 * `ShipDay` is the day of the next ship, or 999: the map uses it to say whether a person who leaves would miss the ship.
 * `BackDay` is the first evening on which a person who leaves tomorrow can be back. `Due_` and the name of a ship's day is 1 from
 * the evening before it until the ship comes, so that none comes unannounced, whatever is done to its day.
 */
const nextShip = (at: "Supper" | "Night") => [
  daily(`Daily_ShipDays_${at}`, { does: "AddEvent(Daily_ShipDays)" }),
  daily(`Daily_NoShip_${at}`, {
    does: [
      "Sp(ShipDay=999);Sp(NextDay=${Sp(Day)});Sp(NextDay+1);Sp(BackDay=${Sp(NextDay)});Sp(BackDay+1)",
      ...shipDays.map((day) => `Sp(Due_${day}=0)`),
    ].join(";") as string,
  }),
  ...shipDays.flatMap((day) => {
    const { comes, takesPeople = comes } = ships[day];
    return [
      daily(`Daily_Due_${day}_${at}`, {
        if: `${comes}&&Sp(${day}<=\${Sp(NextDay)})` as string,
        does: `Sp(Due_${day}=1)` as string,
      }),
      daily(`Daily_Ship_${day}_${at}`, {
        if: `${takesPeople}&&Sp(ShipDay>\${Sp(${day})})` as string,
        does: `Sp(ShipDay=\${Sp(${day})})` as string,
      }),
    ];
  }),
];

/** Before a ship there is nothing to save: supper is served as if the player had just said so. */
const lastSupper = daily("Daily_LastSupper", { if: "Sp(ShipDay<=${Sp(NextDay)})", does: "CD(Supper=1)" });

export const shipsBeforeSupper = [...checkDays, ...nextShip("Supper"), lastSupper];
/** The stories of the evening may have named or moved a ship. */
export const shipsBeforeNight = [...nextShip("Night"), lastEvening];
