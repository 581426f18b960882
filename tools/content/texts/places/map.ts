/** Texts of the map: every area of every chapter, each as the chosen one. */
import { tables } from "../../../../src/rules/data";
import { openScreen } from "../openGame";
import { rowName, type ShownText } from "../shownText";

const columns = { title: "Name", mapNameText: "Name", levelText: "Level", decsText: "Decs" };

export function* mapTexts(): Generator<ShownText> {
  const chapters = new Set(
    tables()
      .map.GetDatas()
      .map(({ ID }) => ID.slice(0, ID.lastIndexOf("_"))),
  );
  for (const chapter of chapters)
    for (const [i, row] of tables().map.GetMapsOfChapter(chapter).entries())
      yield {
        source: rowName("MapData", row),
        columns,
        show() {
          const ui = openScreen("MapUI");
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
