/** Finds broken references in the screens, and letters that no font has. */
import { type Child, Pages, type Source, Transition } from "../../content/ui/author";
import type { Look, TrackFile } from "../../src/toolkit/format";
import { didYouMean } from "./didYouMean";
import { fontNames, lettersOf, trueType } from "./fonts";
import { ContentError } from "./job";
import { writtenLetters } from "./letters";
import { findDefinition } from "./sourceLocation";
import { childrenOf, type Packages } from "./ui/packages";

/** All that a reference can lead to. */
interface Existing {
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

export function brokenReferences(existing: Existing) {
  return existing.packages.all.flatMap(({ name: folder, classes, components }) => {
    const classOf = new Map([...classes].map(([name, source]) => [source, name]));
    return [...components.values()].flatMap((source) => {
      const name = classOf.get(source) ?? source.name;
      return Object.entries(source.members).flatMap(([member, content]) =>
        [...checkMemberName(member), ...checkMember(source, content, existing)].map(
          (problem) =>
            new ContentError(
              findDefinition(`content/ui/${folder}`, name, member),
              `${name}.${member}`,
              problem,
            ),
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

// ---------- checks: each returns one sentence for every problem ----------

const checkMemberName = (member: string) =>
  /^m_\w/.test(member) ? [] : ['names of members begin with "m_"'];

/** `problem` begins the message, such as "there is no child" or "m_c1 has no page". */
const checkName = (problem: string, name: string, names: string[]) =>
  names.includes(name) ? [] : [`${problem} "${name}"${didYouMean(name, names)}`];

function checkMember(source: Source, member: Source["members"][string], existing: Existing) {
  if (member instanceof Transition)
    return member.tracks.flatMap((track) => checkTrack(source, track, existing));
  return "file" in member ? checkChild(source, member, existing) : [];
}

function checkChild(source: Source, { file, source: part }: Child<unknown>, existing: Existing) {
  const { look, on = {}, only = {}, with: sibling } = file;
  const looks = [look, ...Object.values(on).flatMap((pages) => Object.values(pages))];
  return [
    ...Object.entries(on).flatMap(([controller, pages]) =>
      checkPages(source, controller, Object.keys(pages)),
    ),
    ...Object.entries(only).flatMap(([controller, pages]) => checkPages(source, controller, pages)),
    ...(sibling ? checkName("there is no child", sibling, childNames(source)) : []),
    ...looks.flatMap((one) => checkLook(one, part, existing)),
  ];
}

function checkLook({ url, icon, text, pages = {} }: Look, part: Source | undefined, existing: Existing) {
  const shown = [...(text ?? "").matchAll(/<img\b[^>]*?\bsrc=(['"])(.*?)\1/g)].map(
    ([, , address]) => address,
  );
  return [
    ...[url, icon, ...shown].flatMap((address) => (address ? checkAddress(address, existing) : [])),
    ...Object.entries(pages).flatMap(([controller, page]) =>
      part ? checkPages(part, controller, [page]) : [],
    ),
  ];
}

function checkPages(source: Source, controller: string, pages: string[]) {
  const member = source.members[controller];
  if (!(member instanceof Pages))
    return checkName("there is no controller", controller, membersOfKind(source, Pages));
  return pages.flatMap((page) => checkName(`${controller} has no page`, page, member.pages));
}

function checkTrack(source: Source, { of, what, keys }: TrackFile, existing: Existing) {
  const values = keys.map(({ value }) => String(value)).filter(Boolean); // an empty value may be filled in by code
  if (what === "page") return checkPages(source, of, values);
  if (of && !childNames(source).includes(of)) return checkName("there is no child", of, childNames(source));
  if (what === "url") return values.flatMap((address) => checkAddress(address, existing));
  if (what === "sound")
    return values.flatMap((sound) => checkName("there is no sound", sound, existing.files));
  if (what !== "play") return [];
  const player = of ? childrenOf(source).find(([name]) => name === of)?.[1].source : source;
  return values.flatMap((name) =>
    checkName(
      `${of || source.name} has no transition`,
      name,
      player ? membersOfKind(player, Transition) : [],
    ),
  );
}

function checkAddress(address: string, { packages, pictures, files }: Existing) {
  const [, name, item] = /^ui:\/\/(\w+)\/(.+)$/.exec(address) ?? [];
  if (name) return checkPackagePicture(name, item, packages, pictures);
  if (/^https?:/.test(address)) return [];
  return /[/.]/.test(address)
    ? checkName("there is no file", address, files)
    : checkName("there is no picture", address, pictures);
}

function checkPackagePicture(name: string, item: string, { all }: Packages, pictures: string[]) {
  const found = all.find((one) => one.name === name);
  const names = all.map((one) => one.name);
  if (!found) return checkName("there is no package", name, names);
  const there = [...found.pictures.values()];
  if (pictures.includes(item) && !there.includes(item))
    return [`${name} has no picture "${item}": export forCode("${item}") from its index`];
  return checkName(`${name} has no picture`, item, there);
}

const membersOfKind = (source: Source, kind: typeof Pages | typeof Transition) =>
  Object.keys(source.members).filter((name) => source.members[name] instanceof kind);
const childNames = (source: Source) => childrenOf(source).map(([name]) => name);
