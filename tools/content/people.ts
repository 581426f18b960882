/** Makes an animated skeleton of each person: drawn in `content/art/people`, with the movements of `content/people`. */
import { people as drawn, onCrown } from "../../content/art/people";
import { helmetOf, suitOf } from "../../content/art/people/astronaut";
import { jointsOf, movesOf } from "../../content/art/people/cut";
import { poses } from "../../content/art/people/poses";
import { buildOf, type Hero, type Stance } from "../../content/art/people/rig";
import { type State, states } from "../../content/art/people/states";
import { people } from "../../content/people";
import type { Clip, Person } from "../../content/people/acting";
import { goat } from "../../content/people/goat";
import { skins } from "../../content/people/troubles";
import type { SkeletonFile } from "../../src/engine/skeleton/format";
import { toRoundedJson } from "./files";
import type { Job } from "./job";
import { DOTS_PER_PX } from "./paint";
import { keysOf, movement } from "./people/movement";
import { PersonPieces } from "./people/PersonPieces";
import { sceneSkeleton } from "./scenery";
import type { SharedPage } from "./skeletonPage";

/** Makers of the skeletons, by the name under which the game loads them. */
const skeletonMakers: Record<string, () => Promise<{ file: SkeletonFile; png: Uint8Array }>> = {
  ...Object.fromEntries(people.map((person) => [`Role1_${person.id}`, () => personSkeleton(person)])),
  ...Object.fromEntries(people.map((person) => [`Space1_${person.id}`, () => inSuit(person)])),
  Goat: () => sceneSkeleton(goat, ["Idle", "Stamp"]),
};

export const peopleJobs = (): Job[] =>
  Object.entries(skeletonMakers).map(([name, draw]) => ({
    name: `people: ${name}`,
    reads: ["tools/content/people.ts"],
    make: async () => {
      const { file, png } = await draw();
      const path = `3DRes/Spine/${name}/${name}`;
      return { [`${path}.json`]: toRoundedJson(file, 100), [`${path}.png`]: png };
    },
  }));

/**
 * A skeleton in a space suit. It shares head and face with the usual one. In the clip "Ready" the helmet is on, since the
 * person is about to go outside.
 */
async function inSuit(person: Person) {
  const { page } = await personSkeleton(person);
  const name = `Role1_${person.id}`;
  const { Ready } = person.clips;
  const outside = { ...Ready, stance: { ...Ready.stance, onHead: helmetOf(person.id) } };
  const inHelmet = { ...person, clips: { ...person.clips, Ready: outside } };
  return personSkeleton(inHelmet, suitOf(person.id), { picture: `3DRes/Spine/${name}/${name}.png`, page });
}

async function personSkeleton(person: Person, outfit: Partial<Hero> = {}, shared?: SharedPage) {
  const hero = { ...drawn[person.id], ...outfit };
  const pieces = new PersonPieces(
    hero,
    { ...skins, Hat: { outfit: hero.underHat }, ...person.skins },
    shared,
  );
  const clips: SkeletonFile["clips"] = {};
  const layers: SkeletonFile["clips"] = {};
  for (const [name, clip] of Object.entries(person.clips)) {
    const look = { state: clip.state && states[clip.state], stance: stanceOf(hero, clip) };
    const still = movesOf(look.stance, buildOf(hero));
    clips[name] = {
      seconds: clip.seconds ?? 10,
      show: await pieces.addLook(look),
      joints: keysOf([[0, still]]),
      with: [],
    };
    for (const [i, move] of clip.moves.entries()) {
      const layer = await movement(move, look, pieces);
      const equal = Object.keys(layers).find((one) => JSON.stringify(layers[one]) === JSON.stringify(layer));
      const layerName = equal ?? `${name} ${i + 1}`;
      layers[layerName] = layer;
      clips[name].with?.push(layerName);
    }
  }
  const { page, slots, skins: changes } = pieces;
  const { png, ...pictures } = await page.finish();
  const movements = { joints: jointsOf(hero), slots, clips: { ...clips, ...layers } };
  const file: SkeletonFile = { scale: DOTS_PER_PX, ...pictures, ...movements, skins: changes };
  return { file, png, page };
}

function stanceOf(hero: Hero, { state, pose, stance = {} }: Clip): Stance {
  const build = buildOf(hero);
  const { marks, pose: own }: Partial<State> = state ? states[state] : {};
  const base: Stance = { face: state ?? "happy", ...(pose ? poses[pose](build) : (own ?? hero.pose)) };
  const [head, body] = marks?.(build) ?? ["", ""];
  return {
    ...base,
    ...stance,
    armL: { ...base.armL, ...stance.armL },
    armR: { ...base.armR, ...stance.armR },
    onHead: (stance.onHead ?? "") + (state ? onCrown(hero, states[state]) : ""),
    marks: (stance.marks ?? "") + head,
    over: (stance.over ?? "") + body,
  };
}
