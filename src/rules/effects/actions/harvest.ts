/** Puts away what needs no question. */
import { bagFor, STORE_PAGE } from "../../grid/bags";
import { Transfer } from "../../grid/Transfer";
import { theRun } from "../../run/now";
import { CustomEvent } from "../../words";
import type { Action } from "./action";

/** Nobody opens a bag for so many things. */
const FEW = 3;
/** If all of them have room in the store, they lie there already. */
const store = (most: number) => (): void => {
  const { main, watcher } = theRun();
  if (bagFor(main.newItem).GetItemIDList().length > most) return;
  const harvest = new Transfer(main.ware, main.newItem, STORE_PAGE);
  if (!harvest.transferAll()) return;
  main.ware = harvest.store.ToJson();
  main.newItem = [];
  watcher.changes();
};

export const harvest = {
  [CustomEvent.StoreFew]: store(FEW),
  [CustomEvent.StoreToday]: store(Number.POSITIVE_INFINITY),
} satisfies Record<string, Action>;
