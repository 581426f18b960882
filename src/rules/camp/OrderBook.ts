/**
 * What would change hands at the market. A thing that crosses the counter is bought or sold, or comes back: its own mark
 * tells which, so both sums always fit what lies on the two sides.
 */
import type { GridItem } from "../grid/GridItem";

export interface Deal {
  id: string;
  price: number;
}
/** Equal deals in one line. */
export interface OrderLine extends Deal {
  count: number;
}

/** States of things. */
const OWN = 1;
const BOUGHT = 2;
const SOLD = 3;

const sum = (deals: readonly Deal[]) => deals.reduce((all, { price }) => all + price, 0);

export class OrderBook {
  readonly bought: Deal[] = [];
  readonly sold: Deal[] = [];

  /** Coins that the player pays, that he gets, and what he has more in the end. */
  get buy() {
    return sum(this.bought);
  }
  get sell() {
    return sum(this.sold);
  }
  get change() {
    return this.sell - this.buy;
  }
  get isEmpty() {
    return this.bought.length + this.sold.length === 0;
  }

  /** It comes to the player's side. */
  take(item: GridItem) {
    this.cross(item, this.sold, SOLD, this.bought, BOUGHT);
  }
  /** It goes to the trader's side. */
  give(item: GridItem) {
    this.cross(item, this.bought, BOUGHT, this.sold, SOLD);
  }

  private cross(item: GridItem, undone: Deal[], isBack: number, done: Deal[], state: number) {
    const { id, price } = item;
    if (item.state === isBack) {
      const at = undone.findIndex((deal) => deal.id === id && deal.price === price);
      undone.splice(at, 1);
      item.state = OWN;
    } else {
      done.push({ id, price });
      item.state = state;
    }
  }
}

/** In the order in which each came first. */
export function linesOf(deals: readonly Deal[]) {
  const lines = new Map<string, OrderLine>();
  for (const { id, price } of deals) {
    const line = lines.get(`${id} ${price}`);
    if (line) line.count++;
    else lines.set(`${id} ${price}`, { id, price, count: 1 });
  }
  return [...lines.values()];
}
