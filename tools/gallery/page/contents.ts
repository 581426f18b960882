/** The groups of the index, with their items. */
import type { Kind } from "../address";
import { folderOf, fonts, packages, pictures, skeletons, sounds, teams } from "../catalogue";
import { stories } from "../stories";

interface Group {
  kind: Kind;
  title: string;
  /** Names of the items in addresses, and in the index. */
  names: [name: string, label: string][];
}

/** Sorts screens before smaller components. */
const rank = ({ size }: { size: number[] }) => (size[1] >= 1280 ? 0 : 1);

const groupsByPackage = (kind: Kind, itemKind: "components" | "pictures", title: string): Group[] =>
  packages.map(({ file }) => ({
    kind,
    title: `${title} · ${file.name}`,
    names: Object.values(file[itemKind])
      .sort((a, b) => rank(a) - rank(b) || a.name.localeCompare(b.name))
      .map(({ name }) => [`${file.name}/${name}`, name]),
  }));

const groupsByFolder = (kind: Kind, paths: string[], title: string): Group[] =>
  [...new Set(paths.map(folderOf))].map((folder) => ({
    kind,
    title: `${title} · ${folder.slice(0, -1)}`,
    names: paths.filter((path) => folderOf(path) === folder).map((path) => [path, path.slice(folder.length)]),
  }));

const storyGroups: Group[] = [...new Set(stories.map(({ chapter }) => chapter))].map((island) => ({
  kind: "story",
  title: `Stories · ${island}`,
  names: stories
    .filter(({ chapter }) => chapter === island)
    .map(({ chapter, id }) => [`${chapter}/${id}`, id]),
}));

const all: Group[] = [
  ...groupsByPackage("component", "components", "Components"),
  ...storyGroups,
  {
    kind: "people",
    title: "People",
    names: [
      ["all", "All in a row"],
      ...teams.map((team): [string, string] => [team, team.replaceAll(",", " ")]),
    ],
  },
  { kind: "skeleton", title: "Skeletons", names: [...skeletons.keys()].map((name) => [name, name]) },
  ...groupsByPackage("picture", "pictures", "Pictures"),
  ...groupsByFolder("picture", pictures, "Pictures"),
  ...groupsByFolder("sound", sounds, "Sounds"),
  ...groupsByFolder("font", fonts, "Fonts"),
];
export const contents = all.filter(({ names }) => names.length > 0);
