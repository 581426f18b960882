/** The device that a browser is: its files, pictures, fonts, storage and network. */

import { BrowserScreen } from "./BrowserScreen";
import { BrowserSpeaker } from "./BrowserSpeaker";
import type { Device, KeyStore, Request } from "./Device";
import { download } from "./download";
import { inflate } from "./inflate";
import { MemoryStore } from "./MemoryStore";
import { noAnswer, REPLY_TIMEOUT_MS } from "./timeouts";
import { webStore } from "./webStore";

/** ms without a single byte, after which a download is taken for broken off. */
const STALL_TIMEOUT_MS = 15_000;
/** Bytes. What is smaller is unpacked by a script before the browser's own way has begun. */
const MIN_NATIVE_INFLATE_BYTES = 20_000;

export function browserDevice(): Device {
  return {
    now: () => Date.now(),
    readFile,
    decodePicture,
    inflate: inflateFast,
    addFont,
    storage: openStorage(),
    requests: { send },
    speaker: new BrowserSpeaker(readFile),
    screen: new BrowserScreen(),
  };
}

const readFile = async (url: string) => {
  const embedded = document.getElementById(url); // a release's page brings small files itself, by their names
  return embedded
    ? new TextEncoder().encode(embedded.textContent ?? "")
    : download(url, () => fetchFile(url));
};

/** The file, or the status that the server gave instead. */
async function fetchFile(url: string): Promise<Uint8Array | number> {
  const aborter = new AbortController();
  let timer = 0;
  const restartTimeout = () => {
    clearTimeout(timer);
    timer = window.setTimeout(() => aborter.abort(), STALL_TIMEOUT_MS);
  };
  try {
    restartTimeout();
    // What bears its version never changes. Else an old picture beside new code would be worse than a short question.
    const isVersioned = url.includes("?v=");
    const request = (cache: RequestCache) => fetch(url, { cache, signal: aborter.signal });
    let reply = await request(isVersioned ? "force-cache" : "no-cache");
    // That it was missing once is kept for good as well, and so is what some network has given in its place.
    const isFile = reply.ok && !reply.headers.get("Content-Type")?.startsWith("text/html");
    if (isVersioned && !isFile) reply = await request("reload");
    if (!reply.ok || !reply.body) return reply.status;
    const pieces: Uint8Array[] = [];
    const reader = reply.body.getReader();
    for (let piece = await reader.read(); !piece.done; piece = await reader.read()) {
      pieces.push(piece.value);
      restartTimeout();
    }
    return concatenated(pieces);
  } finally {
    clearTimeout(timer);
  }
}

/** In our own memory: a Blob would take them through the browser's other process. */
function concatenated(pieces: readonly Uint8Array[]) {
  const whole = new Uint8Array(pieces.reduce((sum, { length }) => sum + length, 0));
  let at = 0;
  for (const piece of pieces) {
    whole.set(piece, at);
    at += piece.length;
  }
  return whole;
}

/** Here the browser multiplies the colours by their alpha, once; the renderer is told not to do it again. */
const decodePicture = (url: string, bytes: Uint8Array) =>
  createImageBitmap(new Blob([bytes as BlobPart]), { premultiplyAlpha: "premultiply" }).catch(() => {
    throw new Error(`${url} is no picture that can be read`);
  });

async function inflateFast(bytes: Uint8Array, size: number) {
  const stream = size < MIN_NATIVE_INFLATE_BYTES ? null : createDecompressionStream();
  if (!stream) return inflate(bytes, size);
  const writer = stream.writable.getWriter();
  for (const step of [writer.write(bytes as BufferSource), writer.close()]) step.catch(() => {}); // the reader hears of it, too
  return new Uint8Array(await new Response(stream.readable).arrayBuffer());
}
/** Null in browsers from before 2023. */
function createDecompressionStream() {
  try {
    return new DecompressionStream("deflate-raw");
  } catch {
    return null;
  }
}

async function addFont(family: string, bytes: Uint8Array) {
  const font = new FontFace(family, bytes as BufferSource);
  await font.load().catch(() => {
    throw new Error(`The font ${family} can't be read`);
  });
  document.fonts.add(font);
}

async function send({ url, method, body, headers }: Request) {
  try {
    const signal = AbortSignal.timeout(REPLY_TIMEOUT_MS);
    const reply = await fetch(url, { method, headers, signal, body: body as BodyInit | undefined });
    return { status: reply.status, text: await reply.text() };
  } catch {
    throw noAnswer(url);
  }
}

/** Safari forgets after a week without a visit, unless it was asked. Firefox forgets nothing, and would ask the player. */
function requestPersistence() {
  if (!CSS.supports("-moz-appearance: none")) navigator.storage?.persist?.().catch(() => {});
}

/** Private windows may refuse to store anything: then the game runs all the same, and forgets. */
function openStorage(): KeyStore {
  try {
    const { localStorage } = window;
    if (!localStorage.length) {
      // A store that holds something works, even when it is full by now.
      localStorage.setItem("?", "");
      localStorage.removeItem("?");
    }
    return Object.assign(webStore(localStorage), {
      requestPersistence,
      onExternalChange: (onChange: () => void) => addEventListener("storage", onChange),
    });
  } catch {
    console.warn("This browser stores nothing: the game will be forgotten when the page is closed.");
    return Object.assign(new MemoryStore(), { isTemporary: true });
  }
}
