/** Makes the package files of the user interface, each with its atlas pages. */
import { strToU8, zipSync } from "fflate";
import type { Drawing } from "../../../content/ui/drawing";
import { PACKAGE_VERSION, type PackageFile } from "../../../src/toolkit/format";
import { toRoundedJson } from "../files";
import { ContentError, type Job } from "../job";
import { DOTS_PER_PX, type Painted, paint } from "../paint";
import { findDefinition } from "../sourceLocation";
import { makeAtlas, type Place } from "./atlas";
import { componentFile } from "./component";
import { indexOf, type Package, type Packages } from "./packages";

export const uiJobs = (packages: Packages): Job[] =>
  packages.all.map((one, i) => ({
    name: `screens: ${one.name}`,
    reads: [
      "tools/content/ui/jobs.ts",
      "tools/content/ui/packages.ts", // it decides which picture lies on which page
      "content/ui/pictures.ts",
      ...packages.all.slice(0, i + 1).map(({ name }) => indexOf(name)),
    ],
    make: () => packageFiles(one, packages),
  }));

async function packageFiles(
  { id, name, folder, components, pictures: names, pages: namesByPage }: Package,
  packages: Packages,
) {
  const { pictures } = await import("../../../content/ui/pictures");
  const painted = await Promise.all(
    [...names].map(async ([item, picture]) => ({
      item,
      picture,
      drawing: pictures[picture],
      painted: await paintWhole(picture, pictures[picture]),
    })),
  );
  // In parallel, since each page is encoded for seconds.
  const atlases = await Promise.all(
    namesByPage.map(async (onPage) => {
      const members = painted.filter(({ picture }) => onPage.includes(picture));
      return { members, ...(await makeAtlas(members.map(({ painted }) => painted))) };
    }),
  );
  const pages: Uint8Array[] = [];
  const places = new Map<string, Place>();
  for (const atlas of atlases) {
    for (const { picture, painted } of atlas.members) {
      const place = atlas.places.get(painted.key);
      if (place) places.set(picture, { ...place, page: pages.length + place.page });
    }
    pages.push(...atlas.pages);
  }
  const file: PackageFile = {
    version: PACKAGE_VERSION,
    id,
    name,
    pages: pages.map((_, i) => `${name}_atlas${i * 10}.webp`),
    ...(namesByPage.length > 1 && { first: atlases[0].pages.length }),
    pictures: {},
    components: {},
  };
  for (const { item, picture, drawing, painted: one } of painted) {
    const place = places.get(picture);
    if (!place) throw new Error(`${picture} has no place on the atlas`);
    file.pictures[item] = {
      name: picture,
      size: drawing.size,
      ...place,
      scale: DOTS_PER_PX,
      ...((one.x || one.y) && { at: [one.x, one.y] }),
      ...(drawing.nine && { nine: drawing.nine }),
    };
  }
  for (const [item, source] of components) file.components[item] = componentFile(source, packages);
  const zip = zipSync({ "package.json": [strToU8(toRoundedJson(file, 1000)), { mtime: "2020-01-01" }] });
  return {
    [`${folder}/${name}.zip`]: zip,
    ...Object.fromEntries(pages.map((page, i) => [`${folder}/${file.pages[i]}`, page])),
  };
}

/**
 * Sizes are rounded up to whole dots. A nine-slice picture isn't trimmed, since its borders are measured from its own edges.
 */
async function paintWhole(name: string, { svg, size, nine }: Drawing): Promise<Painted> {
  const [width, height] = size.map((length) => Math.ceil(length * DOTS_PER_PX) / DOTS_PER_PX);
  try {
    return await paint(svg, [0, 0, width, height], { trim: !nine });
  } catch (error) {
    if (error instanceof ContentError) throw error; // the error names its place already
    throw new ContentError(
      findDefinition("content/ui/drawings", name),
      name,
      `can't be painted: ${(error as Error).message.replace(/^.* of data: /, "")}`,
    );
  }
}
