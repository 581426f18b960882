/** Fetches a file from a server, patiently: phones lose the network for moments. */

/** ms before a download that broke off is tried again. */
const AGAIN = [500, 2000];

/** `ask` gives the file, or the status that the server gave instead. Rejects with a sentence that names the url. */
export async function download<File>(url: string, ask: () => Promise<File | number>): Promise<File> {
  for (const pause of [...AGAIN, null]) {
    const reply = await ask().catch(() => null);
    if (typeof reply === "number") throw new Error(`${url} can't be loaded: the server says ${reply}`);
    if (reply !== null) return reply;
    if (pause !== null) await new Promise((resolve) => setTimeout(resolve, pause));
  }
  throw new Error(`${url} can't be loaded: there is no answer`);
}
