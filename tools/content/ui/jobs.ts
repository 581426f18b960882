/** Makes the package files of the user interface, each with its atlas pages. */
import { strToU8, zipSync } from "fflate";
import type { Drawing } from "../../../content/ui/drawing";
import { PACKAGE_VERSION, type PackageFile } from "../../../src/toolkit/format";
import { inJson } from "../files";
import { ContentError, type Job } from "../job";
import { type Painted, paint, SCALE } from "../paint";
import { definition } from "../place";
import { atlas, type Place } from "./atlas";
import { componentFile } from "./component";
import { indexOf, type Package, type Packages } from "./packages";

export const uiJobs = (packages: Packages): Job[] =>
  packages.all.map((one, i) => ({
    name: `screens: ${one.name}`,
    reads: [
      "tools/content/ui/jobs.ts",
      "tools/content/ui/packages.ts", // which picture lies on which page
      "content/ui/pictures.ts",
      ...packages.all.slice(0, i + 1).map(({ name }) => indexOf(name)),
    ],
    make: () => packageFiles(one, packages),
  }));

async function packageFiles(
  { id, name, folder, components, pictures: names, pages: sheets }: Package,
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
  // All at once: it takes seconds to find out how a page gets smallest.
  const made = await Promise.all(
    sheets.map((sheet) => {
      const here = painted.filter(({ picture }) => sheet.includes(picture));
      const one = atlas(here.map(({ painted }) => painted));
      return one.then(({ pages, places }) => ({ here, pages, places }));
    }),
  );
  const pages: Uint8Array[] = [];
  const places = new Map<string, Place>();
  for (const { here, ...one } of made) {
    for (const { picture, painted } of here) {
      const place = one.places.get(painted.key);
      if (place) places.set(picture, { ...place, page: pages.length + place.page });
    }
    pages.push(...one.pages);
  }
  const file: PackageFile = {
    version: PACKAGE_VERSION,
    id,
    name,
    pages: pages.map((_, i) => `${name}_atlas${i * 10}.webp`),
    ...(sheets.length > 1 && { first: made[0].pages.length }),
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
      scale: SCALE,
      ...((one.x || one.y) && { at: [one.x, one.y] }),
      ...(drawing.nine && { nine: drawing.nine }),
    };
  }
  for (const [item, source] of components) file.components[item] = componentFile(source, packages);
  const zip = zipSync({ "package.json": [strToU8(inJson(file, 1000)), { mtime: "2020-01-01" }] });
  return {
    [`${folder}/${name}.zip`]: zip,
    ...Object.fromEntries(pages.map((page, i) => [`${folder}/${file.pages[i]}`, page])),
  };
}

/** On whole dots; a picture with borders that keep their size isn't trimmed, since they count from its own edges. */
async function paintWhole(name: string, { svg, size, nine }: Drawing): Promise<Painted> {
  const [width, height] = size.map((length) => Math.ceil(length * SCALE) / SCALE);
  try {
    return await paint(svg, [0, 0, width, height], { trim: !nine });
  } catch (error) {
    if (error instanceof ContentError) throw error; // it knows its place
    throw new ContentError(
      definition("content/ui/drawings", name),
      name,
      `can't be painted: ${(error as Error).message.replace(/^.* of data: /, "")}`,
    );
  }
}
