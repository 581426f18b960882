/** Texts of the mini-games: each page with all that is said on it, and all prizes. */
import { tables } from "../../../../src/rules/data";
import { miniGame_RewardCom } from "../../../../src/ui/bindings/InGameUI";
import { openScreen } from "../openGame";
import { rowName, type ShownText } from "../shownText";

const LINKE_TEXT = "卡仔在场，奖品常常多一份。键盘也在，他连指甲都剪了。";
const pages = ["Tip", "Play", "Won", "Lost"] as const;
const games = ["MiniGameRunUI", "MiniGame_BottleUI", "MiniGame_MouseUI"] as const;

export function* miniGameTexts(): Generator<ShownText> {
  for (const name of games)
    for (const page of pages)
      yield {
        source: `src/screens ${name}, ${page}`,
        show() {
          const { view } = openScreen(name);
          if (!view) return view;
          if ("m_SpecTip" in view) view.m_SpecTip.text = LINKE_TEXT;
          view.controller("c_guidance")?.select(page === "Play" ? "shown" : "hidden");
          view.m_c_type.page = page;
          return view;
        },
      };
  for (const page of ["show", "mix", "pick", "won", "lost"] as const)
    yield {
      source: `src/screens MiniGame_BottleUI, ${page}`,
      show() {
        const { view } = openScreen("MiniGame_BottleUI");
        if (!view) return view;
        view.m_c_type.page = "Play";
        view.m_say.page = page;
        return view;
      },
    };
  for (const much of ["little", "some", "much"] as const)
    yield {
      source: `src/screens MiniGame_ItemCollection_UI, ${much}`,
      show() {
        const { view } = openScreen("MiniGame_ItemCollection_UI");
        if (!view) return view;
        view.m_SpecTip.text = LINKE_TEXT;
        view.m_Result_Score.text = "x12";
        view.m_Type.page = "Result";
        view.m_much.page = much;
        return view;
      },
    };
  const prize = miniGame_RewardCom.createInstance();
  for (const row of tables().item.GetDatas())
    yield {
      source: rowName("ItemData", row),
      columns: { name: "Name" },
      show() {
        prize.m_name.text = row.Name;
        return prize;
      },
    };
  prize.dispose();
}
