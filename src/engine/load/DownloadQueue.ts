/** Downloads in the order in which they are wanted: a few at once, and the patient ones only when nobody else waits. */

/** Hosts queue or refuse more than a few. */
const AT_ONCE = 6;

interface Waiting {
  url: string;
  go: () => void;
}

export class DownloadQueue {
  private going = 0;
  private waiting: Waiting[] = [];
  private patient: Waiting[] = [];

  /** The job begins before this returns when there is room. */
  take<T>(url: string, isPatient: boolean, job: () => Promise<T>): Promise<T> {
    return new Promise((resolve, reject) => {
      const leave = () => {
        this.going--;
        this.next();
      };
      const go = () => job().then(resolve, reject).finally(leave);
      (isPatient ? this.patient : this.waiting).push({ url, go });
      this.next();
    });
  }

  /** Now somebody waits for it. */
  hurry(url: string) {
    const known = this.patient.find((one) => one.url === url);
    if (!known) return;
    this.patient = this.patient.filter((one) => one !== known);
    this.waiting.push(known);
    this.next();
  }

  private next() {
    const one = this.going < AT_ONCE && (this.waiting.shift() ?? (this.going === 0 && this.patient.shift()));
    if (!one) return;
    this.going++;
    one.go();
  }
}
