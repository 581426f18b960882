/** The game's way to its UI packages: takes them in, and builds what is in them. */
import type { Texture } from "pixi.js";
import { engine } from "../engine/Engine";
import { siblingUrl } from "../engine/load/Loader";
import { unzip } from "../engine/load/unzip";
import { Box } from "./Box";
import { Button } from "./Button";
import { ComboBox } from "./ComboBox";
import { Component } from "./Component";
import { type ChildFile, PACKAGE_VERSION, type PackageFile } from "./format";
import { Label } from "./Label";
import { List } from "./List";
import { addPackage, addPage, componentAt, findBlanks, pageOf, setBranch } from "./library";
import { Picture } from "./Picture";
import { PictureLoader } from "./PictureLoader";
import { ProgressBar } from "./ProgressBar";
import { RichText } from "./RichText";
import { Slider } from "./Slider";
import { TextField } from "./TextField";
import { TextInput } from "./TextInput";
import type { Widget } from "./Widget";

type Kind = new () => Component;
const kinds: Record<string, Kind> = {
  button: Button,
  label: Label,
  progress: ProgressBar,
  slider: Slider,
  combo: ComboBox,
};
const simple = {
  picture: Picture,
  loader: PictureLoader,
  text: TextField,
  rich: RichText,
  input: TextInput,
  box: Box,
};

/** By address. */
const classes = new Map<string, Kind>();

/** By their zips: each is wanted twice, for the names of its pages and when they have come. */
const read = new WeakMap<Uint8Array, PackageFile>();

function readPackage(zip: Uint8Array, url: string): PackageFile {
  const known = read.get(zip);
  if (known) return known;
  try {
    const file: PackageFile = JSON.parse(new TextDecoder().decode(unzip(zip)["package.json"]));
    const { version = PACKAGE_VERSION } = file;
    if (version !== PACKAGE_VERSION)
      throw new Error(`it has version ${version}, this game reads ${PACKAGE_VERSION}`);
    read.set(zip, file);
    return file;
  } catch (error) {
    throw new Error(`${url} is no UI package that can be read: ${(error as Error).message}`);
  }
}

/** Files from the loader, which had them already or gets them now. */
const fetched = (urls: string[], kind: "bytes" | "picture") =>
  new Promise<void>((resolve, reject) => {
    engine.loader.load(
      urls.map((url) => ({ url, kind })),
      { onError: reject, onDone: () => resolve() },
    );
  });

function createByUrl(url: string): Component {
  const found = componentAt(url);
  if (!found) throw new Error(`There is no component ${url}`);
  const { address, file } = found;
  const component = new (classes.get(address) ?? kinds[file.kind] ?? Component)();
  component.name = file.name;
  component.build(file, makeChild);
  return component;
}

function makeChild({ name, kind, look, list }: ChildFile): Widget {
  if (kind === "component") return createByUrl(look.url ?? "");
  if (kind === "list" && list) return new List(list, createByUrl);
  if (kind in simple) return new simple[kind as keyof typeof simple]();
  throw new Error(`${name}: nothing here makes a child of the kind "${kind}"`);
}

function takeIn(file: PackageFile, pageOf: (name: string) => Texture | null, url: string) {
  const pages = file.pages.map((name, i) => {
    const page = pageOf(name);
    if (page || i >= firstOf(file)) return page;
    throw new Error(`${url}: its atlas page ${name} is missing`);
  });
  addPackage(file, pages);
}

/** How many pages it can't do without. */
const firstOf = ({ pages, first = pages.length }: PackageFile) => first;
const loaded = (url: string) => readPackage(engine.loader.bytes(url) ?? new Uint8Array(), url);

/** The addresses of all pictures that a component and those in it begin with, or show on one of their pages. */
function picturesIn(url: string): string[] {
  return (componentAt(url)?.file.children ?? []).flatMap(({ kind, look, on = {}, list }) => {
    if (kind === "component") return picturesIn(look.url ?? "");
    if (list?.item) return picturesIn(list.item);
    const looks = [look, ...Object.values(on).flatMap((pages) => Object.values(pages))];
    return looks.flatMap(({ url }) => url ?? []);
  });
}

/** ms before a page that didn't come is asked for again. */
const RETRY_DELAY_MS = 3000;

interface LaterPage {
  /** Of the package. */
  id: string;
  page: number;
  url: string;
  isLowPriority: boolean;
  /** Somebody looks at where its pictures are missing. */
  isUrgent?: boolean;
}
/** Pages that haven't come. */
let later: LaterPage[] = [];

function fetchPage(wanted: LaterPage) {
  const { loader, clock } = engine;
  const { id, page, url, isLowPriority } = wanted;
  const onDone = () => {
    const texture = loader.texture(url);
    if (!texture) return clock.once(RETRY_DELAY_MS, wanted, () => fetchPage(wanted));
    later = later.filter((one) => one !== wanted);
    addPage(id, page, texture);
  };
  loader.load([{ url, kind: "page" }], { group: id, isLowPriority, onDone });
}

export const Packages = {
  /** `pages` are its atlas pages by file name; `url` names the package in errors. */
  add(zip: Uint8Array, pages: Record<string, Texture>, url = "This file") {
    takeIn(readPackage(zip, url), (name) => pages[name] ?? null, url);
  },

  /** From a file, with all its atlas pages, which lie beside it. */
  async load(url: string) {
    await fetched([url], "bytes");
    await fetched(
      loaded(url).pages.map((page) => siblingUrl(url, page)),
      "picture",
    );
    Packages.addLoaded(url);
  },
  /** The pages that a package needs before it can be used, once the loader has its file. */
  pagesOf(url: string) {
    const file = loaded(url);
    return file.pages.slice(0, firstOf(file)).map((page) => siblingUrl(url, page));
  },
  /** Once the loader has its file and those pages. What is on the others can be used, too, and is blank until they come. */
  addLoaded(url: string) {
    const file = loaded(url);
    takeIn(file, (page) => engine.loader.texture(siblingUrl(url, page)), url);
    const { id, pages } = file;
    const missing = pages.map((name, page) => ({
      id,
      page,
      url: siblingUrl(url, name),
      isLowPriority: true,
    }));
    later = later.filter((one) => one.id !== id);
    later.push(...missing.filter((one) => !engine.loader.texture(one.url)));
  },
  fetchLater() {
    for (const page of later) fetchPage(page);
  },
  /** All pages have come. */
  get isWhole() {
    return later.length === 0;
  },
  /** The name of a picture that would be seen if its page had come, or null. Nothing is more urgent than such pages. */
  findBlank() {
    const blanks = findBlanks();
    for (const one of later) {
      if (one.isUrgent || !blanks.some(({ id, page }) => id === one.id && page === one.page)) continue;
      Object.assign(one, { isLowPriority: false, isUrgent: true });
      fetchPage(one);
    }
    return blanks.length ? blanks[0].name : null;
  },

  /**
   * Brings the pictures that a component begins with, and `others`, before it is shown. `onDone` also comes when some of
   * them can't be had; at once when all are there.
   */
  fetchFor(url: string, others: readonly string[], onDone: () => void) {
    const pictures = [...new Set([...picturesIn(url), ...others])];
    const pages = later.filter(({ id, page }) =>
      pictures.some((one) => {
        const place = pageOf(one);
        return place?.id === id && place.page === page;
      }),
    );
    for (const page of pages) fetchPage(Object.assign(page, { isLowPriority: false }));
    const files = pictures.filter((one) => !one.startsWith("ui://") && !engine.loader.texture(one));
    engine.loader.load(
      [...files.map((url) => ({ url })), ...pages.map(({ url }) => ({ url, kind: "page" as const }))],
      { onDone },
    );
  },

  /** Whole, with everything in it. */
  create(name: string, component: string) {
    return createByUrl(`ui://${name}/${component}`);
  },
  createByUrl,

  /** From now on this component is built as that class. */
  register(url: string, kind: Kind) {
    classes.set(url, kind);
  },

  /** Chooses the form of pictures and components that have several: "EN", "TT" or "". */
  setBranch,
};
