/** Collects the pictures of one person's skeleton: its pieces, their slots, and the pieces that each skin replaces. */
import { inState } from "../../../content/art/people";
import { cut, cutGhost, type Part } from "../../../content/art/people/cut";
import type { Hero, Stance } from "../../../content/art/people/rig";
import { type State, states } from "../../../content/art/people/states";
import type { Skin } from "../../../content/people/acting";
import type { SkeletonFile } from "../../../src/engine/skeleton/format";
import { type SharedPage, SkeletonPage } from "../skeletonPage";

/** State of a person, such as ill, and the stance. */
export interface Look {
  state?: State;
  stance: Stance;
}

export class PersonPieces {
  readonly page: SkeletonPage;
  readonly skins: SkeletonFile["skins"] = {};
  private readonly used = new Set<string>();

  constructor(
    readonly hero: Hero,
    private readonly skinPlans: Record<string, Skin>,
    shared?: SharedPage,
  ) {
    this.page = new SkeletonPage(`content/art/people/heroes/${hero.id}.ts`, shared);
  }

  /** Adds the pieces of a look to the page, and returns their names by slot. `wanted` can choose some slots only. */
  async addLook(look: Look, wanted: (slot: string) => boolean = () => true) {
    const shown: Record<string, string> = {};
    for (const part of partsOf(this.hero, look)) {
      if (!part.picture || !wanted(part.slot)) continue;
      this.used.add(part.slot);
      shown[part.slot] = await this.page.add(part.slot, part.picture);
    }
    if (look.state?.ghost) return shown;
    for (const [skin, plan] of Object.entries(this.skinPlans)) {
      this.skins[skin] ??= {};
      for (const { slot, picture } of partsOf(...inSkin(this.hero, look, plan))) {
        if (!shown[slot] || !picture) continue;
        const other = await this.page.add(`${slot} ${skin}`, picture);
        if (other !== shown[slot]) this.skins[skin][shown[slot]] = other;
      }
    }
    return shown;
  }

  /** All slots that are ever used, back to front. */
  get slots(): SkeletonFile["slots"] {
    return cut(this.hero, this.hero.pose)
      .filter(({ slot }) => this.used.has(slot))
      .map(({ slot, picture: _, ...rest }) => ({ name: slot, ...rest }));
  }
}

/** The person and the look as a skin changes them. */
function inSkin(hero: Hero, { state, stance }: Look, { outfit, face, tint }: Skin): [Hero, Look] {
  const colour = tint && { skin: (states[tint] as State).skin };
  const look = { state: state || colour ? ({ ...state, ...colour } as State) : undefined, stance };
  return [{ ...hero, ...outfit }, face ? { ...look, stance: { ...stance, face } } : look];
}

function partsOf(hero: Hero, { state, stance }: Look): Part[] {
  const who = inState(hero, state ?? {});
  return state?.ghost ? cutGhost(who, stance) : cut(who, stance);
}
