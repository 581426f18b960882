/** A folder in which a mini-game may write files. */
import type { HostFiles } from "./DeviceHost";

export class HostFolder {
  constructor(
    private readonly files: HostFiles,
    private readonly path: string,
  ) {}

  pathOf(name: string) {
    return `${this.path}/${name}`;
  }

  /** Names of its files, also of those from earlier starts. There are none if the host can't read the folder. */
  list() {
    return new Promise<Set<string>>((resolve) =>
      this.files.readdir({
        dirPath: this.path,
        success: ({ files }) => resolve(new Set(files)),
        fail: () => resolve(new Set()),
      }),
    );
  }

  /** Moves a downloaded file here. Returns whether there was room for it. */
  store(tempFilePath: string, name: string) {
    return new Promise<boolean>((resolve) =>
      this.files.saveFile({
        tempFilePath,
        filePath: this.pathOf(name),
        success: () => resolve(true),
        fail: () => resolve(false),
      }),
    );
  }

  remove(name: string) {
    this.files.unlink({ filePath: this.pathOf(name) });
  }
}
