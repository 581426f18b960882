/** Base class of the tables: gives access to all rows, and to single rows by their id. */
import { GameLog } from "../../core/log/GameLog";
import type { TableFile, TableName, Tables } from "./rows";

interface TableOptions<Row> {
  /** Column that holds the id. */
  key?: keyof Row;
  /** Leaves disabled rows out; only `GetByKey` still finds them. */
  onlyEnabled?: boolean;
}

export class TableHandler<Name extends TableName, Row extends Tables[Name] = Tables[Name]> {
  /** All rows, in the order of the file. Undefined until the start has read the tables. */
  datas!: Row[];
  protected dictionary!: Map<string, Row>;
  private readonly key: keyof Row;
  private readonly onlyEnabled: boolean;

  constructor(
    readonly file: Name,
    { key = "ID" as keyof Row, onlyEnabled = false }: TableOptions<Row> = {},
  ) {
    this.key = key;
    this.onlyEnabled = onlyEnabled;
  }

  /** Replaces all rows. Throws without changing anything when the file has no list of rows. */
  Parse(table: TableFile<Name>) {
    const rows = table[`${this.file}List`] as Row[] | undefined;
    if (!Array.isArray(rows)) throw new Error(`${this.file} has no ${this.file}List`);
    this.datas = this.onlyEnabled ? rows.filter((row) => "Enable" in row && row.Enable) : rows;
    this.dictionary = new Map(rows.map((row) => [String(row[this.key]), row]));
  }

  /** The first row with that id. */
  Get(id: string | number): Row | null {
    return this.datas.find((row) => String(row[this.key]) === String(id)) ?? this.warnMissing(id);
  }
  /** The last row with that id, also if it is disabled. */
  GetByKey(id: string | number): Row | null {
    return this.dictionary.get(String(id)) ?? this.warnMissing(id);
  }
  HasKey(id: string | number) {
    return this.dictionary.has(String(id));
  }
  /** All rows. Callers must not change the list, since all of them get the same one. */
  GetDatas() {
    return this.datas;
  }

  protected warnMissing(id: string | number) {
    GameLog.Warn(`CanNotFind ${id} in ${this.file}Handler`);
    return null;
  }
}
