/** The object that a mini-game host offers to its games, made of what a browser has. */
import type { MiniGameHost as Offered } from "../../src/core/config/HostGlobals";
import type { InnerAudio, MiniGameHost } from "../../src/engine/device/MiniGameHost";
import { onHide, onShow } from "../host/capsule";
import { download, services } from "../hosts";
import { address, contentOf, keep, manager, pack, USER_DATA_PATH } from "./files";

/** What pages have, and such hosts don't. */
function strip<Thing extends HTMLElement>(thing: Thing): Thing {
  const names = ["addEventListener", "removeEventListener", "style", "parentNode", "ownerDocument", "remove"];
  for (const name of names) Object.defineProperty(thing, name, { value: undefined, writable: true });
  return thing;
}

let seen: HTMLCanvasElement | null = null;
function createCanvas() {
  const canvas = document.createElement("canvas");
  if (!seen) {
    seen = canvas;
    canvas.style.cssText = "position: fixed; inset: 0; width: 100%; height: 100%; touch-action: none";
    document.body.append(canvas);
  }
  return strip(canvas);
}

function createImage() {
  const image = new Image();
  const { set } = Object.getOwnPropertyDescriptor(HTMLImageElement.prototype, "src") ?? {};
  Object.defineProperty(image, "src", { set: (path) => set?.call(image, address(path)) });
  return image;
}

/** The family's name stands in the file: the first of its names. */
function loadFont(path: string) {
  const file = contentOf(path);
  if (!file) return null;
  const data = new DataView(file);
  const tag = (at: number) => String.fromCharCode(...new Uint8Array(file, at, 4));
  const table = Array.from({ length: data.getUint16(4) }, (_, i) => 12 + i * 16).find(
    (at) => tag(at) === "name",
  );
  if (table === undefined) return null; // no TrueType font
  const names = data.getUint32(table + 8);
  const start = names + data.getUint16(names + 4) + data.getUint16(names + 6 + 10);
  const family = new TextDecoder("utf-16be").decode(
    new Uint8Array(file, start, data.getUint16(names + 6 + 8)),
  );
  document.fonts.add(new FontFace(family, file));
  return family;
}

function createInnerAudioContext(): InnerAudio {
  const audio = new Audio();
  return {
    autoplay: false,
    set src(path: string) {
      audio.src = address(path);
    },
    set loop(loop: boolean) {
      audio.loop = loop;
    },
    set volume(volume: number) {
      audio.volume = volume;
    },
    play: () => void audio.play().catch(() => {}), // browsers wait for a touch, such hosts don't
    pause: () => audio.pause(),
    stop: () => audio.pause(),
    destroy: () => audio.pause(),
    onEnded: (listen) => audio.addEventListener("ended", listen),
    onError: (listen) => audio.addEventListener("error", () => listen({ errMsg: audio.error?.message })),
  };
}

const touches =
  (type: "pointerdown" | "pointermove" | "pointerup" | "pointercancel"): MiniGameHost["onTouchStart"] =>
  (listen) =>
    window.addEventListener(type, ({ pointerId, clientX, clientY, buttons }) => {
      if (type !== "pointermove" || buttons)
        listen({ changedTouches: [{ identifier: pointerId, clientX, clientY }] });
    });

export function hostObject(runPart: (folder: string) => Promise<void>) {
  const device: Omit<MiniGameHost, `${string}Keyboard${string}`> = {
    createCanvas,
    createImage,
    loadFont,
    getSystemInfoSync: () => ({
      windowWidth: innerWidth,
      windowHeight: innerHeight,
      pixelRatio: devicePixelRatio,
    }),
    onWindowResize: (listen) => window.addEventListener("resize", listen),
    onShow,
    onHide,
    onTouchStart: touches("pointerdown"),
    onTouchMove: touches("pointermove"),
    onTouchEnd: touches("pointerup"),
    onTouchCancel: touches("pointercancel"),
    createInnerAudioContext,
    getFileSystemManager: () => manager,
    env: { USER_DATA_PATH },
    request({ url, method, data, header, success, fail }) {
      const reply = fetch(url, { method, body: data, headers: header });
      reply
        .then(async (reply) => success({ statusCode: reply.status, data: await reply.text() }))
        .catch(fail);
    },
    downloadFile({ url, success, fail }) {
      const keepReply = async (reply: Response) =>
        success({ statusCode: reply.status, tempFilePath: keep(await reply.arrayBuffer()) });
      fetch(url).then(keepReply).catch(fail);
    },
    getStorageSync: (key) => localStorage.getItem(key) ?? "",
    setStorageSync: (key, value) => localStorage.setItem(key, value),
    clearStorageSync: () => localStorage.clear(),
  };
  const loadSubpackage: Offered["loadSubpackage"] = ({ name, success, fail }) =>
    download({
      name,
      fail,
      success() {
        const folder = pack.missing.find((part) => part === `${name}/`);
        if (!folder) return success(); // it is there
        pack.missing = pack.missing.filter((part) => part !== folder);
        runPart(folder).then(success, fail);
      },
    });
  return { ...services, ...device, loadSubpackage };
}
