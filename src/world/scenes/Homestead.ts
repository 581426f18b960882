/** What those who stay for good have built so far stands about their camp. */
import type { EcsWorld } from "../../ecs/EcsWorld";
import { engine } from "../../engine/Engine";
import { RunHelper } from "../../rules/RunHelper";
import { hourNow } from "./hours";
import { Layer } from "./Layer";

/** ms in which something new appears. */
const COMING = 900;
/** On the sand behind everybody, and in front of them. */
const [BEHIND, BEFORE] = [-1.6, 5.5];
/** On what it falls at these hours. */
const light = { Day: 0xffffff, Dusk: 0xffc79e, Night: 0x8c97e6 };

/** The value of the run that tells of it, and the one with which it is there; else any. */
const things: [name: string, key: string, only?: number, depth?: number][] = [
  ["Choir", "M6_Choir"],
  ["Movers", "M6_Movers"],
  ["Batch", "M6_Batch"],
  ["Street1", "M6_Street", 1],
  ["Street2", "M6_Street", 2],
  ["Box", "M6_Box"],
  ["Door", "M6_Door", 1],
  ["Curtain", "M6_Door", 2],
  ["Open", "M6_Door", 3],
  ["Number1", "M6_Number", 1],
  ["Number99", "M6_Number", 99],
  ["NumberBitten", "M6_Number", 7],
  ["Lamp", "M6_Lamp"],
  ["LampLight", "M6_Lamp"],
  ["Vine", "M6_Shade"],
  ["Bulbs", "M6_Light"],
  ["BulbsLight", "M6_Light"],
  ["Garden", "M6_Garden", undefined, BEFORE],
];
/** They went on. */
const isGone = (key: string, value: number) => value === 2 && /Choir|Movers|Batch/.test(key);

export class Homestead {
  private readonly built = things.map(([name, key, only, depth = BEHIND], i) => ({
    name,
    key,
    only,
    layer: new Layer(this.world, `Home${name}`, depth + i / 1000),
    share: 0,
  }));

  constructor(private readonly world: EcsWorld) {}

  Update() {
    const isHome = RunHelper.chapterID === RunHelper.EndLessChapterID && RunHelper.GetMainCom() !== null;
    const hour = hourNow();
    for (const one of this.built) {
      const value = isHome ? Number(RunHelper.GetSpValue(one.key)) : 0;
      const isLight = one.name.endsWith("Light");
      const isChosen = one.only === undefined ? value > 0 : value === one.only;
      const isThere = isChosen && !isGone(one.key, value) && !(isLight && hour === "Day");
      const way = engine.clock.delta / COMING;
      one.share = Math.min(1, Math.max(0, one.share + (isThere ? way : -way)));
      const node = one.layer.show(one.share);
      if (node && !isLight) node.tint = light[hour];
    }
  }
}
