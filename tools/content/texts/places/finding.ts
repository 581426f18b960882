/** Both games of finding: their pages, what is said to who taps, and the names of all that can be found. */
import { tables } from "../../../../src/rules/data";
import { remarks, results } from "../../../../src/screens/minigames/findFault/words";
import { nameInLines } from "../../../../src/screens/minigames/foundItems";
import { told as rewards } from "../../../../src/screens/minigames/GetRewardUI";
import { SAID } from "../../../../src/screens/minigames/MiniGameFindItemUI";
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
import { screen } from "../island";
import { rowOf, type Told } from "../told";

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

export function* finding(): Generator<Told> {
  yield* jokes();
  yield* names();
  for (const line of [rewards(0, 7), rewards(3, 4), rewards(7, 0)])
    yield {
      source: "src/screens GetRewardUI",
      show() {
        const { view } = screen("GetRewardUI");
        if (view) view.m_told.text = line;
        return view;
      },
    };
  for (const page of ["Tip", "Play", "Skip", "Ad", "Result"] as const)
    for (const [i, line] of (page === "Play" ? remarks : results).entries())
      yield {
        source: `src/screens MiniGameFindFaultUI, ${page} ${i}`,
        show() {
          const { view } = screen("MiniGameFindFaultUI");
          if (!view) return view;
          view.m_Mode.page = page;
          if (page === "Play") view.m_bubble.m_text.text = line;
          else view.m_told.text = line;
          return view;
        },
      };
}

function* jokes(): Generator<Told> {
  const bubble = SearchSayCom.createInstance();
  for (const Scene of scenes) {
    const scene = Scene.createInstance();
    for (const joke of scene.children.filter(({ name }) => name.startsWith("joke")))
      yield {
        source: `content/art/findItem ${scene.name}, ${joke.name}`,
        show() {
          bubble.m_text.text = GameHelper.InTwoLines((joke as Label).title, SAID);
          return bubble;
        },
      };
    scene.dispose();
  }
  bubble.dispose();
}

function* names(): Generator<Told> {
  const [wanted, found] = [FindItemNameCom.createInstance(), FoundItemCom.createInstance()];
  for (const row of tables().item.GetDatas())
    for (const item of [wanted, found])
      yield {
        source: rowOf("ItemData", row),
        columns: { name: "Name" },
        show() {
          item.m_name.text = item === wanted ? nameInLines(row.Name) : row.Name;
          return item;
        },
      };
  wanted.dispose();
  found.dispose();
}
