/** The game's way to its UI packages: takes them in, and builds what is in them. */
import type { Texture } from "pixi.js";
import { engine } from "../engine/Engine";
import { unzip } from "../engine/load/unzip";
import { Box } from "./Box";
import { Button } from "./Button";
import { Component } from "./Component";
import { type ChildFile, PACKAGE_VERSION, type PackageFile } from "./format";
import { Label } from "./Label";
import { List } from "./List";
import { addPackage, componentAt, setBranch } from "./library";
import { Picture } from "./Picture";
import { PictureLoader } from "./PictureLoader";
import { ProgressBar } from "./ProgressBar";
import { RichText } from "./RichText";
import { Slider } from "./Slider";
import { TextField } from "./TextField";
import { TextInput } from "./TextInput";
import type { Widget } from "./Widget";

type Kind = new () => Component;
const kinds: Record<string, Kind> = { button: Button, label: Label, progress: ProgressBar, slider: Slider };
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

function readPackage(zip: Uint8Array, url: string): PackageFile {
  try {
    const file: PackageFile = JSON.parse(new TextDecoder().decode(unzip(zip)["package.json"]));
    const { version = PACKAGE_VERSION } = file;
    if (version === PACKAGE_VERSION) return file;
    throw new Error(`it has version ${version}, this game reads ${PACKAGE_VERSION}`);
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
  const pages = file.pages.map((name) => {
    const page = pageOf(name);
    if (page) return page;
    throw new Error(`${url}: its atlas page ${name} is missing`);
  });
  addPackage(file, pages);
}

const loaded = (url: string) => readPackage(engine.loader.bytes(url) ?? new Uint8Array(), url);
const beside = (url: string, page: string) => url.slice(0, url.lastIndexOf("/") + 1) + page;

export const Packages = {
  /** `pages` are its atlas pages by file name; `url` names the package in errors. */
  add(zip: Uint8Array, pages: Record<string, Texture>, url = "This file") {
    takeIn(readPackage(zip, url), (name) => pages[name] ?? null, url);
  },

  /** From a file, with its atlas pages, which lie beside it. */
  async load(url: string) {
    await fetched([url], "bytes");
    await fetched(Packages.pagesOf(url), "picture");
    Packages.addLoaded(url);
  },
  /** The pages that a package needs, once the loader has its file. */
  pagesOf(url: string) {
    return loaded(url).pages.map((page) => beside(url, page));
  },
  /** Once the loader has its file and its pages. */
  addLoaded(url: string) {
    takeIn(loaded(url), (page) => engine.loader.texture(beside(url, page)), url);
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
