/** What 周到 asks for, politely. */
import type { TaskRow } from "../../src/data/tables/rows";
import { table } from "./table";

const usual = {
  Enable: true,
  Type: "Main" as const,
  Level: 1,
  Name: "",
  Info: "",
  Weight: 0,
  ShowConditions: "",
  Conditions: "",
  ProgressValue: "",
  ProgressMax: "0" as const,
  PreFun: "",
  Fun: "",
  Reward: [],
};
type Row = Partial<TaskRow> & Pick<TaskRow, "ID">;

/** One part of a task: the picture beside it, up to five letters, what is counted, and the number that it has to reach. */
type Part = [icon: string, Info: string, counted: string, most: number];
const withParts = (task: Row, parts: Part[]): Row[] => [
  task,
  ...parts.map(
    ([Name, Info, counted, most], i): Row => ({
      ID: `Sub_${task.ID}_${i + 1}`,
      Enable: false,
      Type: "",
      Name,
      Info,
      Conditions: counted.replace(/\)$/, `>=${most})`),
      ProgressValue: `\${${counted}}`,
      ProgressMax: `${most}`,
    }),
  ),
];

/** Each is asked for when the one before it was claimed. */
const line = (
  Level: number,
  tasks: [ID: string, Name: string, coins: number, ...parts: Part[]][],
  after = "",
) =>
  tasks.flatMap(([ID, Name, coins, ...parts], i) => {
    const before = tasks[i - 1]?.[0] ?? after;
    const ShowConditions = before && `Task(${before}>0)`;
    return withParts({ ID, Name, Level, ShowConditions, Reward: [`Coin*${coins}`] }, parts);
  });

const stays = (count: number): Part => ["Leave", "结束度假", "StatGlobal(GameOver)", count];
const eaten = (item: string, Info: string, count = 1): Part => [item, Info, `StatGlobal(Eat_${item})`, count];
const walked = (area: string, Info: string, count: number): Part => [
  "Walk",
  Info,
  `StatGlobal(GoOut_${area})`,
  count,
];
const days = (count: number): Part => ["Sleep", "住满天数", "StatGlobal(MaxSurvivalDay)", count];
const left = (ending: string, icon: string, Info: string): Part => [
  icon,
  Info,
  `StatGlobal([${ending}],GameOver)`,
  1,
];

/** New players are led to the first two. */
const returning = line(1, [
  ["Stay1", "请体验一次度假", 800, stays(1)],
  ["Stay2", "请再体验一次度假", 1000, stays(2)],
  ["Stay5", "请体验五次度假", 1200, stays(5)],
  ["Stay10", "请体验十次度假", 2000, stays(10)],
  ["Stay20", "请体验二十次度假", 3000, stays(20)],
]);

/** One at a time, also on the board of the day. */
const staying = line(
  4,
  [
    [
      "Drinks",
      "请体验三种水",
      800,
      eaten("Water", "喝瓶装水"),
      eaten("Water2", "喝半瓶水"),
      eaten("Coconut", "喝椰子"),
    ],
    [
      "Walks",
      "请各处走走",
      800,
      walked("Seafront", "去海边", 4),
      walked("Jungle", "去丛林", 3),
      walked("Forest", "去树林", 3),
    ],
    ["Days15", "请住满十五天", 1000, days(15)],
    [
      "Fruits",
      "请品尝当季水果",
      1000,
      eaten("Apple", "吃苹果", 3),
      eaten("Banana2", "吃熟香蕉", 3),
      eaten("Pineapple", "吃菠萝", 3),
    ],
    ["Days20", "请住满二十天", 1500, days(20)],
    [
      "Seafood",
      "请享用海鲜晚餐",
      1200,
      eaten("Fish2", "吃大鱼", 3),
      eaten("Crab", "吃螃蟹", 3),
      eaten("SeaUrchin", "吃海胆", 2),
    ],
    ["Days25", "请住满二十五天", 2000, days(25)],
  ],
  "Stay1",
);

/** What takes many of them. */
const leaving = line(
  5,
  [
    ["Home", "请平安回家", 1500, ["Heart", "平安回家", "StatGlobal(Pass_Map1)", 1]],
    [
      "Ways",
      "请换几种方式离岛",
      4000,
      left("End_Helicoper", "Wave", "坐直升机"),
      left("End_RightCode", "Leave", "坐渡轮"),
      left("End_PirateShow", "Clap", "坐海盗船"),
    ],
  ],
  "Stay2",
);

/** For one run, which pays them when it ends. Each has one part alone. */
const today = (ID: string, Name: string, coins: number, Weight: number, part: Part) =>
  withParts({ ID: `Today_${ID}`, Type: "Daily", Name, Weight, Reward: [`Coin*${coins}`] }, [part]);
const todays = [
  ...today("Shells", "请带点纪念品", 300, 10, ["Shell", "捡贝壳", "StatInGame(AddItem_Shell)", 3]),
  ...today("Wood", "请备些柴火", 300, 10, ["Wood", "捡木头", "StatInGame(AddItem_Wood)", 4]),
  ...today("Fish", "请尝试钓鱼", 300, 10, ["Fish", "抓小鱼", "StatInGame(AddItem_Fish)", 3]),
  ...today("Papers", "请保管好文件", 300, 10, ["Form", "收文件", "StatInGame(AddKind_Paper)", 2]),
  ...today("Drinks", "请多喝水", 300, 10, ["Water", "喝东西", "StatInGame(Eat_Tag_Drink)", 8]),
  ...today("Cans", "请按时用餐", 300, 10, ["Can", "吃罐头", "StatInGame(Eat_Can)", 4]),
  ...today("Fruits", "请多吃水果", 400, 10, ["Apple", "吃水果", "StatInGame(Eat_Tag_Fruits)", 3]),
  ...today("Days", "请多住几天", 500, 10, ["Sleep", "住满天数", "Sp(Day)", 18]),
];

export const TaskData = table<TaskRow>(usual, [...returning, ...staying, ...leaving, ...todays]);
