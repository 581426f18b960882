/** What the compiler can't see in tables: ids that occur twice, or that lead nowhere. */
import type { TableName, Tables } from "../../src/data/tables/rows";
import { nearest } from "./nearest";

export type All = { [Name in TableName]: Tables[Name][] };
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

/** Several rows may share an id there: pools, variants, answers. */
const repeats = /^(LotteryData|InfoStrData|\w*EventData)$/;
/** The rule language would read them as something else. */
const signs = /[,;*+\-=<>!&@|()[\]{}\s]/;
/** What can be given or asked for beside items. */
const currencies = ["Coin", "Diamond", "Energy", "Activation", "DailyChallengePack"];

/** Columns whose texts name rows of another table; "Hero_Chuck*2" is about the row "Chuck". */
const links: [column: string, table: TableName, id: (text: string) => string | null][] = [
  ["Cost", "ItemData", amountOf],
  ["Reward", "ItemData", amountOf],
  ["PassReward", "ItemData", amountOf],
  ["Entry", "ItemData", (text) => /^Item_(.+)/.exec(text)?.[1] ?? null],
  ["Hero", "HeroData", (text) => text],
  ["Bonus", "HeroData", (text) => /^Hero_(.+)/.exec(text)?.[1] ?? null],
  ["Events", "EventData", (text) => text],
  ["ChapterID", "MapData", (chapter) => `${chapter}_1`], // without places nobody could go out
];

function amountOf(text: string) {
  const [id, count] = text.split("*");
  return count === undefined || currencies.includes(id) || id.startsWith("Skin_") ? null : id;
}

/** Of events that stand in the tables twice: only the first one would ever come. */
function doubledEvents(all: All) {
  const rows = Object.values(all).flat() as unknown as Row[];
  const ids = rows.filter(({ ChoiceID }) => ChoiceID === "").map(idOf);
  return new Set(ids.filter((id, i) => ids.indexOf(id) < i));
}

export function faultsOf(name: TableName, all: All): TableFault[] {
  const rows = all[name] as unknown as Row[];
  const ids = rows.map(idOf);
  const doubled = name.endsWith("EventData") ? doubledEvents(all) : new Set();
  return rows.flatMap((row, i) => {
    const problems = [
      ...(signs.test(ids[i]) ? ["its id has a sign that the rule language reads as something else"] : []),
      ...(!repeats.test(name) && ids.indexOf(ids[i]) < i ? ["there is a row with that id above it"] : []),
      ...(doubled.has(ids[i]) ? ["another event has that id"] : []),
      ...links.flatMap(([column, table, id]) =>
        [row[column] ?? []].flat().flatMap((text) => {
          const wanted = id(String(text));
          const there = all[table].map(idOf);
          return wanted && !there.includes(wanted)
            ? [`${column}: ${table} has no row "${wanted}"${nearest(wanted, there)}`]
            : [];
        }),
      ),
    ];
    return problems.map((problem) => ({ row: ids[i], problem }));
  });
}

/** The first column of every table. */
const idOf = (row: object) => {
  const { ID, Setting, code, LotteryID, SkillID } = row as Row;
  return String(ID ?? Setting ?? code ?? LotteryID ?? SkillID);
};
