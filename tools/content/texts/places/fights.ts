/** Texts of the fight and of the chest game: each page, with every opponent. */
import { tables } from "../../../../src/rules/data";
import { openScreen } from "../openGame";
import { rowName, type ShownText } from "../shownText";

export function* fightTexts(): Generator<ShownText> {
  for (const row of tables().pveEnemyTable.GetDatas()) {
    const source = rowName("PveEnemyData", row);
    const columns = { name: "Name", title: "Skill", text_log: "SkillInfo", told: "Home" };
    for (const page of ["Intro", "Fight", "Won", "Lost"] as const)
      yield {
        source,
        columns,
        show() {
          const ui = openScreen("MiniGame_Pve");
          ui.Init(null);
          const { view } = ui;
          if (!view) return view;
          view.m_page.page = page;
          view.m_lower.page = page === "Fight" ? "Actions" : "Log";
          view.m_com_boss.m_name.text = row.Name;
          view.m_skill.title = row.Skill;
          view.m_text_log.text = `${row.Name}对方老师使出了${row.Skill}\n方老师挡下${row.Name}的10点，少了10点力气。`;
          view.m_told.text = page === "Won" ? row.Home : `方老师坐下了。${row.Name}也坐下了，隔着一步。`;
          return view;
        },
      };
  }
  for (const page of ["Tip", "Play", "Won", "Lost"] as const)
    yield {
      source: `src/screens MiniGameUnlockChestUI, ${page}`,
      show() {
        const ui = openScreen("MiniGameUnlockChestUI");
        ui.Init(null, ["Can+2", "Flashlight+1"]);
        const { view } = ui;
        if (!view) return view;
        view.m_SpecTip.text = "卡仔在场，赢了多拿一份。键盘也在，他连指甲都剪了。";
        view.m_said.text = "里面那位说，\n下次请先敲门。";
        view.m_page.page = page;
        return view;
      },
    };
  yield { source: "src/screens MiniGame_WindowUI", show: () => openScreen("MiniGame_WindowUI").view };
}
