/** Tells players what is new, once each. */
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { ResPath } from "../../core/res/ResPath";
import { TextB_StrColor } from "../../core/toolbox/text";
import { ImageNoticeEntry, type Notice, TextNoticeEntry } from "../../core/vocabulary/notices";
import { StatGlobalCondition } from "../../rules/conditions/StatGlobalCondition";
import { open } from "./open";

/** Of the statistic that the notice screen sets; the id of the notice follows. */
export const NOTICE_READ = "NoticeRead_";

const news = ["新增【新手超值宝箱】", "新增【超值皮肤宝箱】", "新增免费解锁天赋功能", "修复了已知的bug"];
const [GOLD, GREY] = ["#ffc24c", "#b3ab93"];

const versionNews = () =>
  [
    `[b]${TextB_StrColor("尊敬的玩家:", GOLD)}[/b]`,
    TextB_StrColor("新版本已经上线啦！此版本主要更新内容如下:", GOLD),
    ...news.map((line) => TextB_StrColor(` - ${line}`, GREY)),
  ].join("<br/>");

function show(notice: Notice, force: boolean) {
  if (force || !notices.NoticeWasRead(notice.uuid)) open("NoticeUI", "ShowNoticeMsg", notice);
}

/** What there is to tell, with the id that it is remembered by. */
export const noticeIds = { Version: () => `Version_${MyGameConfig.v}`, Role: () => "Role_1" };

export const notices = {
  NoticeWasRead: (id: string) => Number(StatGlobalCondition.GetStatGlobal(NOTICE_READ + id)) > 0,

  /** `force` shows it again. */
  OpenVersionNotice(force = false) {
    const { v } = MyGameConfig;
    const picture = ResPath.GetNoticePic("Version");
    show(new TextNoticeEntry(noticeIds.Version(), picture, `更新公告（${v}）`, versionNews()), force);
  },
  OpenRoleNotice(force = false) {
    show(new ImageNoticeEntry(noticeIds.Role(), ResPath.GetNoticePic("Role")), force);
  },
};
