/** What can be changed of each kind of thing. */
import type { Address, Kind } from "../address";
import { clipsOf, componentNamed, hatsOf, peopleNamed, pictureNamed, skeletonFile } from "../catalogue";
import { filterNames } from "../filters";
import { html } from "../html";
import { choices, several, sliding } from "./inputs";
import { memberControls } from "./members";

type Controls = (address: Address) => Row[] | Promise<Row[]>;
type Row = HTMLElement | "";

const controls: Partial<Record<Kind, Controls>> = {
  component: (address) => {
    const file = componentNamed(address.component);
    return file ? [fact(file.kind, file.size), ...memberControls(file, address)] : [];
  },
  skeleton: async (address) => {
    const file = await skeletonFile(address.skeleton);
    const clips = clipsOf(file);
    return [
      choices("clip", address, "clip", clips, clips[0]),
      several("skins", address, "skin", Object.keys(file.skins)),
      choices("hat", address, "hat", { "": "none", ...hatNames(address.skeleton) }),
      several("colours", address, "filter", filterNames),
      choices("joints", address, "joints", { 0: "hidden", 1: "shown" }, "0"),
      choices("side", address, "mirror", { 0: "as drawn", 1: "mirrored" }, "0"),
      sliding("speed", address, "speed", [0, 3, 0.1], 1),
      sliding("zoom", address, "zoom", [0.5, 6, 0.5], 2),
    ];
  },
  people: async (address) => {
    const files = await Promise.all(peopleNamed(address.people).map(skeletonFile));
    return [
      choices("clip", address, "clip", [...new Set(files.flatMap(clipsOf))]),
      several("skins", address, "skin", [...new Set(files.flatMap(({ skins }) => Object.keys(skins)))]),
      choices("hats", address, "hat", { "": "none", 0: "first", 1: "second", 2: "third" }),
      several("colours", address, "filter", filterNames),
    ];
  },
  picture: async (address) => {
    const file = pictureNamed(address.picture);
    return [
      fact("picture", file?.size ?? (await sizeOf(address.picture))),
      sliding("zoom", address, "zoom", [0.25, 8, 0.25], 1),
      ...(file?.nine ? [choices("borders", address, "nine", { 1: "shown", 0: "hidden" }, "1")] : []),
    ];
  },
};

async function sizeOf(path: string) {
  const image = html("img", { src: path });
  await image.decode();
  return [image.naturalWidth, image.naturalHeight];
}

const hatNames = (person: string) => Object.fromEntries(hatsOf(person).map(({ ID, Name }) => [ID, Name]));
const fact = (what: string, [width, height]: number[]) => html("p", {}, `${what}, ${width} × ${height}`);

export const controlsFor = async (kind: Kind, address: Address) => (await controls[kind]?.(address)) ?? [];
