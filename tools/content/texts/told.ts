/** Texts where players read them: what each is taken from, and how the screen comes to show it. */
import type { EventRow, TableName } from "../../../src/data/tables/rows";
import { tables } from "../../../src/rules/data";
import type { Component } from "../../../src/toolkit/widgets";

export interface Told {
  /** A table and a row, or a file and a line. */
  source: string;
  /** By the name of a text on the screen: the column that it shows. */
  columns?: Record<string, string>;
  /** Fills the screen, and gives what of it is to be judged; null when there is nothing to read. */
  show(): Component | null;
}

export const rowOf = (table: TableName, { ID }: { ID: string }) => `${table} ${ID}`;

/** Stands for a value of the run, which has two figures at most. */
const LARGEST = "28";
const VALUE = /\$\{[^}]*\}/g;

/** All that a text can turn into; those that it takes up by their id stand in place of it. */
export function variants(text: string): string[] {
  return text.split(/\[(?:or|again)\]/).flatMap((one) => {
    const [, id] = /^Random\((.+)\)$/.exec(one) ?? [];
    // The run's value may be a part of the id, as in "Sky_${Sp(Sky)}".
    const ids = new RegExp(`^${id?.replace(VALUE, "\\w+")}$`);
    const texts = id ? tables().infoStr.GetDatas() : [];
    const told = id ? texts.filter(({ ID }) => ids.test(ID)).map(({ Info }) => Info) : [one];
    return told.map((line) => line.replace(VALUE, LARGEST));
  });
}

/** While `show` runs, the row tells this and nothing else. */
export function telling<T>(row: Pick<EventRow, "Info">, Info: string, show: () => T): T {
  const own = row.Info;
  row.Info = Info;
  try {
    return show();
  } finally {
    row.Info = own;
  }
}
