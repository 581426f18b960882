/** Everybody in each host has a part of the browser's store that nobody else sees. */
import { wanted } from "./wanted";

/** On a plain page the first player has the page's own. */
export function useOwnStore() {
  const { host, player, account } = wanted;
  if (!host && player === "1") return;
  // WeChat keeps its accounts apart; elsewhere all who log in on a device find the same store.
  const value = part(`${host} ${host === "wechat" ? account : player}/`, localStorage);
  Object.defineProperty(globalThis, "localStorage", { value, configurable: true });
}

function part(start: string, whole: Storage): Storage {
  const keys = () => Object.keys(whole).filter((key) => key.startsWith(start));
  return {
    get length() {
      return keys().length;
    },
    key: (index) => keys()[index]?.slice(start.length) ?? null,
    getItem: (key) => whole.getItem(start + key),
    setItem: (key, value) => whole.setItem(start + key, value),
    removeItem: (key) => whole.removeItem(start + key),
    clear: () => {
      for (const key of keys()) whole.removeItem(key);
    },
  };
}
