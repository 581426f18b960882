/** All that the content build made: found among its files, never listed by hand. */
import { random } from "../../content/art/shapes";
import { SkinData } from "../../content/tables/SkinData";
import { unzip } from "../../src/engine/load/unzip";
import type { ClipFile, SkeletonFile } from "../../src/engine/skeleton/format";
import type { PackageFile } from "../../src/toolkit/format";

const CONTENT = "/build/content/";
/** As the game loads them. */
const paths = Object.keys(import.meta.glob("/build/content/**/*")).map((path) => path.slice(CONTENT.length));

export const folderOf = (path: string) => path.slice(0, path.lastIndexOf("/") + 1);
const nameOf = (path: string) => path.slice(folderOf(path).length, path.lastIndexOf("."));
const ending = (...kinds: string[]) =>
  paths.filter((path) => kinds.includes(path.slice(path.lastIndexOf(".") + 1)));

const readFile = async (path: string) => new Uint8Array(await (await fetch(path)).arrayBuffer());
const parse = (bytes: Uint8Array) => JSON.parse(new TextDecoder().decode(bytes));

export const sounds = ending("mp3");
export const fonts = ending("woff2");

// ---------- packages ----------

interface Package {
  path: string;
  file: PackageFile;
}
async function readPackage(path: string): Promise<Package | []> {
  const { "package.json": file } = unzip(await readFile(path));
  return file ? { path, file: parse(file) } : []; // other files may be zipped too
}
export const packages = (await Promise.all(ending("zip").map(readPackage))).flat();

function named<T extends { name: string }>(name: string, itemsOf: (file: PackageFile) => Record<string, T>) {
  const [pack, item] = name.split("/");
  const found = packages.find(({ file }) => file.name === pack);
  return found && Object.values(itemsOf(found.file)).find((one) => one.name === item);
}
/** "BaseUI/DialogUI" */
export const componentNamed = (name: string) => named(name, ({ components }) => components);
export const pictureNamed = (name: string) => named(name, ({ pictures }) => pictures);

/** "ui://" and the ids */
export function componentAt(url: string) {
  const found = packages.find(({ file }) => url.startsWith(`ui://${file.id}`));
  return found?.file.components[url.slice(`ui://${found.file.id}`.length)];
}

// ---------- skeletons ----------

const pictureOf = (skeleton: string) => skeleton.replace(/json$/, "png");
/** By name. A skeleton lies beside its picture. */
export const skeletons = new Map(
  ending("json")
    .filter((path) => paths.includes(pictureOf(path)))
    .map((path) => [nameOf(path), path]),
);
/** People bear this before their names. */
const ROLE = "Role1_";
export const people = [...skeletons.keys()].filter((name) => name.startsWith(ROLE));
/** "all", or "Alex,Wang,Chuck,Linke", from right to left */
export const peopleNamed = (names: string) =>
  names === "all" ? people : names.split(",").map((id) => ROLE + id);
/** Of one of them. */
export const hatsOf = (person: string) => SkinData.filter(({ Hero }) => person === ROLE + Hero);
const draw = random(20_261_230);
/** Four drawn by lot, always the same ones: to see whether everybody has room beside everybody. */
export const teams = Array.from({ length: 10 }, () => {
  const lots = people.map((name) => ({ id: name.slice(ROLE.length), lot: draw() }));
  return lots
    .sort((a, b) => a.lot - b.lot)
    .slice(0, 4)
    .map(({ id }) => id)
    .join();
});

const read = new Map<string, Promise<SkeletonFile>>();
export function skeletonFile(name: string) {
  const file = read.get(name) ?? readFile(skeletons.get(name) ?? name).then(parse);
  read.set(name, file);
  return file;
}
/** The clips that are played; the others run along with them. */
export function clipsOf({ clips }: SkeletonFile) {
  const along = new Set(Object.values(clips).flatMap((clip: ClipFile) => clip.with ?? []));
  return Object.keys(clips).filter((name) => !along.has(name));
}

// ---------- pictures ----------

/** These are only there to be cut. */
const pages = new Set([
  ...packages.flatMap(({ path, file }) => file.pages.map((page) => folderOf(path) + page)),
  ...[...skeletons.values()].map(pictureOf),
]);
export const pictures = ending("png", "jpg", "webp").filter((path) => !pages.has(path));

// ---------- grounds ----------

/** Flat ones by their colour; "checked" shows what is see-through. */
export const flat: Record<string, string> = { paper: "#fff0cd", dark: "#43302a", checked: "#ffffff" };
/** Places of the game, each at its hours: "Beach_Dusk". */
export const places = new Map(
  pictures.filter((path) => path.startsWith("CDN/Map/")).map((path) => [nameOf(path), path]),
);
export const grounds = [...places.keys(), ...Object.keys(flat)];
