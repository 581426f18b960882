/** Finds every reference in the screens that leads nowhere, and every letter that no font has. */
import { type Child, Moves, Pages, type Source } from "../../content/ui/author";
import type { Look, TrackFile } from "../../src/toolkit/format";
import { fontNames, lettersOf, trueType } from "./fonts";
import { ContentError } from "./job";
import { writtenLetters } from "./letters";
import { nearest } from "./nearest";
import { definition } from "./place";
import { childrenOf, type Packages } from "./ui/packages";

/** What is there to refer to. */
interface There {
  packages: Packages;
  /** Names of all drawings. */
  pictures: string[];
  /** Paths of all files that the game can load. */
  files: string[];
}

/** `files` are the paths that the game can load. */
export async function checkReferences(packages: Packages, files: string[]) {
  const { pictures } = await import("../../content/ui/pictures");
  return [
    ...brokenReferences({ packages, files, pictures: Object.keys(pictures) }),
    ...(await missingLetters()),
  ];
}

export function brokenReferences(there: There) {
  return there.packages.all.flatMap(({ name: folder, classes, components }) => {
    const classOf = new Map([...classes].map(([name, source]) => [source, name]));
    return [...components.values()].flatMap((source) => {
      const name = classOf.get(source) ?? source.name;
      return Object.entries(source.members).flatMap(([member, what]) =>
        [...misnamed(member), ...inMember(source, what, there)].map(
          (problem) =>
            new ContentError(definition(`content/ui/${folder}`, name, member), `${name}.${member}`, problem),
        ),
      );
    });
  });
}

async function missingLetters() {
  const fonts = await Promise.all(fontNames.map(trueType));
  const known = new Set(fonts.flatMap((font) => [...lettersOf(font)]));
  return writtenLetters()
    .filter(({ letter }) => !known.has(letter))
    .map(
      ({ letter, file, line }) =>
        new ContentError(`${file}:${line}`, letter, "no font has this letter, write it another way"),
    );
}

// ---------- each gives a sentence for every problem ----------

const misnamed = (member: string) => (/^m_\w/.test(member) ? [] : ['names of members begin with "m_"']);

/** `what` is "there is no child", or "m_c1 has no page". */
const among = (what: string, name: string, names: string[]) =>
  names.includes(name) ? [] : [`${what} "${name}"${nearest(name, names)}`];

function inMember(source: Source, member: Source["members"][string], there: There) {
  if (member instanceof Moves) return member.tracks.flatMap((track) => inTrack(source, track, there));
  return "file" in member ? inChild(source, member, there) : [];
}

function inChild(source: Source, { file, source: part }: Child<unknown>, there: There) {
  const { look, on = {}, only = {}, with: sibling } = file;
  const looks = [look, ...Object.values(on).flatMap((pages) => Object.values(pages))];
  return [
    ...Object.entries(on).flatMap(([controller, pages]) => inPages(source, controller, Object.keys(pages))),
    ...Object.entries(only).flatMap(([controller, pages]) => inPages(source, controller, pages)),
    ...(sibling ? among("there is no child", sibling, childNames(source)) : []),
    ...looks.flatMap((one) => inLook(one, part, there)),
  ];
}

function inLook({ url, icon, text, pages = {} }: Look, part: Source | undefined, there: There) {
  const shown = [...(text ?? "").matchAll(/<img\b[^>]*?\bsrc=(['"])(.*?)\1/g)].map(
    ([, , address]) => address,
  );
  return [
    ...[url, icon, ...shown].flatMap((address) => (address ? inAddress(address, there) : [])),
    ...Object.entries(pages).flatMap(([controller, page]) => (part ? inPages(part, controller, [page]) : [])),
  ];
}

function inPages(source: Source, controller: string, pages: string[]) {
  const member = source.members[controller];
  if (!(member instanceof Pages)) return among("there is no controller", controller, named(source, Pages));
  return pages.flatMap((page) => among(`${controller} has no page`, page, member.pages));
}

function inTrack(source: Source, { of, what, keys }: TrackFile, there: There) {
  const values = keys.map(({ value }) => String(value)).filter(Boolean); // code may fill an empty one
  if (what === "page") return inPages(source, of, values);
  if (of && !childNames(source).includes(of)) return among("there is no child", of, childNames(source));
  if (what === "url") return values.flatMap((address) => inAddress(address, there));
  if (what === "sound") return values.flatMap((sound) => among("there is no sound", sound, there.files));
  if (what !== "play") return [];
  const player = of ? childrenOf(source).find(([name]) => name === of)?.[1].source : source;
  return values.flatMap((name) =>
    among(`${of || source.name} has no transition`, name, player ? named(player, Moves) : []),
  );
}

function inAddress(address: string, { packages, pictures, files }: There) {
  const [, name, item] = /^ui:\/\/(\w+)\/(.+)$/.exec(address) ?? [];
  if (name) return inPackage(name, item, packages, pictures);
  if (/^https?:/.test(address)) return [];
  return /[/.]/.test(address)
    ? among("there is no file", address, files)
    : among("there is no picture", address, pictures);
}

function inPackage(name: string, item: string, { all }: Packages, pictures: string[]) {
  const found = all.find((one) => one.name === name);
  const names = all.map((one) => one.name);
  if (!found) return among("there is no package", name, names);
  const there = [...found.pictures.values()];
  if (pictures.includes(item) && !there.includes(item))
    return [`${name} has no picture "${item}": export forCode("${item}") from its index`];
  return among(`${name} has no picture`, item, there);
}

const named = (source: Source, kind: typeof Pages | typeof Moves) =>
  Object.keys(source.members).filter((name) => source.members[name] instanceof kind);
const childNames = (source: Source) => childrenOf(source).map(([name]) => name);
