/** The packages that are there, and what lies in them by address. */
import { Rectangle, Texture } from "pixi.js";
import type { ComponentFile, PackageFile, PictureFile } from "./format";

/** A picture ready to be drawn. */
export interface Art {
  texture: Texture;
  nine?: PictureFile["nine"];
}
interface Package {
  id: string;
  name: string;
  pages: Texture[];
  components: Map<string, ComponentFile>;
  pictures: Map<string, PictureFile>;
  arts: Map<string, Art>;
}

const packages = new Map<string, Package>();
let branch = "";

/** Takes the place of one with the same id. */
export function addPackage({ id, name, components, pictures }: PackageFile, pages: Texture[]) {
  const [byId, drawn] = [new Map(Object.entries(components)), new Map(Object.entries(pictures))];
  packages.set(id, { id, name, pages, components: byId, pictures: drawn, arts: new Map() });
}

/** Pictures and components that have another form for this branch ("EN", "TT") have it from now on. */
export function setBranch(name: string) {
  branch = name;
}

/** "ui://" + package id + item id, or "ui://" + package name + "/" + item name. */
const address = /^ui:\/\/(?:([^/]+)\/(.+)|(.{8})(.+))$/;

function find<T extends ComponentFile | PictureFile>(
  url: string,
  itemsOf: (pack: Package) => Map<string, T>,
) {
  const [, packName, name, packId, itemId] = address.exec(url) ?? [];
  const pack = packName
    ? [...packages.values()].find((one) => one.name === packName)
    : packages.get(packId ?? "");
  if (!pack) return null;
  const items = itemsOf(pack);
  const id = name ? [...items].find(([, item]) => item.name === name)?.[0] : itemId;
  const shown = (id && items.get(id)?.branches?.[branch]) || id;
  const item = shown ? items.get(shown) : null;
  return id && shown && item ? { pack, id, shown, item } : null;
}

/** What is built for a component's address, and the address that classes are registered for. */
export function componentAt(url: string) {
  const found = find(url, (pack) => pack.components);
  return found && { address: `ui://${found.pack.id}${found.id}`, file: found.item };
}

export function artAt(url: string): Art | null {
  const found = find(url, (pack) => pack.pictures);
  if (!found) return null;
  const { pack, shown, item } = found;
  const art = pack.arts.get(shown) ?? cut(pack, item);
  pack.arts.set(shown, art);
  return art;
}

/** As large as its drawing, whatever empty border was cut off on the page. */
function cut({ pages }: Package, { page, frame, size, scale, at = [0, 0], nine }: PictureFile): Art {
  const texture = new Texture({
    source: pages[page].source,
    frame: new Rectangle(...frame),
    orig: new Rectangle(0, 0, ...size),
    trim: nine ? undefined : new Rectangle(...at, frame[2] / scale, frame[3] / scale),
  });
  return { texture, nine };
}
