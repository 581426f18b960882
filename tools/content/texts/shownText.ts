/** Texts as players see them: where each comes from, and how to show it on its screen. */
import type { EventRow, TableName } from "../../../src/data/tables/rows";
import { tables } from "../../../src/rules/data";
import type { Component } from "../../../src/toolkit/widgets";

export interface ShownText {
  /** Where the text comes from: a table and a row, or a file and a line. */
  source: string;
  /** Columns of the table, by the name of the text field that shows them. */
  columns?: Record<string, string>;
  /** Fills the screen, and returns the component to be judged; null when there is nothing to read. */
  show(): Component | null;
}

export const rowName = (table: TableName, { ID }: { ID: string }) => `${table} ${ID}`;

/** Stands for every value of the run: none has more than two digits. */
const LARGEST_VALUE = "28";
const VALUE_PATTERN = /\$\{[^}]*\}/g;

/** All texts that a text can turn into. References to other texts, such as "Random(Sky_)", are replaced by those. */
export function variants(text: string): string[] {
  return text.split(/\[(?:or|again)\]/).flatMap((one) => {
    const [, id] = /^Random\((.+)\)$/.exec(one) ?? [];
    // A value of the run may be part of the id, as in "Sky_${Sp(Sky)}".
    const ids = new RegExp(`^${id?.replace(VALUE_PATTERN, "\\w+")}$`);
    const texts = id ? tables().infoStr.GetDatas() : [];
    const infos = id ? texts.filter(({ ID }) => ids.test(ID)).map(({ Info }) => Info) : [one];
    return infos.map((line) => line.replace(VALUE_PATTERN, LARGEST_VALUE));
  });
}

/** Replaces the text of a row while `show` runs. */
export function withInfo<T>(row: Pick<EventRow, "Info">, Info: string, show: () => T): T {
  const own = row.Info;
  row.Info = Info;
  try {
    return show();
  } finally {
    row.Info = own;
  }
}
