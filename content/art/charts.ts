/** Maps of all islands, for the outing screen: one picture of the ground, and one for each place. */
import { shipChart } from "./chart";
import { hotelChart } from "./fullHouse/chart";
import type { GamePictures } from "./gamePictures";
import { areas } from "./islandChart";
import { winterChart } from "./offSeason/chart";
import { lateChart } from "./postponed/chart";
import { officeChart } from "./refund/chart";
import { join } from "./shapes";

/** By chapter. `name` begins the names of the map's files, and says which island it belongs to. */
export const charts = {
  Map1: { name: "Chart", ...shipChart },
  Map2: { name: "ChartOffSeason", ...winterChart },
  Map3: { name: "ChartPostponed", ...lateChart },
  Map4: { name: "ChartFullHouse", ...hotelChart },
  Map5: { name: "ChartRefund", ...officeChart },
};
export type Chart = (typeof charts)["Map1"];

/** Size of a place's picture, and the point where the place's foot stands. */
export const PLACE = { width: 180, height: 186, foot: [90, 166] } as const;

export const placesOnCharts: GamePictures = Object.fromEntries(
  Object.values(charts).flatMap(({ name, looks }) =>
    areas.map((area) => [
      `CDN/Map/${name}_${area}`,
      {
        picture: join(looks[area]),
        box: [-PLACE.foot[0], -PLACE.foot[1], PLACE.width, PLACE.height],
      },
    ]),
  ),
);
