/**
 * The player's current order at the market. Moving an item across the counter buys or sells it, or undoes that. The
 * item's state tells which, so the sums always match the items on both sides.
 */
import type { GridItem } from "../grid/GridItem";

export interface Deal {
  id: string;
  price: number;
}
/** Several equal deals as one line. */
export interface OrderLine extends Deal {
  count: number;
}

/** State of an item that doesn't change hands. */
const OWN = 1;
/** State of an item that the player is about to buy. */
const BOUGHT = 2;
/** State of an item that the player is about to sell. */
const SOLD = 3;

const sum = (deals: readonly Deal[]) => deals.reduce((all, { price }) => all + price, 0);

export class OrderBook {
  readonly bought: Deal[] = [];
  readonly sold: Deal[] = [];

  /** Coins that the player pays for bought items. */
  get buy() {
    return sum(this.bought);
  }
  /** Coins that the player gets for sold items. */
  get sell() {
    return sum(this.sold);
  }
  /** Change of the player's coins; negative if he pays. */
  get change() {
    return this.sell - this.buy;
  }
  get isEmpty() {
    return this.bought.length + this.sold.length === 0;
  }

  /** Moves an item to the player's side. */
  take(item: GridItem) {
    this.cross(item, this.sold, SOLD, this.bought, BOUGHT);
  }
  /** Moves an item to the trader's side. */
  give(item: GridItem) {
    this.cross(item, this.bought, BOUGHT, this.sold, SOLD);
  }

  private cross(item: GridItem, undone: Deal[], undoneState: number, done: Deal[], newState: number) {
    const { id, price } = item;
    if (item.state === undoneState) {
      const at = undone.findIndex((deal) => deal.id === id && deal.price === price);
      undone.splice(at, 1);
      item.state = OWN;
    } else {
      done.push({ id, price });
      item.state = newState;
    }
  }
}

/** Combines equal deals, in the order in which they first appear. */
export function linesOf(deals: readonly Deal[]) {
  const lines = new Map<string, OrderLine>();
  for (const { id, price } of deals) {
    const line = lines.get(`${id} ${price}`);
    if (line) line.count++;
    else lines.set(`${id} ${price}`, { id, price, count: 1 });
  }
  return [...lines.values()];
}
