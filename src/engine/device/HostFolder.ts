/** The folder in which a mini-game may write files. */
import type { DeviceHost } from "./DeviceHost";

export class HostFolder {
  constructor(private readonly host: DeviceHost) {}

  pathOf(name: string) {
    return `${this.host.env.USER_DATA_PATH}/${name}`;
  }

  /** Names of its files, also of those from earlier starts. There are none if the host can't read the folder. */
  list() {
    return new Promise<Set<string>>((resolve) =>
      this.host.getFileSystemManager().readdir({
        dirPath: this.host.env.USER_DATA_PATH,
        success: ({ files }) => resolve(new Set(files)),
        fail: () => resolve(new Set()),
      }),
    );
  }

  remove(name: string) {
    this.host.getFileSystemManager().unlink({ filePath: this.pathOf(name) });
  }
}
