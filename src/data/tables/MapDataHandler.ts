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
}
