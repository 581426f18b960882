/** Paths for downloads on hosts that must be told where to put them. */
import type { HostFiles } from "../DeviceHost";

/**
 * Returns a function that gives each download a path that was never used, since not every host replaces files. Those of earlier
 * starts are deleted.
 */
export function downloadPaths(files: HostFiles, folder: string) {
  const start = `download-${Date.now()}-`;
  const isOld = (name: string) => name.startsWith("download-") && !name.startsWith(start);
  files.readdir({
    dirPath: folder,
    success({ files: names }) {
      for (const name of names) if (isOld(name)) files.unlink({ filePath: `${folder}/${name}` });
    },
    fail() {},
  });
  let count = 0;
  return () => `${folder}/${start}${count++}`;
}
