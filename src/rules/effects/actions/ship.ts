/** Actions of the spaceship: its destinations, and its workshop. */
import { tables } from "../../data";
import { pickRandom, theRun } from "../../run/now";
import { Call, CustomEvent, Planet, RunKey } from "../../words";
import { type Action, runEffects, spList, spValue } from "./action";

/** Common fields of production and recycling slots. An empty slot has the id "". */
interface Slot {
  id: string;
  /** Days left until the work is finished. */
  day: number;
  /** Whether the slot is in use. */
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

/** Counts down one day. Returns the ids of finished items, and empties their slots. */
function advanceSlots<S extends Slot>(slots: S[], working: Partial<S>, free: Partial<S>) {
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

const updateWorkshop: Action = () => {
  const { main } = theRun();
  const making = spList<MakeSlot>(RunKey.Space_UnlockMakeSlots);
  const made = advanceSlots(making, { modeInd: 1 }, { modeInd: 0 });
  const recycling = spList<RecycleSlot>(RunKey.Space_UnlockRecoSlots);
  const inPlace = recycling.filter(({ id, pos }, i) => id && pos === i);
  const recycled = advanceSlots(inPlace, { workState: 1 }, { workState: 0, data: null });
  Object.assign(main.sp, {
    [RunKey.Space_MakeFinishItemCount]: made.length,
    [RunKey.Space_MakeFinishItemList]: made,
    [RunKey.Space_UnlockMakeSlots]: making,
    [RunKey.Space_RecoFinishItemCount]: recycled.length,
    [RunKey.Space_RecoFinishItemList]: recycled,
    [RunKey.Space_UnlockRecoSlots]: recycling,
  });
};

/** Chooses the next planet: one that the ship hasn't passed yet, if possible, and home near the end of the journey. */
const choosePlanet: Action = () => {
  const { main } = theRun();
  const passed = spList<string>(RunKey.Space_HasPassPlanets);
  const planets = tables()
    .map.GetDatas()
    .filter(({ ID, Enable }) => Enable && ID.startsWith(Planet.Planet_))
    .map(({ ID }) => ID);
  const ahead = planets.filter((id) => !passed.includes(id));
  const drawn = pickRandom(ahead.length > 0 ? ahead : passed);
  if (drawn === undefined) return;

  const left = Math.max(0, Number(spValue(RunKey.Space_RemainFlyDays)));
  const [soonest, latest] = [RunKey.NextPlanetDay_1, RunKey.NextPlanetDay_2].map((key) =>
    Number(spValue(key)),
  );
  const isLast = left <= latest + 2;
  const planet = isLast ? Planet.home : drawn;
  const days = isLast ? [left, left] : [soonest, latest];
  runEffects(`${Call.Sp}(${RunKey.Space_NextPlanet}=${planet})`);
  runEffects(`${Call.Sp}(${RunKey.Space_NextPlanetFlyDays}=Random(${days.join(",")}))`);
  main.sp[RunKey.Space_HasPassPlanets] = [...passed, planet];
};

export const ship: Record<string, Action> = {
  [CustomEvent.Space_ChoosePlanet]: choosePlanet,
  /** Used by the tables, but needs no code. */
  [CustomEvent.Space_Land]() {},
  [CustomEvent.Space_MakeAndReco_Update]: updateWorkshop,

  [CustomEvent.Space_MakeInfo](call) {
    for (const id of spList<string>(RunKey.Space_MakeFinishItemList))
      runEffects(`${Call.Bag}(${id}+1)`, call);
  },
  [CustomEvent.Space_RecoInfo](call) {
    const ratio = Number(spValue(RunKey.Space_Ship_RecoMatRatio));
    for (const id of spList<string>(RunKey.Space_RecoFinishItemList)) {
      const points = Math.round((tables().item.GetByKey(id)?.RecoMat ?? 0) * ratio);
      runEffects(`${Call.Sp}(${RunKey.Space_ResourcePoint}+${points})`, call);
    }
  },
};
