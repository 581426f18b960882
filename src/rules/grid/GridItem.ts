/** An item in a grid. Rotating it by 90° swaps its width and height; that isn't stored separately. */
export class GridItem {
  /** Price shown on the item; -1 for none. */
  price = -1;

  constructor(
    public id: string,
    /** Position of its upper left cell. Rows are counted over all pages. */
    public posX: number,
    public posY: number,
    /** Size in cells. */
    public width: number,
    public height: number,
    /** 0 is locked and 1 usable; at the market 2 is about to be bought, and 3 about to be sold. */
    public state: number,
    public count: number,
  ) {}
}
