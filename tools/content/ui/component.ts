/** Turns an authored component into that of the package file: names lose their "m_", and pictures become addresses. */
import type { Pages, Source, Transition } from "../../../content/ui/author";
import type { ChildFile, ComponentFile, Look, TrackFile } from "../../../src/toolkit/format";
import { childrenOf, type Packages } from "./packages";

/** The package file has names without "m_"; the toolkit adds it. */
const withoutPrefix = (name: string) => name.replace(/^m_/, "");

export function componentFile(source: Source, { addressOf }: Packages): ComponentFile {
  const { name, kind, size, options } = source;
  const members = Object.entries(source.members);
  const controllers = members.filter((entry): entry is [string, Pages<string>] => "pages" in entry[1]);
  const transitions = members.filter((entry): entry is [string, Transition] => "tracks" in entry[1]);
  /** Anything that isn't one of our pictures is already a path or an address. */
  const address = (url: string) => addressOf(url) ?? url;

  const look = ({ ...from }: Look): Look => {
    if (from.url) from.url = address(from.url);
    if (from.icon) from.icon = address(from.icon);
    if (from.pages) from.pages = keysWithoutPrefix(from.pages);
    return from;
  };
  const value = { url: address, play: withoutPrefix } as Partial<
    Record<TrackFile["what"], (name: string) => string>
  >;
  const track = ({ of, what, keys }: TrackFile): TrackFile => ({
    of: withoutPrefix(of),
    what,
    keys: keys.map((key) => ({ ...key, value: value[what]?.(String(key.value)) ?? key.value })),
  });

  return {
    name,
    kind,
    size,
    controllers: controllers.map(([name, { pages, start }]) => ({
      name: withoutPrefix(name),
      pages,
      ...(start !== pages[0] && { start }),
    })),
    children: childrenOf(source).map(([name, { file, source: part }]): ChildFile => {
      const child: ChildFile = { name: withoutPrefix(name), ...file, look: look(file.look) };
      if (file.on)
        child.on = keysWithoutPrefix(file.on, (pages) =>
          Object.fromEntries(Object.entries(pages).map(([page, one]) => [page, look(one)])),
        );
      if (file.only) child.only = keysWithoutPrefix(file.only);
      if (file.with) child.with = withoutPrefix(file.with);
      if (part && file.list) child.list = { ...file.list, item: addressOf(part) };
      else if (part) child.look.url = addressOf(part);
      return child;
    }),
    transitions: transitions.map(([name, { tracks, auto }]) => ({
      name: withoutPrefix(name),
      ...(auto !== undefined && { auto }),
      tracks: tracks.map(track),
    })),
    ...(options.solid && { solid: true }),
    ...(options.clip && { clip: true }),
    ...(options.quick && { quick: true }),
    ...(options.branches && {
      branches: Object.fromEntries(
        Object.entries(options.branches).map(([branch, other]) => [branch, addressOf(other) ?? ""]),
      ),
    }),
  };
}

const keysWithoutPrefix = <T>(from: Record<string, T>, change = (value: T) => value) =>
  Object.fromEntries(Object.entries(from).map(([name, value]) => [withoutPrefix(name), change(value)]));
