/** One table: its rows in their order, and each of them by its id. */
import { GameLog } from "../../core/log/GameLog";
import type { TableFile, TableName, Tables } from "./rows";

interface Kind<Row> {
  /** The column with the id. */
  key?: keyof Row;
  /** Rows that are switched off can only be had by `GetByKey`. */
  onlyEnabled?: boolean;
}

export class TableHandler<Name extends TableName, Row extends Tables[Name] = Tables[Name]> {
  /** Nobody may ask for it before the start has read the tables. */
  datas!: Row[];
  protected dictionary!: Map<string, Row>;
  private readonly key: keyof Row;
  private readonly onlyEnabled: boolean;

  constructor(
    readonly file: Name,
    { key = "ID" as keyof Row, onlyEnabled = false }: Kind<Row> = {},
  ) {
    this.key = key;
    this.onlyEnabled = onlyEnabled;
  }

  /** Takes the place of all that was read before; a table without its list changes nothing, and throws. */
  Parse(table: TableFile<Name>) {
    const rows = table[`${this.file}List`] as Row[] | undefined;
    if (!Array.isArray(rows)) throw new Error(`${this.file} has no ${this.file}List`);
    this.datas = this.onlyEnabled ? rows.filter((row) => "Enable" in row && row.Enable) : rows;
    this.dictionary = new Map(rows.map((row) => [String(row[this.key]), row]));
  }

  /** The first row with that id. */
  Get(id: string | number): Row | null {
    return this.datas.find((row) => String(row[this.key]) === String(id)) ?? this.missing(id);
  }
  /** The last row with that id, also when it is switched off. */
  GetByKey(id: string | number): Row | null {
    return this.dictionary.get(String(id)) ?? this.missing(id);
  }
  HasKey(id: string | number) {
    return this.dictionary.has(String(id));
  }
  /** For reading only: everybody has the same list. */
  GetDatas() {
    return this.datas;
  }

  protected missing(id: string | number) {
    GameLog.Warn(`CanNotFind ${id} in ${this.file}Handler`);
    return null;
  }
}
