/** The areas of each chapter. */
import { TableHandler } from "./TableHandler";

export class MapDataHandler extends TableHandler<"MapData"> {
  constructor() {
    super("MapData");
  }

  /** Of "Map1": "Map1_1" and those that follow it. */
  GetMapsOfChapter(chapter: string) {
    return this.datas.filter(({ ID }) => ID.includes(`${chapter}_`));
  }
  /** The same area has another name in each chapter. */
  GetArea(chapter: string, area: string) {
    return this.GetMapsOfChapter(chapter).find(({ AreaID }) => AreaID === area);
  }
}
