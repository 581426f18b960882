/** The run from the cassowary: each of its pages, and all that can be won there. */
import { tables } from "../../../../src/rules/data";
import { RunPrizeCom } from "../../../../src/ui/bindings/InGameUI";
import { screen } from "../island";
import { rowOf, type Told } from "../told";

export function* meadow(): Generator<Told> {
  for (const page of ["Tip", "Play", "Won", "Lost"] as const)
    yield {
      source: `src/screens MiniGameRunUI, ${page}`,
      show() {
        const { view } = screen("MiniGameRunUI");
        if (!view) return view;
        view.m_SpecTip.text = "卡仔在场，赢了多拿一份。键盘也在，他连指甲都剪了。";
        view.m_c_guidance.page = page === "Play" ? "shown" : "hidden";
        view.m_c_type.page = page;
        return view;
      },
    };
  const prize = RunPrizeCom.createInstance();
  for (const row of tables().item.GetDatas())
    yield {
      source: rowOf("ItemData", row),
      columns: { name: "Name" },
      show() {
        prize.m_name.text = row.Name;
        return prize;
      },
    };
  prize.dispose();
}
