/** Queue of downloads: a few run at once, and those of low priority only while no others are waiting or running. */

/** Mini-game hosts queue or refuse more than a few. */
const MAX_PARALLEL_DOWNLOADS = 6;

interface QueuedDownload {
  url: string;
  start: () => void;
}

export class DownloadQueue {
  private runningCount = 0;
  private normalQueue: QueuedDownload[] = [];
  private lowPriorityQueue: QueuedDownload[] = [];

  /** Queues a download. It starts before this returns if the queue has room. */
  add<T>(url: string, isLowPriority: boolean, download: () => Promise<T>): Promise<T> {
    return new Promise((resolve, reject) => {
      const onFinished = () => {
        this.runningCount--;
        this.startNext();
      };
      const start = () => download().then(resolve, reject).finally(onFinished);
      (isLowPriority ? this.lowPriorityQueue : this.normalQueue).push({ url, start });
      this.startNext();
    });
  }

  /** Moves a waiting download from low to normal priority. */
  raisePriority(url: string) {
    const known = this.lowPriorityQueue.find((one) => one.url === url);
    if (!known) return;
    this.lowPriorityQueue = this.lowPriorityQueue.filter((one) => one !== known);
    this.normalQueue.push(known);
    this.startNext();
  }

  private startNext() {
    const entry =
      this.runningCount < MAX_PARALLEL_DOWNLOADS &&
      (this.normalQueue.shift() ?? (this.runningCount === 0 && this.lowPriorityQueue.shift()));
    if (!entry) return;
    this.runningCount++;
    entry.start();
  }
}
