/** What stands in the index, under its titles. */
import type { Kind } from "../address";
import { folderOf, fonts, packages, pictures, skeletons, sounds, teams } from "../catalogue";
import { stories } from "../stories";

interface Things {
  kind: Kind;
  title: string;
  /** As addresses name them, and as they are called under that title. */
  names: [name: string, short: string][];
}

/** Screens first, then the parts that they are made of. */
const rank = ({ size }: { size: number[] }) => (size[1] >= 1280 ? 0 : 1);

const inPackages = (kind: Kind, what: "components" | "pictures", title: string): Things[] =>
  packages.map(({ file }) => ({
    kind,
    title: `${title} · ${file.name}`,
    names: Object.values(file[what])
      .sort((a, b) => rank(a) - rank(b) || a.name.localeCompare(b.name))
      .map(({ name }) => [`${file.name}/${name}`, name]),
  }));

const inFolders = (kind: Kind, paths: string[], title: string): Things[] =>
  [...new Set(paths.map(folderOf))].map((folder) => ({
    kind,
    title: `${title} · ${folder.slice(0, -1)}`,
    names: paths.filter((path) => folderOf(path) === folder).map((path) => [path, path.slice(folder.length)]),
  }));

const inIslands: Things[] = [...new Set(stories.map(({ chapter }) => chapter))].map((island) => ({
  kind: "story",
  title: `Stories · ${island}`,
  names: stories
    .filter(({ chapter }) => chapter === island)
    .map(({ chapter, id }) => [`${chapter}/${id}`, id]),
}));

const all: Things[] = [
  ...inPackages("component", "components", "Components"),
  ...inIslands,
  {
    kind: "people",
    title: "People",
    names: [
      ["all", "All in a row"],
      ...teams.map((team): [string, string] => [team, team.replaceAll(",", " ")]),
    ],
  },
  { kind: "skeleton", title: "Skeletons", names: [...skeletons.keys()].map((name) => [name, name]) },
  ...inPackages("picture", "pictures", "Pictures"),
  ...inFolders("picture", pictures, "Pictures"),
  ...inFolders("sound", sounds, "Sounds"),
  ...inFolders("font", fonts, "Fonts"),
];
export const contents = all.filter(({ names }) => names.length > 0);
