/** Where somebody can go: every area of every chapter, chosen. */
import { tables } from "../../../../src/rules/data";
import { screen } from "../island";
import { rowOf, type Told } from "../told";

const columns = { title: "Name", mapNameText: "Name", levelText: "Level", decsText: "Decs" };

export function* map(): Generator<Told> {
  const chapters = new Set(
    tables()
      .map.GetDatas()
      .map(({ ID }) => ID.slice(0, ID.lastIndexOf("_"))),
  );
  for (const chapter of chapters)
    for (const [i, row] of tables().map.GetMapsOfChapter(chapter).entries())
      yield {
        source: rowOf("MapData", row),
        columns,
        show() {
          const ui = screen("MapUI");
          if (i === 0) {
            ui.Hide();
            ui.Init(chapter);
            ui.Show();
          }
          ui.chooseIndex = i;
          ui.refreshMap();
          return ui.view;
        },
      };
}
