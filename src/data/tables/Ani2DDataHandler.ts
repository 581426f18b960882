/** The table of frame animations, each of which is a series of pictures. */
import type { Ani2DRow } from "./rows";
import { TableHandler } from "./TableHandler";

export class Ani2DDataHandler extends TableHandler<"Ani2DData"> {
  private readonly rowsWithPaths = new WeakSet<Ani2DRow>();

  constructor() {
    super("Ani2DData");
  }

  /** Finds a row, and replaces the names of its pictures by their full paths. */
  override GetByKey(id: string | number) {
    const row = super.GetByKey(id);
    if (row && !this.rowsWithPaths.has(row)) {
      row.frameList = row.frameList.map((name) => `${row.path}/${name}.png`);
      this.rowsWithPaths.add(row);
    }
    return row;
  }
}
