/** A thing on a grid. Turned by a quarter, it has its sides swapped, and nothing else tells of it. */
export class GridItem {
  /** -1 shows none. */
  price = -1;

  constructor(
    public id: string,
    /** Its upper left cell, counted over all pages. */
    public posX: number,
    public posY: number,
    /** In cells. */
    public width: number,
    public height: number,
    /** 0 can't be touched, 1 can; at the market 2 is about to be bought, and 3 to be sold. */
    public state: number,
    public count: number,
  ) {}
}
