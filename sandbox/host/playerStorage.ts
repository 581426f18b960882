/** Gives each player on each host a separate part of the browser's localStorage. */
import { options } from "./options";

/** The first player on a plain page uses the page's own storage. */
export function usePlayerStorage() {
  const { host, player, account } = options;
  if (!host && player === "1") return;
  // WeChat has a storage for each account; on other hosts all accounts on a device share one.
  const value = prefixedStorage(`${host} ${host === "wechat" ? account : player}/`, localStorage);
  Object.defineProperty(globalThis, "localStorage", { value, configurable: true });
}

function prefixedStorage(prefix: string, storage: Storage): Storage {
  const keys = () => Object.keys(storage).filter((key) => key.startsWith(prefix));
  return {
    get length() {
      return keys().length;
    },
    key: (index) => keys()[index]?.slice(prefix.length) ?? null,
    getItem: (key) => storage.getItem(prefix + key),
    setItem: (key, value) => storage.setItem(prefix + key, value),
    removeItem: (key) => storage.removeItem(prefix + key),
    clear: () => {
      for (const key of keys()) storage.removeItem(key);
    },
  };
}
