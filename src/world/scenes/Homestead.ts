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

/** The value of the run that tells of it, and the number from which on it is there. */
const things: [name: string, key: string, depth?: number][] = [
  ["Choir", "M6_Choir"],
  ["Movers", "M6_Movers"],
  ["Batch", "M6_Batch"],
  ["Street", "M6_Street"],
  ["Box", "M6_Box"],
  ["Door", "M6_Door"],
  ["Number", "M6_Number"],
  ["Lamp", "M6_Lamp"],
  ["LampLight", "M6_Lamp"],
  ["Garden", "M6_Garden", BEFORE],
];
/** They went on. */
const isGone = (key: string, value: number) => value === 2 && /Choir|Movers|Batch/.test(key);

export class Homestead {
  private readonly built = things.map(([name, key, depth = BEHIND], i) => ({
    name,
    key,
    layer: new Layer(this.world, `Home${name}`, depth + i / 1000),
    share: 0,
  }));

  constructor(private readonly world: EcsWorld) {}

  Update() {
    const isHome = RunHelper.chapterID === RunHelper.EndLessChapterID && RunHelper.GetMainCom() !== null;
    const hour = hourNow();
    for (const one of this.built) {
      const value = isHome ? Number(RunHelper.GetSpValue(one.key)) : 0;
      const isLight = one.name === "LampLight";
      const isThere = value > 0 && !isGone(one.key, value) && !(isLight && hour === "Day");
      const way = engine.clock.delta / COMING;
      one.share = Math.min(1, Math.max(0, one.share + (isThere ? way : -way)));
      const node = one.layer.show(one.share);
      if (node && !isLight) node.tint = light[hour];
    }
  }
}
