/** The rules of a fight in turns: who acts first, what hits, and who has had enough. Nobody is hurt: at 0 somebody goes home. */
import { PveAction, PveFighterState } from "../../../core/vocabulary/fight";

export class PveFighter {
  hp = 100;
  hpMax = 100;
  /** Strength for a heavy attack. Attacks give more than `mpMax`, a defence doesn't. */
  mp = 3;
  mpMax = 3;
  atk = 20;
  /** The faster one begins. */
  speed = 10;
  lv = 1;
  name = "张三";
  isAi = false;
  ID = "";
  /** What it does in this round. */
  type: PveAction = PveAction.atk;
  state: PveFighterState = PveFighterState.atk;

  constructor(own: Partial<PveFighter> = {}) {
    Object.assign(this, own);
  }
}

export const THUMP_COST = 3;
/** Of the attack: what a hit has at least and at most. */
export const SPREAD = [0.8, 1.2] as const;
/** By level: how many hits a heavy one is, from this entry to the next. */
const THUMP = [1.5, 2, 2.5, 3];
/** Of a hundred: what a defence holds off, how often somebody steps aside, and how often one gets away. */
const [DEFENCE, DODGE, ESCAPE] = [80, 5, 70];

/** How many hits a heavy one is for that level, at least and at most. */
export function thumpOf(level: number) {
  const i = Math.min(Math.max(1, level), THUMP.length - 1) - 1;
  return [THUMP[i], THUMP[i + 1]] as const;
}

export interface Hit {
  damage: number;
  /** What a defence has held off. */
  absorbed: number;
}
export interface Turn {
  actor: PveFighter;
  target: PveFighter;
}

export class PveFight {
  /** Of this round, and who is next in it. */
  private order: PveFighter[] = [];
  private index = 0;

  /** `chance` gives numbers from 0 up to 1. */
  constructor(
    readonly player: PveFighter,
    readonly enemy: PveFighter,
    private readonly chance: () => number,
  ) {}

  get canThump() {
    return this.player.mp >= THUMP_COST;
  }
  /** Whoever has had enough. */
  get beaten() {
    return this.order.find(({ hp }) => hp <= 0) ?? null;
  }

  /** The player has chosen, and the round begins; "escaped" ends it all. */
  begin(action: PveAction): "escaped" | "round" {
    const { player, enemy } = this;
    player.type = action;
    enemy.type = this.draw();
    if (action === PveAction.run && this.percent(ESCAPE)) return "escaped";
    this.order = this.isPlayerFirst() ? [player, enemy] : [enemy, player];
    this.index = 0;
    return "round";
  }

  /** Who acts now; null when both have acted, or one is beaten. Some let their turn pass. */
  next(): Turn | null {
    while (!this.beaten && this.index < this.order.length) {
      const actor = this.order[this.index++];
      const target = actor === this.player ? this.enemy : this.player;
      if (actor.state !== PveFighterState.dle) return { actor, target };
    }
    return null;
  }

  /** Draws breath behind whatever there is. */
  defend(actor: PveFighter) {
    actor.mp = Math.min(actor.mp + 1, actor.mpMax);
  }

  /** An attack, or a heavy one. */
  strike({ actor, target }: Turn): Hit {
    let damage = this.whole(Math.floor(actor.atk * SPREAD[0]), Math.round(actor.atk * SPREAD[1]));
    if (actor.type === PveAction.thump) {
      const [least, most] = thumpOf(actor.lv);
      damage = Math.floor(damage * (least + (most - least) * this.chance()));
      actor.mp -= THUMP_COST;
    } else actor.mp++;
    const share = target.type === PveAction.def ? DEFENCE : 0;
    const absorbed = Math.floor((damage * share) / 100);
    damage -= absorbed;
    if (damage > 0 && this.percent(DODGE)) damage = 0;
    target.hp = Math.max(0, target.hp - damage);
    return { damage, absorbed };
  }

  private isPlayerFirst() {
    const { player, enemy } = this;
    if (enemy.type === PveAction.def) return false;
    if (player.type === PveAction.def || player.type === PveAction.run) return true;
    return player.speed === enemy.speed ? this.percent(50) : player.speed > enemy.speed;
  }

  private draw(): PveAction {
    const { atk, thump, def } = PveAction;
    const actions = [atk, atk, thump, def, ...(this.enemy.mp >= THUMP_COST ? [thump] : [])];
    return actions[this.whole(0, actions.length - 1)];
  }
  private whole(least: number, most: number) {
    return least + Math.floor((most + 1 - least) * this.chance());
  }
  private percent(share: number) {
    return this.chance() * 100 < share;
  }
}
