/** Task screen: long tasks, and the tasks of this run. */
import { box, component, list, loader, loop, pages, part, picture, text, track } from "../author";
import {
  backButton,
  bar,
  bodyText,
  byQuality,
  panel,
  plain,
  plate,
  qualities,
  redDot,
  tab,
  textColours,
  white,
  wordButton,
} from "../kit";
import { bubble } from "./itemCard";

const TASK_WIDTH = 636;
/** Height of a task with one part. */
const FIRST_PART_HEIGHT = 176;
/** Height of each further part. */
const PART_HEIGHT = 78;
/** X and width of the right column, with the reward and its button. */
const [COLUMN_X, COLUMN_WIDTH] = [428, 192];

const TaskItemCard = component(
  "TaskItemCard",
  [66, 66],
  {
    m_Quality: qualities(),
    m_IconBg: picture("tile1", [0, 0, 66, 66]).on("m_Quality", byQuality("tile")),
    m_Icon: loader([10, 8, 46, 46]),
    m_numText: text("", [4, 36, 58, 28], { ...white(22), align: "right" }),
  },
  { solid: true },
);

/** One part of a task, and its progress. */
export const TaskPartCom = component("TaskPart", [396, PART_HEIGHT], {
  m_done: pages("0", "1"),
  m_card: part(TaskItemCard, [0, 6]),
  m_title: text("", [80, 4, 216, 36], { ...bodyText(27), valign: "middle", lines: "shrink" }).on("m_done", {
    1: { colour: "#6b4526" },
  }),
  m_needNum: text("", [296, 4, 96, 36], {
    ...bodyText(26, "#b5341a"),
    align: "right",
    valign: "middle",
    lines: "shrink",
  }).on("m_done", { 1: { colour: textColours.good } }),
  m_bar: bar("yellow", [78, 44, 316, 26]),
  m_tick: picture("tick", [366, 40]).only("m_done", "1"),
});

/** The reward: coins without a tile, items on the colour of their quality. */
export const TaskRewardCom = component(
  "TaskReward",
  [COLUMN_WIDTH, 62],
  {
    m_kind: pages("Coin", "Item"),
    m_Quality: qualities(),
    m_IconBg: picture("tile1", [14, 0, 60, 60]).on("m_Quality", byQuality("tile")).only("m_kind", "Item"),
    m_Icon: loader([22, 7, 44, 44]).on("m_kind", { Coin: { x: 14, y: 2, width: 58, height: 58 } }),
    m_count: text("", [80, 2, 110, 56], { ...plain(38), align: "left" }),
  },
  { solid: true },
);

/** Looks for the pages of "m_layout", by the height that further parts add. */
const byParts = (grow: (more: number) => object) =>
  Object.fromEntries([0, 1, 2, 3].map((more) => [`${more + 1}`, grow(more * PART_HEIGHT)]));
const atFoot = (y: number) => byParts((more) => ({ y: y + more }));

export const TaskItemCom = component("TaskItem", [TASK_WIDTH, FIRST_PART_HEIGHT], {
  m_state: pages("doing", "complete", "recvReward"),
  /** Pages by the number of the task's parts. */
  m_layout: pages("1", "2", "3", "4"),
  m_bg: plate([0, 0, TASK_WIDTH, FIRST_PART_HEIGHT])
    .on("m_state", { recvReward: { url: "field" } })
    .on(
      "m_layout",
      byParts((more) => ({ height: FIRST_PART_HEIGHT + more + 6 })),
    ),
  m_tittleBg: loader([16, 16, 396, 52], { fit: "stretch" }),
  m_name: text("", [34, 16, 340, 50], { ...plain(33), align: "left" }),
  m_subList: list(TaskPartCom, [20, 82, 396, PART_HEIGHT], { flow: "down" }).on(
    "m_layout",
    byParts((more) => ({ height: PART_HEIGHT + more })),
  ),
  m_awardList: list(TaskRewardCom, [COLUMN_X, 78, COLUMN_WIDTH, 62], { flow: "down" }, { anchor: [0, 1] }).on(
    "m_layout",
    atFoot(78),
  ),
  m_subBtn: wordButton("green", "领取", [COLUMN_X, 82, COLUMN_WIDTH, 84], 38)
    .on("m_state", { doing: { text: "进行中" }, recvReward: { text: "已领取" } })
    .on("m_layout", atFoot(82)),
  m_runHint: text("回家时结算", [COLUMN_X, 88, COLUMN_WIDTH, 66], {
    ...bodyText(27, textColours.good),
    align: "center",
    valign: "middle",
    lines: "shrink",
    visible: false,
  })
    .only("m_state", "complete")
    .on("m_layout", atFoot(88)),
  m_redPoint: redDot([COLUMN_X + COLUMN_WIDTH - 10, 90]).on("m_layout", atFoot(72)),
});

/** Note below a short list about how rewards are claimed, or that there are no tasks. */
const TaskNoteCom = component("TaskNote", [330, 270], {
  m_page: pages("mainPage", "daily", "nothing"),
  m_main: bubble("不急，办好了再来领。", [0, 0, 320, 76], 256).only("m_page", "mainPage"),
  m_daily: bubble("回家那天一起结算。", [0, 0, 320, 76], 256).only("m_page", "daily"),
  m_nothing: bubble("周到今天没有安排。", [0, 0, 320, 76], 256).only("m_page", "nothing"),
  m_crab: picture("mugCrab", [192, 108]),
});

const LIST_Y = 302;
const TAB_WIDTH = 190;
const taskTab = (words: string, x: number) => tab(words, [x, LIST_Y - 74, TAB_WIDTH, 80]);

const taskList = (page: "mainPage" | "daily") =>
  list(
    TaskItemCom,
    [42, LIST_Y + 24, TASK_WIDTH, 890],
    { flow: "down", gap: [0, 12], border: [0, 0, 0, 16], scroll: "down" },
    {},
  )
    .only("m_pageCtrl", page)
    .keep("top", "bottom");

export const TaskUIComponent = component(
  "TaskUI",
  [720, 1280],
  {
    m_pageCtrl: pages("mainPage", "daily"),
    m_Bg: box("#8fd3b6", [0, 0, 720, 1280]).keep("left", "right", "top", "bottom"),
    m_n0: picture("reception", [0, 0]),
    m_keys: picture("keys", [30, 138]),
    m_n9: picture("marking", [424, LIST_Y - 190]),
    m_panel: panel([20, LIST_Y, 680, 938]).keep("top", "bottom"),
    m_mainTabBtn: taskTab("任务", 40),
    m_mainTabRedPoint: redDot([40 + TAB_WIDTH - 12, LIST_Y - 62]),
    m_dailyTabBtn: taskTab("本次活动", 236),
    m_dailyTabRedPoint: redDot([236 + TAB_WIDTH - 12, LIST_Y - 62]),
    m_note: part(TaskNoteCom, [195, 660]),
    m_mainTaskList: taskList("mainPage"),
    m_dailyTaskList: taskList("daily"),
    m_CloseBtn: backButton([620, 51]),
    m_t0: loop(track("m_n9", "y", [0, 0, "both"], [1.6, 5, "both"], [3.2, 0])),
  },
  { solid: true },
);
