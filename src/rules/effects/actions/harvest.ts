/** Puts away what needs no question. */
import { bagFor, STORE_PAGE } from "../../grid/bags";
import { Transfer } from "../../grid/Transfer";
import { theRun } from "../../run/now";
import { CustomEvent } from "../../words";
import type { Action } from "./action";

/** One thing that has room in the store lies there already: nobody opens a bag for it. */
const storeOne: Action = () => {
  const { main, watcher } = theRun();
  if (bagFor(main.newItem).GetItemIDList().length !== 1) return;
  const harvest = new Transfer(main.ware, main.newItem, STORE_PAGE);
  if (!harvest.transferAll()) return;
  main.ware = harvest.store.ToJson();
  main.newItem = [];
  watcher.changes();
};

export const harvest = { [CustomEvent.StoreOne]: storeOne };
