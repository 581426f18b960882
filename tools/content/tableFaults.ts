/** Finds faults in tables that the compiler can't see: ids that occur twice, or that lead nowhere. */
import type { TableName, Tables } from "../../src/data/tables/rows";
import { didYouMean } from "./didYouMean";

export type AllTables = { [Name in TableName]: Tables[Name][] };
export const eventTables = [
  "EventData",
  "SpEventData",
  "AdvEventData",
  "EndEventData",
  "StartEventData",
] as const;
type Row = Record<string, unknown>;
interface TableFault {
  row: string;
  problem: string;
}

/** Tables in which several rows may share an id: pools, variants, answers. */
const REPEATED_IDS = /^(LotteryData|InfoStrData|\w*EventData)$/;
/** Characters that have a meaning in the rule language, and so can't be in an id. */
const RULE_SIGNS = /[,;*+\-=<>!&@|()[\]{}\s]/;
/** Rewards and costs that aren't items. */
const currencies = ["Coin", "Diamond", "Energy", "Activation", "DailyChallengePack"];

/** Columns whose texts name rows of another table. The function takes the id out of a text, such as "Wood" out of "Wood*2". */
const foreignKeys: [column: string, table: TableName, id: (text: string) => string | null][] = [
  ["Cost", "ItemData", itemIdIn],
  ["Reward", "ItemData", itemIdIn],
  ["PassReward", "ItemData", itemIdIn],
  ["Entry", "ItemData", (text) => /^Item_(.+)/.exec(text)?.[1] ?? null],
  ["Hero", "HeroData", (text) => text],
  ["Bonus", "HeroData", (text) => /^Hero_(.+)/.exec(text)?.[1] ?? null],
  ["Events", "EventData", (text) => text],
  ["ChapterID", "MapData", (chapter) => `${chapter}_1`], // a chapter needs at least one place to go to
];

function itemIdIn(text: string) {
  const [id, count] = text.split("*");
  return count === undefined || currencies.includes(id) || id.startsWith("Skin_") ? null : id;
}

/** Ids of events that are in the tables twice. Only the first of them would ever come. */
function duplicateEvents(all: AllTables) {
  const rows = Object.values(all).flat() as unknown as Row[];
  const ids = rows.filter(({ ChoiceID }) => ChoiceID === "").map(idOf);
  return new Set(ids.filter((id, i) => ids.indexOf(id) < i));
}

export function faultsOf(name: TableName, all: AllTables): TableFault[] {
  const rows = all[name] as unknown as Row[];
  const ids = rows.map(idOf);
  const doubled = name.endsWith("EventData") ? duplicateEvents(all) : new Set();
  return rows.flatMap((row, i) => {
    const problems = [
      ...(RULE_SIGNS.test(ids[i])
        ? ["its id has a sign that the rule language reads as something else"]
        : []),
      ...(!REPEATED_IDS.test(name) && ids.indexOf(ids[i]) < i
        ? ["there is a row with that id above it"]
        : []),
      ...(doubled.has(ids[i]) ? ["another event has that id"] : []),
      ...foreignKeys.flatMap(([column, table, id]) =>
        [row[column] ?? []].flat().flatMap((text) => {
          const wanted = id(String(text));
          const there = all[table].map(idOf);
          return wanted && !there.includes(wanted)
            ? [`${column}: ${table} has no row "${wanted}"${didYouMean(wanted, there)}`]
            : [];
        }),
      ),
    ];
    return problems.map((problem) => ({ row: ids[i], problem }));
  });
}

/** Value of the first column, whose name differs from table to table. */
const idOf = (row: object) => {
  const { ID, Setting, code, LotteryID, SkillID } = row as Row;
  return String(ID ?? Setting ?? code ?? LotteryID ?? SkillID);
};
