/** The table of areas that people can explore in each chapter. */
import { TableHandler } from "./TableHandler";

export class MapDataHandler extends TableHandler<"MapData"> {
  constructor() {
    super("MapData");
  }

  /** Areas of a chapter: for "Map1" these are "Map1_1", "Map1_2" and so on. */
  GetMapsOfChapter(chapter: string) {
    return this.datas.filter(({ ID }) => ID.includes(`${chapter}_`));
  }
  /** Finds the row of an area, whose id differs from chapter to chapter. */
  GetArea(chapter: string, area: string) {
    return this.GetMapsOfChapter(chapter).find(({ AreaID }) => AreaID === area);
  }
}
