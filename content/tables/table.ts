/** Helps to write tables: each row says only what sets it apart from the usual one, the file then holds all columns. */
type Key = "ID" | "Setting" | "code" | "LotteryID" | "SkillID";

export const table = <Row extends object>(
  usual: Omit<Row, Key>,
  rows: (Partial<Row> & Pick<Row, Extract<keyof Row, Key>>)[],
) => rows.map((row) => ({ ...usual, ...row }) as Row);

/** The names of the numbers that a row needs and this game never uses. */
export const none = <Names extends string>(...names: Names[]) =>
  Object.fromEntries(names.map((name) => [name, 0])) as Record<Names, 0>;
export const empty = <Names extends string>(...names: Names[]) =>
  Object.fromEntries(names.map((name) => [name, ""])) as Record<Names, "">;
