/** The packages that are there, and what lies in them by address. */
import { type Container, NineSliceSprite, Rectangle, Sprite, Texture } from "pixi.js";
import { engine } from "../engine/Engine";
import type { ComponentFile, PackageFile, PictureFile } from "./format";

/** A picture ready to be drawn. */
export interface Art {
  texture: Texture;
  nine?: PictureFile["nine"];
}
interface Package {
  id: string;
  name: string;
  /** Null while a page is on its way. */
  pages: (Texture | null)[];
  components: Map<string, ComponentFile>;
  pictures: Map<string, PictureFile>;
  arts: Map<string, Art>;
}

const packages = new Map<string, Package>();
let branch = "";

/** What is shown although its page hasn't come: nothing can be seen there until then. */
const blanks = new Map<Texture, { pack: Package; page: number }>();

/** Takes the place of one with the same id. Pages that are null must be added later. */
export function addPackage({ id, name, components, pictures }: PackageFile, pages: (Texture | null)[]) {
  const [byId, drawn] = [new Map(Object.entries(components)), new Map(Object.entries(pictures))];
  for (const [texture, { pack }] of blanks) if (pack.id === id) blanks.delete(texture); // their pages never come
  packages.set(id, { id, name, pages, components: byId, pictures: drawn, arts: new Map() });
}

/** Whoever shows a picture on it shows it from now on. */
export function addPage(id: string, page: number, { source }: Texture) {
  const pack = packages.get(id);
  if (!pack) return;
  pack.pages[page] = new Texture({ source });
  for (const [texture, blank] of blanks) {
    if (blank.pack !== pack || blank.page !== page) continue;
    blanks.delete(texture);
    texture.source = source;
    texture.update();
    // Nobody has to hear of it again, and PixiJS would keep whoever has listened, even those who are destroyed.
    texture.dynamic = false;
    texture.removeAllListeners("update");
  }
}

/** Pictures that would be seen on the stage if their pages had come. */
export const findBlanks = () =>
  (blanks.size > 0 ? blanksIn(engine.stage) : []).flatMap((texture) => {
    const blank = blanks.get(texture);
    return blank ? { name: texture.label ?? "", id: blank.pack.id, page: blank.page } : [];
  });

function blanksIn(node: Container): Texture[] {
  if (!node.visible || !node.alpha) return [];
  const isPicture = node instanceof Sprite || node instanceof NineSliceSprite;
  if (isPicture && blanks.has(node.texture) && isOnStage(node)) return [node.texture];
  return node.children.flatMap(blanksIn);
}
function isOnStage(node: Container) {
  const { left, top, right, bottom } = node.getBounds();
  const { stageWidth, stageHeight } = engine.stage;
  return right > 0 && bottom > 0 && left < stageWidth && top < stageHeight;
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

/** Where a picture lies. */
export function pageOf(url: string) {
  const found = find(url, (pack) => pack.pictures);
  return found && { id: found.pack.id, page: found.item.page };
}

export function artAt(url: string): Art | null {
  const found = find(url, (pack) => pack.pictures);
  if (!found) return null;
  const { pack, shown, item } = found;
  const known = pack.arts.get(shown);
  if (known) return known;
  const art = cut(pack, item);
  pack.arts.set(shown, art);
  if (!pack.pages[item.page]) blanks.set(art.texture, { pack, page: item.page });
  return art;
}

/** As large as its drawing, whatever empty border was cut off on the page. */
function cut({ pages }: Package, { name, page, frame, size, scale, at = [0, 0], nine }: PictureFile): Art {
  const there = pages[page];
  const texture = new Texture({
    source: (there ?? Texture.EMPTY).source,
    label: name,
    dynamic: !there, // whoever shows it hears when it has come
    frame: new Rectangle(...frame),
    orig: new Rectangle(0, 0, ...size),
    trim: nine ? undefined : new Rectangle(...at, frame[2] / scale, frame[3] / scale),
  });
  return { texture, nine };
}
