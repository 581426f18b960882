/** Turns a component as it was authored into the one of the package file: names without "m_", addresses for pictures. */
import type { Moves, Pages, Source } from "../../../content/ui/author";
import type { ChildFile, ComponentFile, Look, TrackFile } from "../../../src/toolkit/format";
import { childrenOf, type Packages } from "./packages";

/** Names in the package file; code puts "m_" before them. */
const plain = (name: string) => name.replace(/^m_/, "");

export function componentFile(source: Source, { addressOf }: Packages): ComponentFile {
  const { name, kind, size, options } = source;
  const members = Object.entries(source.members);
  const controllers = members.filter((entry): entry is [string, Pages<string>] => "pages" in entry[1]);
  const transitions = members.filter((entry): entry is [string, Moves] => "tracks" in entry[1]);
  /** What isn't one of our pictures is a path or an address already. */
  const address = (url: string) => addressOf(url) ?? url;

  const look = ({ ...from }: Look): Look => {
    if (from.url) from.url = address(from.url);
    if (from.icon) from.icon = address(from.icon);
    if (from.pages) from.pages = plainKeys(from.pages);
    return from;
  };
  const value = { url: address, play: plain } as Partial<Record<TrackFile["what"], (name: string) => string>>;
  const track = ({ of, what, keys }: TrackFile): TrackFile => ({
    of: plain(of),
    what,
    keys: keys.map((key) => ({ ...key, value: value[what]?.(String(key.value)) ?? key.value })),
  });

  return {
    name,
    kind,
    size,
    controllers: controllers.map(([name, { pages, start }]) => ({
      name: plain(name),
      pages,
      ...(start !== pages[0] && { start }),
    })),
    children: childrenOf(source).map(([name, { file, source: part }]): ChildFile => {
      const child: ChildFile = { name: plain(name), ...file, look: look(file.look) };
      if (file.on)
        child.on = plainKeys(file.on, (pages) =>
          Object.fromEntries(Object.entries(pages).map(([page, one]) => [page, look(one)])),
        );
      if (file.only) child.only = plainKeys(file.only);
      if (file.with) child.with = plain(file.with);
      if (part && file.list) child.list = { ...file.list, item: addressOf(part) };
      else if (part) child.look.url = addressOf(part);
      return child;
    }),
    transitions: transitions.map(([name, { tracks, auto }]) => ({
      name: plain(name),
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

const plainKeys = <T>(from: Record<string, T>, change = (value: T) => value) =>
  Object.fromEntries(Object.entries(from).map(([name, value]) => [plain(name), change(value)]));
