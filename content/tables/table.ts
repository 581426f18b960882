/**
 * Helpers for tables: a row only names the columns that differ from the table's defaults, and `table` fills in the
 * rest.
 */
type Key = "ID" | "Setting" | "code" | "LotteryID" | "SkillID";

export const table = <Row extends object>(
  defaults: Omit<Row, Key>,
  rows: (Partial<Row> & Pick<Row, Extract<keyof Row, Key>>)[],
) => rows.map((row) => ({ ...defaults, ...row }) as Row);

/** Columns that a row must have but this game doesn't use: `none` fills numbers with 0, `empty` texts with "". */
export const none = <Names extends string>(...names: Names[]) =>
  Object.fromEntries(names.map((name) => [name, 0])) as Record<Names, 0>;
export const empty = <Names extends string>(...names: Names[]) =>
  Object.fromEntries(names.map((name) => [name, ""])) as Record<Names, "">;
