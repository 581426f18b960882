/** Actions of the ship: where it flies, and what its workshop makes and takes apart. */

import { tables } from "../../data";
import { anyOf, theRun } from "../../run/now";
import { Call, CustomEvent, Planet, RunKey } from "../../words";
import { type Action, listIn, run, sp } from "./action";

/** What both kinds of slots have; an empty one has no id. */
interface Slot {
  id: string;
  /** Left until it is done. */
  day: number;
  /** Something is in it. */
  hasItem: boolean;
}
interface MakeSlot extends Slot {
  modeInd: number;
}
interface RecycleSlot extends Slot {
  pos: number;
  workState: number;
  data: unknown;
}

/** A day passes. Gives what is done now; its slots are emptied. */
function advance<S extends Slot>(slots: S[], working: Partial<S>, free: Partial<S>) {
  return slots
    .filter(({ hasItem, day }) => hasItem && day > 0)
    .flatMap((slot) => {
      const { id } = slot;
      slot.day--;
      if (slot.day > 0) Object.assign(slot, working);
      else Object.assign(slot, { id: "", day: 0, hasItem: false }, free);
      return slot.day > 0 ? [] : [id];
    });
}

const update: Action = () => {
  const { main } = theRun();
  const making = listIn<MakeSlot>(RunKey.Space_UnlockMakeSlots);
  const made = advance(making, { modeInd: 1 }, { modeInd: 0 });
  const recycling = listIn<RecycleSlot>(RunKey.Space_UnlockRecoSlots);
  const inPlace = recycling.filter(({ id, pos }, i) => id && pos === i);
  const recycled = advance(inPlace, { workState: 1 }, { workState: 0, data: null });
  Object.assign(main.sp, {
    [RunKey.Space_MakeFinishItemCount]: made.length,
    [RunKey.Space_MakeFinishItemList]: made,
    [RunKey.Space_UnlockMakeSlots]: making,
    [RunKey.Space_RecoFinishItemCount]: recycled.length,
    [RunKey.Space_RecoFinishItemList]: recycled,
    [RunKey.Space_UnlockRecoSlots]: recycling,
  });
};

/** One that the ship hasn't passed, as long as there is any; near the end it is home. */
const choosePlanet: Action = () => {
  const { main } = theRun();
  const passed = listIn<string>(RunKey.Space_HasPassPlanets);
  const planets = tables()
    .map.GetDatas()
    .filter(({ ID, Enable }) => Enable && ID.startsWith(Planet.Planet_))
    .map(({ ID }) => ID);
  const ahead = planets.filter((id) => !passed.includes(id));
  const drawn = anyOf(ahead.length > 0 ? ahead : passed);
  if (drawn === undefined) return;

  const left = Number(sp(RunKey.Space_RemainFlyDays));
  const [soonest, latest] = [RunKey.NextPlanetDay_1, RunKey.NextPlanetDay_2].map((key) => Number(sp(key)));
  const isLast = left <= latest + 2;
  const planet = isLast ? Planet.home : drawn;
  const days = isLast ? [left, left] : [soonest, latest];
  run(`${Call.Sp}(${RunKey.Space_NextPlanet}=${planet})`);
  run(`${Call.Sp}(${RunKey.Space_NextPlanetFlyDays}=Random(${days.join(",")}))`);
  main.sp[RunKey.Space_HasPassPlanets] = [...passed, planet];
};

export const ship: Record<string, Action> = {
  [CustomEvent.Space_ChoosePlanet]: choosePlanet,
  /** Tables only name it. */
  [CustomEvent.Space_Land]() {},
  [CustomEvent.Space_MakeAndReco_Update]: update,

  [CustomEvent.Space_MakeInfo](call) {
    for (const id of listIn<string>(RunKey.Space_MakeFinishItemList)) run(`${Call.Bag}(${id}+1)`, call);
  },
  [CustomEvent.Space_RecoInfo](call) {
    const ratio = Number(sp(RunKey.Space_Ship_RecoMatRatio));
    for (const id of listIn<string>(RunKey.Space_RecoFinishItemList)) {
      const points = Math.round((tables().item.GetByKey(id)?.RecoMat ?? 0) * ratio);
      run(`${Call.Sp}(${RunKey.Space_ResourcePoint}+${points})`, call);
    }
  },
};
