/** Shows news to the player, each notice once. */
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { ResPath } from "../../core/res/ResPath";
import { TextB_StrColor } from "../../core/toolbox/text";
import { ImageNoticeEntry, type Notice, TextNoticeEntry } from "../../core/vocabulary/notices";
import { StatGlobalCondition } from "../../rules/conditions/StatGlobalCondition";
import { openScreen } from "./openScreen";

/** Prefix of the statistic that marks a notice as read; the notice's id follows. */
export const NOTICE_READ = "NoticeRead_";

const news = ["新增【新手超值宝箱】", "新增【超值皮肤宝箱】", "新增免费解锁天赋功能", "修复了已知的bug"];
const [GOLD, GREY] = ["#ffc24c", "#b3ab93"];

const versionNews = () =>
  [
    `[b]${TextB_StrColor("尊敬的玩家:", GOLD)}[/b]`,
    TextB_StrColor("新版本已经上线啦！此版本主要更新内容如下:", GOLD),
    ...news.map((line) => TextB_StrColor(` - ${line}`, GREY)),
  ].join("<br/>");

function showNotice(notice: Notice, force: boolean) {
  if (force || !notices.NoticeWasRead(notice.uuid)) openScreen("NoticeUI", "ShowNoticeMsg", notice);
}

/** Ids by which the game remembers that a notice was read. */
export const noticeIds = { Version: () => `Version_${MyGameConfig.v}`, Role: () => "Role_1" };

export const notices = {
  NoticeWasRead: (id: string) => Number(StatGlobalCondition.GetStatGlobal(NOTICE_READ + id)) > 0,

  /** Shows the news of this version. With `force`, also when it was read before. */
  OpenVersionNotice(force = false) {
    const { v } = MyGameConfig;
    const picture = ResPath.GetNoticePic("Version");
    showNotice(new TextNoticeEntry(noticeIds.Version(), picture, `更新公告（${v}）`, versionNews()), force);
  },
  OpenRoleNotice(force = false) {
    showNotice(new ImageNoticeEntry(noticeIds.Role(), ResPath.GetNoticePic("Role")), force);
  },
};
