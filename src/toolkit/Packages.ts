/** Loads UI packages and their atlas pages, and creates the components in them. */
import type { Texture } from "pixi.js";
import { RETRY_DELAY_MS } from "../engine/device/download";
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
import { addPackage, addPage, findBlankPictures, findComponent, findPicturePage, setBranch } from "./library";
import { Picture } from "./Picture";
import { PictureLoader } from "./PictureLoader";
import { ProgressBar } from "./ProgressBar";
import { RichText } from "./RichText";
import { Slider } from "./Slider";
import { TextField } from "./TextField";
import { TextInput } from "./TextInput";
import type { Widget } from "./Widget";

type ComponentClass = new () => Component;
/** Classes of components, by `ComponentFile.kind`. */
const componentClasses: Record<string, ComponentClass> = {
  button: Button,
  label: Label,
  progress: ProgressBar,
  slider: Slider,
  combo: ComboBox,
};
/** Classes of simple children, by `ChildFile.kind`. */
const widgetClasses = {
  picture: Picture,
  loader: PictureLoader,
  text: TextField,
  rich: RichText,
  input: TextInput,
  box: Box,
};

/** Classes that were registered for single components, by the component's address. */
const registeredClasses = new Map<string, ComponentClass>();

/** Parsed packages by their zips, since each package is read twice: for the names of its pages, and when these are loaded. */
const parsedPackages = new WeakMap<Uint8Array, PackageFile>();

function readPackage(zip: Uint8Array, url: string): PackageFile {
  const known = parsedPackages.get(zip);
  if (known) return known;
  try {
    const file: PackageFile = JSON.parse(new TextDecoder().decode(unzip(zip)["package.json"]));
    const { version = PACKAGE_VERSION } = file;
    if (version !== PACKAGE_VERSION)
      throw new Error(`it has version ${version}, this game reads ${PACKAGE_VERSION}`);
    parsedPackages.set(zip, file);
    return file;
  } catch (error) {
    throw new Error(`${url} is no UI package that can be read: ${(error as Error).message}`);
  }
}

/** Loads files; rejects with the first error. */
const loadFiles = (urls: string[], kind: "bytes" | "picture") =>
  new Promise<void>((resolve, reject) => {
    engine.loader.load(
      urls.map((url) => ({ url, kind })),
      { onError: reject, onDone: () => resolve() },
    );
  });

function createByUrl(url: string): Component {
  const found = findComponent(url);
  if (!found) throw new Error(`There is no component ${url}`);
  const { address, file } = found;
  const component = new (registeredClasses.get(address) ?? componentClasses[file.kind] ?? Component)();
  component.name = file.name;
  component.build(file, makeChild);
  return component;
}

function makeChild({ name, kind, look, list }: ChildFile): Widget {
  if (kind === "component") return createByUrl(look.url ?? "");
  if (kind === "list" && list) return new List(list, createByUrl);
  if (kind in widgetClasses) return new widgetClasses[kind as keyof typeof widgetClasses]();
  throw new Error(`${name}: nothing here makes a child of the kind "${kind}"`);
}

function addPackageFile(file: PackageFile, pageOf: (name: string) => Texture | null, url: string) {
  const pages = file.pages.map((name, i) => {
    const page = pageOf(name);
    if (page || i >= requiredPageCount(file)) return page;
    throw new Error(`${url}: its atlas page ${name} is missing`);
  });
  addPackage(file, pages);
}

/** Number of atlas pages that must be loaded before the package can be used. */
const requiredPageCount = ({ pages, first = pages.length }: PackageFile) => first;
const readLoaded = (url: string) => readPackage(engine.loader.bytes(url) ?? new Uint8Array(), url);

/** Addresses of all pictures that a component and its children show at first or on a page of their controllers. */
function picturesOf(url: string): string[] {
  return (findComponent(url)?.file.children ?? []).flatMap(({ kind, look, on = {}, list }) => {
    if (kind === "component") return picturesOf(look.url ?? "");
    if (list?.item) return picturesOf(list.item);
    const looks = [look, ...Object.values(on).flatMap((pages) => Object.values(pages))];
    return looks.flatMap(({ url }) => url ?? []);
  });
}

/** An atlas page that isn't loaded yet. */
interface MissingPage {
  /** Id of the package. */
  id: string;
  page: number;
  url: string;
  isLowPriority: boolean;
  /** One of its pictures is on the stage, and blank. */
  isUrgent?: boolean;
}
let missingPages: MissingPage[] = [];

function loadPage(missing: MissingPage) {
  const { loader, clock } = engine;
  const { id, page, url, isLowPriority } = missing;
  const onDone = () => {
    const texture = loader.texture(url);
    if (!texture) return clock.once(RETRY_DELAY_MS, missing, () => loadPage(missing));
    missingPages = missingPages.filter((one) => one !== missing);
    addPage(id, page, texture);
  };
  loader.load([{ url, kind: "page" }], { group: id, isLowPriority, onDone });
}

export const Packages = {
  /** Adds a package from its zip. `pages` are its atlas pages by file name; `url` names the package in errors. */
  add(zip: Uint8Array, pages: Record<string, Texture>, url = "This file") {
    addPackageFile(readPackage(zip, url), (name) => pages[name] ?? null, url);
  },

  /** Loads and adds a package with all its atlas pages, which lie beside its file. */
  async load(url: string) {
    await loadFiles([url], "bytes");
    await loadFiles(
      readLoaded(url).pages.map((page) => siblingUrl(url, page)),
      "picture",
    );
    Packages.addLoaded(url);
  },
  /** Urls of the atlas pages that must be loaded before `addLoaded`. The package's file must be loaded already. */
  requiredPages(url: string) {
    const file = readLoaded(url);
    return file.pages.slice(0, requiredPageCount(file)).map((page) => siblingUrl(url, page));
  },
  /** Adds a package whose file and required pages are loaded. Pictures on its other pages are blank until these are loaded. */
  addLoaded(url: string) {
    const file = readLoaded(url);
    addPackageFile(file, (page) => engine.loader.texture(siblingUrl(url, page)), url);
    const { id, pages } = file;
    const missing = pages.map((name, page) => ({
      id,
      page,
      url: siblingUrl(url, name),
      isLowPriority: true,
    }));
    missingPages = missingPages.filter((one) => one.id !== id);
    missingPages.push(...missing.filter((one) => !engine.loader.texture(one.url)));
  },
  /** Starts to load all missing atlas pages, with low priority. */
  loadMissingPages() {
    for (const page of missingPages) loadPage(page);
  },
  /** Whether all atlas pages are loaded. */
  get isComplete() {
    return missingPages.length === 0;
  },
  /** Name of a picture on the stage that is blank, since its atlas page is missing, or null. Loads such pages at once. */
  findBlankPicture() {
    const blanks = findBlankPictures();
    for (const one of missingPages) {
      if (one.isUrgent || !blanks.some(({ id, page }) => id === one.id && page === one.page)) continue;
      Object.assign(one, { isLowPriority: false, isUrgent: true });
      loadPage(one);
    }
    return blanks.length ? blanks[0].name : null;
  },

  /**
   * Loads the pictures that a component needs, and `others`, before it is shown. `onDone` is called at once if all are loaded,
   * and also if some of them can't be loaded.
   */
  preloadFor(url: string, others: readonly string[], onDone: () => void) {
    const pictures = [...new Set([...picturesOf(url), ...others])];
    const pages = missingPages.filter(({ id, page }) =>
      pictures.some((one) => {
        const place = findPicturePage(one);
        return place?.id === id && place.page === page;
      }),
    );
    for (const page of pages) loadPage(Object.assign(page, { isLowPriority: false }));
    const files = pictures.filter((one) => !one.startsWith("ui://") && !engine.loader.texture(one));
    engine.loader.load(
      [...files.map((url) => ({ url })), ...pages.map(({ url }) => ({ url, kind: "page" as const }))],
      { onDone },
    );
  },

  /** Creates a component by the names of its package and of itself. */
  create(name: string, component: string) {
    return createByUrl(`ui://${name}/${component}`);
  },
  createByUrl,

  /** Sets the class that is created for a component. */
  register(url: string, kind: ComponentClass) {
    registeredClasses.set(url, kind);
  },

  /** Selects the variant of pictures and components that have several: "EN", "TT" or "". */
  setBranch,
};
