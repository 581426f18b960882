/** Texts of both search games: their pages, the remarks on taps, and the names of all items that can be found. */
import { tables } from "../../../../src/rules/data";
import { bubbleTexts, resultTexts } from "../../../../src/screens/minigames/findFault/texts";
import { nameInLines } from "../../../../src/screens/minigames/foundItems";
import { describeSearch } from "../../../../src/screens/minigames/GetRewardUI";
import { CHARACTERS_PER_SPOKEN_LINE } from "../../../../src/screens/minigames/MiniGameFindItemUI";
import type { Label } from "../../../../src/toolkit/widgets";
import {
  FindItemCabinCom,
  FindItemFullHouseCom,
  FindItemFullHouseMapCom,
  FindItemKitchenCom,
  FindItemLobbyCom,
  FindItemNameCom,
  FindItemOffSeasonCom,
  FindItemOffSeasonMapCom,
  FindItemOtherBarCom,
  FindItemOtherDeckCom,
  FindItemPoolBarCom,
  FindItemPostponedCom,
  FindItemPostponedMapCom,
  FindItemRefundCom,
  FindItemRefundMapCom,
  FindItemShipCom,
  FindItemStoreCom,
  FoundItemCom,
  SearchSayCom,
} from "../../../../src/ui/bindings/InGameUI";
import { GameHelper } from "../../../../src/ui/GameHelper";
import { openScreen } from "../openGame";
import { rowName, type ShownText } from "../shownText";

const scenes = [
  FindItemLobbyCom,
  FindItemStoreCom,
  FindItemKitchenCom,
  FindItemCabinCom,
  FindItemPoolBarCom,
  FindItemOtherBarCom,
  FindItemShipCom,
  FindItemOtherDeckCom,
  FindItemOffSeasonCom,
  FindItemOffSeasonMapCom,
  FindItemPostponedCom,
  FindItemPostponedMapCom,
  FindItemFullHouseCom,
  FindItemFullHouseMapCom,
  FindItemRefundCom,
  FindItemRefundMapCom,
];

export function* searchGameTexts(): Generator<ShownText> {
  yield* jokes();
  yield* names();
  for (const line of [describeSearch(0, 7), describeSearch(3, 4), describeSearch(7, 0)])
    yield {
      source: "src/screens GetRewardUI",
      show() {
        const { view } = openScreen("GetRewardUI");
        if (view) view.m_told.text = line;
        return view;
      },
    };
  for (const page of ["Tip", "Play", "Skip", "Ad", "Result"] as const)
    for (const [i, line] of (page === "Play" ? bubbleTexts : resultTexts).entries())
      yield {
        source: `src/screens MiniGameFindFaultUI, ${page} ${i}`,
        show() {
          const { view } = openScreen("MiniGameFindFaultUI");
          if (!view) return view;
          view.m_Mode.page = page;
          if (page === "Play") view.m_bubble.m_text.text = line;
          else view.m_told.text = line;
          return view;
        },
      };
}

function* jokes(): Generator<ShownText> {
  const bubble = SearchSayCom.createInstance();
  for (const Scene of scenes) {
    const scene = Scene.createInstance();
    for (const joke of scene.children.filter(({ name }) => name.startsWith("joke")))
      yield {
        source: `content/art/findItem ${scene.name}, ${joke.name}`,
        show() {
          bubble.m_text.text = GameHelper.InTwoLines((joke as Label).title, CHARACTERS_PER_SPOKEN_LINE);
          return bubble;
        },
      };
    scene.dispose();
  }
  bubble.dispose();
}

function* names(): Generator<ShownText> {
  const [wanted, found] = [FindItemNameCom.createInstance(), FoundItemCom.createInstance()];
  for (const row of tables().item.GetDatas())
    for (const item of [wanted, found])
      yield {
        source: rowName("ItemData", row),
        columns: { name: "Name" },
        show() {
          item.m_name.text = item === wanted ? nameInLines(row.Name) : row.Name;
          return item;
        },
      };
  wanted.dispose();
  found.dispose();
}
