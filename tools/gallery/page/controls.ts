/** The controls for each kind of item. */
import type { Address, Kind } from "../address";
import { clipsOf, componentNamed, hatsOf, peopleNamed, pictureNamed, skeletonFile } from "../catalogue";
import { filterNames } from "../filters";
import { html } from "../html";
import { choices, multiChoice, sliderInput } from "./inputs";
import { memberControls } from "./members";

type Controls = (address: Address) => Row[] | Promise<Row[]>;
type Row = HTMLElement | "";

const controls: Partial<Record<Kind, Controls>> = {
  component: (address) => {
    const file = componentNamed(address.component);
    return file ? [sizeText(file.kind, file.size), ...memberControls(file, address)] : [];
  },
  skeleton: async (address) => {
    const file = await skeletonFile(address.skeleton);
    const clips = clipsOf(file);
    return [
      choices("clip", address, "clip", clips, clips[0]),
      multiChoice("skins", address, "skin", Object.keys(file.skins)),
      choices("hat", address, "hat", { "": "none", ...hatNames(address.skeleton) }),
      multiChoice("colours", address, "filter", filterNames),
      choices("joints", address, "joints", { 0: "hidden", 1: "shown" }, "0"),
      choices("side", address, "mirror", { 0: "as drawn", 1: "mirrored" }, "0"),
      sliderInput("speed", address, "speed", [0, 3, 0.1], 1),
      sliderInput("zoom", address, "zoom", [0.5, 6, 0.5], 2),
    ];
  },
  people: async (address) => {
    const files = await Promise.all(peopleNamed(address.people).map(skeletonFile));
    return [
      choices("clip", address, "clip", [...new Set(files.flatMap(clipsOf))]),
      multiChoice("skins", address, "skin", [...new Set(files.flatMap(({ skins }) => Object.keys(skins)))]),
      choices("hats", address, "hat", { "": "none", 0: "first", 1: "second", 2: "third" }),
      multiChoice("colours", address, "filter", filterNames),
    ];
  },
  picture: async (address) => {
    const file = pictureNamed(address.picture);
    return [
      sizeText("picture", file?.size ?? (await sizeOf(address.picture))),
      sliderInput("zoom", address, "zoom", [0.25, 8, 0.25], 1),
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
const sizeText = (kind: string, [width, height]: number[]) => html("p", {}, `${kind}, ${width} × ${height}`);

export const controlsFor = async (kind: Kind, address: Address) => (await controls[kind]?.(address)) ?? [];
