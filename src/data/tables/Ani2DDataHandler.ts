/** Animations of single pictures. */
import type { Ani2DRow } from "./rows";
import { TableHandler } from "./TableHandler";

export class Ani2DDataHandler extends TableHandler<"Ani2DData"> {
  private readonly complete = new WeakSet<Ani2DRow>();

  constructor() {
    super("Ani2DData");
  }

  /** With the whole paths of its pictures. */
  override GetByKey(id: string | number) {
    const row = super.GetByKey(id);
    if (row && !this.complete.has(row)) {
      row.frameList = row.frameList.map((name) => `${row.path}/${name}.png`);
      this.complete.add(row);
    }
    return row;
  }
}
