/** The UI packages that are loaded, and their components and pictures by address. */
import { type Container, NineSliceSprite, Rectangle, Sprite, Texture } from "pixi.js";
import { engine } from "../engine/Engine";
import type { ComponentFile, PackageFile, PictureFile } from "./format";

/** Texture of a picture, and its nine-slice borders. */
export interface PackagePicture {
  texture: Texture;
  nine?: PictureFile["nine"];
}
interface Package {
  id: string;
  name: string;
  /** Atlas pages; null while a page is being loaded. */
  pages: (Texture | null)[];
  components: Map<string, ComponentFile>;
  pictures: Map<string, PictureFile>;
  textures: Map<string, PackagePicture>;
}

const packages = new Map<string, Package>();
let branch = "";

/** Textures that are in use although their atlas page isn't loaded yet; they are blank until then. */
const blankTextures = new Map<Texture, { pack: Package; page: number }>();

/** Adds a package, or replaces the one with the same id. Atlas pages that are null are to be added later by `addPage`. */
export function addPackage({ id, name, components, pictures }: PackageFile, pages: (Texture | null)[]) {
  const [byId, drawn] = [new Map(Object.entries(components)), new Map(Object.entries(pictures))];
  // Atlas pages of a package that is replaced won't be added any more.
  for (const [texture, { pack }] of blankTextures) if (pack.id === id) blankTextures.delete(texture);
  packages.set(id, { id, name, pages, components: byId, pictures: drawn, textures: new Map() });
}

/** Adds an atlas page. Widgets that use a picture of it show the picture from now on. */
export function addPage(id: string, page: number, { source }: Texture) {
  const pack = packages.get(id);
  if (!pack) return;
  pack.pages[page] = new Texture({ source });
  for (const [texture, blank] of blankTextures) {
    if (blank.pack !== pack || blank.page !== page) continue;
    blankTextures.delete(texture);
    texture.source = source;
    texture.update();
    // The texture never changes again, and its listeners would keep destroyed sprites in memory.
    texture.dynamic = false;
    texture.removeAllListeners("update");
  }
}

/** Pictures that are on the stage but blank, since their atlas page isn't loaded yet. */
export const findBlankPictures = () =>
  (blankTextures.size > 0 ? blankTexturesIn(engine.stage) : []).flatMap((texture) => {
    const blank = blankTextures.get(texture);
    return blank ? { name: texture.label ?? "", id: blank.pack.id, page: blank.page } : [];
  });

function blankTexturesIn(node: Container): Texture[] {
  if (!node.visible || !node.alpha) return [];
  const isPicture = node instanceof Sprite || node instanceof NineSliceSprite;
  if (isPicture && blankTextures.has(node.texture) && isOnStage(node)) return [node.texture];
  return node.children.flatMap(blankTexturesIn);
}
function isOnStage(node: Container) {
  const { left, top, right, bottom } = node.getBounds();
  const { stageWidth, stageHeight } = engine.stage;
  return right > 0 && bottom > 0 && left < stageWidth && top < stageHeight;
}

/** Selects a branch ("EN", "TT"): pictures and components that have a variant for it are replaced by that. */
export function setBranch(name: string) {
  branch = name;
}

/** "ui://" + package id + item id, or "ui://" + package name + "/" + item name. */
const ADDRESS = /^ui:\/\/(?:([^/]+)\/(.+)|(.{8})(.+))$/;

/** Finds an item by its address; `branchId` is the id of its variant for the current branch, or its own id. */
function find<T extends ComponentFile | PictureFile>(
  url: string,
  itemsOf: (pack: Package) => Map<string, T>,
) {
  const [, packName, name, packId, itemId] = ADDRESS.exec(url) ?? [];
  const pack = packName
    ? [...packages.values()].find((one) => one.name === packName)
    : packages.get(packId ?? "");
  if (!pack) return null;
  const items = itemsOf(pack);
  const id = name ? [...items].find(([, item]) => item.name === name)?.[0] : itemId;
  const branchId = (id && items.get(id)?.branches?.[branch]) || id;
  const item = branchId ? items.get(branchId) : null;
  return id && branchId && item ? { pack, id, branchId, item } : null;
}

/** The component at an address, and its address in the form with ids, under which its class is registered. */
export function findComponent(url: string) {
  const found = find(url, (pack) => pack.components);
  return found && { address: `ui://${found.pack.id}${found.id}`, file: found.item };
}

/** The package and the atlas page of a picture. */
export function findPicturePage(url: string) {
  const found = find(url, (pack) => pack.pictures);
  return found && { id: found.pack.id, page: found.item.page };
}

/** The texture of a picture, which is blank if its atlas page isn't loaded yet; null if there is no such picture. */
export function findPicture(url: string): PackagePicture | null {
  const found = find(url, (pack) => pack.pictures);
  if (!found) return null;
  const { pack, branchId, item } = found;
  const known = pack.textures.get(branchId);
  if (known) return known;
  const picture = createPicture(pack, item);
  pack.textures.set(branchId, picture);
  if (!pack.pages[item.page]) blankTextures.set(picture.texture, { pack, page: item.page });
  return picture;
}

/** Creates the texture of a picture, in its full size, though its empty borders were trimmed on the atlas page. */
function createPicture(
  { pages }: Package,
  { name, page, frame, size, scale, at = [0, 0], nine }: PictureFile,
): PackagePicture {
  const atlas = pages[page];
  const texture = new Texture({
    source: (atlas ?? Texture.EMPTY).source,
    label: name,
    dynamic: !atlas, // sprites are notified when the page is loaded
    frame: new Rectangle(...frame),
    orig: new Rectangle(0, 0, ...size),
    trim: nine ? undefined : new Rectangle(...at, frame[2] / scale, frame[3] / scale),
  });
  return { texture, nine };
}
