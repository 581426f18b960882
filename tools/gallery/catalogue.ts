/** Lists everything that the content build has made, by looking at its files. */
import { random } from "../../content/art/shapes";
import { SkinData } from "../../content/tables/SkinData";
import { unzip } from "../../src/engine/load/unzip";
import type { ClipFile, SkeletonFile } from "../../src/engine/skeleton/format";
import type { PackageFile } from "../../src/toolkit/format";

const CONTENT = "/build/content/";
/** Paths by which the game loads the files. */
const paths = Object.keys(import.meta.glob("/build/content/**/*")).map((path) => path.slice(CONTENT.length));

export const folderOf = (path: string) => path.slice(0, path.lastIndexOf("/") + 1);
const nameOf = (path: string) => path.slice(folderOf(path).length, path.lastIndexOf("."));
const filesWithExtension = (...extensions: string[]) =>
  paths.filter((path) => extensions.includes(path.slice(path.lastIndexOf(".") + 1)));

const readFile = async (path: string) => new Uint8Array(await (await fetch(path)).arrayBuffer());
const parse = (bytes: Uint8Array) => JSON.parse(new TextDecoder().decode(bytes));

export const sounds = filesWithExtension("mp3");
export const fonts = filesWithExtension("woff2");

// ---------- packages ----------

interface Package {
  path: string;
  file: PackageFile;
}
async function readPackage(path: string): Promise<Package | []> {
  const { "package.json": file } = unzip(await readFile(path));
  return file ? { path, file: parse(file) } : []; // other files may be zipped too
}
export const packages = (await Promise.all(filesWithExtension("zip").map(readPackage))).flat();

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
/** Paths of skeletons, by name: the JSON files that have a picture of the same name beside them. */
export const skeletons = new Map(
  filesWithExtension("json")
    .filter((path) => paths.includes(pictureOf(path)))
    .map((path) => [nameOf(path), path]),
);
/** First part of the names of people's skeletons. */
const PERSON_PREFIX = "Role1_";
export const people = [...skeletons.keys()].filter((name) => name.startsWith(PERSON_PREFIX));
/** `names`: "all", or ids such as "Alex,Wang,Chuck,Linke", from right to left. */
export const peopleNamed = (names: string) =>
  names === "all" ? people : names.split(",").map((id) => PERSON_PREFIX + id);
/** Hats of a person, given by the name of the skeleton. */
export const hatsOf = (person: string) => SkinData.filter(({ Hero }) => person === PERSON_PREFIX + Hero);
const nextRandom = random(20_261_230);
/** Random teams of four, always the same ones: they show whether all people have room beside each other. */
export const teams = Array.from({ length: 10 }, () => {
  const shuffled = people.map((name) => ({ id: name.slice(PERSON_PREFIX.length), order: nextRandom() }));
  return shuffled
    .sort((a, b) => a.order - b.order)
    .slice(0, 4)
    .map(({ id }) => id)
    .join();
});

const skeletonFiles = new Map<string, Promise<SkeletonFile>>();
export function skeletonFile(name: string) {
  const file = skeletonFiles.get(name) ?? readFile(skeletons.get(name) ?? name).then(parse);
  skeletonFiles.set(name, file);
  return file;
}
/** Clips that can be played by name; the others only run together with these. */
export function clipsOf({ clips }: SkeletonFile) {
  const accompanying = new Set(Object.values(clips).flatMap((clip: ClipFile) => clip.with ?? []));
  return Object.keys(clips).filter((name) => !accompanying.has(name));
}

// ---------- pictures ----------

/** Atlas pages, which aren't listed as pictures. */
const atlasPages = new Set([
  ...packages.flatMap(({ path, file }) => file.pages.map((page) => folderOf(path) + page)),
  ...[...skeletons.values()].map(pictureOf),
]);
export const pictures = filesWithExtension("png", "jpg", "webp").filter((path) => !atlasPages.has(path));

// ---------- backgrounds ----------

/** Colours of flat backgrounds; "checked" has squares that show transparency. */
export const flatGrounds: Record<string, string> = { paper: "#fff0cd", dark: "#43302a", checked: "#ffffff" };
/** Paths of the places' pictures, by names such as "Beach_Dusk". */
export const places = new Map(
  pictures.filter((path) => path.startsWith("CDN/Map/")).map((path) => [nameOf(path), path]),
);
export const grounds = [...places.keys(), ...Object.keys(flatGrounds)];
