/** Paths for downloads on hosts that must be told where to put them. */
import type { HostFolder } from "../HostFolder";

/**
 * Returns a function that gives each download a path that was never used, since not every host replaces files. Those of earlier
 * starts are deleted.
 */
export function downloadPaths(folder: HostFolder) {
  const start = `download-${Date.now()}-`;
  void folder.list().then((names) => {
    for (const name of names)
      if (name.startsWith("download-") && !name.startsWith(start)) folder.remove(name);
  });
  let count = 0;
  return () => folder.pathOf(`${start}${count++}`);
}
