/** The magician's hands: on the two shells that change places, else on the outer ones, and nowhere once he has finished. */
import type { MiniGameBottleCom } from "../../../ui/bindings/InGameUI";
import type { Shells } from "./Shells";

/** px, as the table has them: his shoulders, the top of a shell that stands, and how far one is lifted. */
const shoulders = [
  [306, 692],
  [414, 692],
] as const;
const [FIRST, SLOT, TOP, RISE] = [132, 228, 778, 96];
/** px by which a shell is nearer when it passes in front of the others, or further away. */
export const passing = (front: number) => front * (front > 0 ? 30 : 64);
/** Of a sleeve. */
const LENGTH = 200;
/** How fast a hand gets to where it is needed: its share of the way in a second. */
const QUICK = 26;
/** Degrees of a radian. */
const DEGREES = 180 / Math.PI;

export class Hands {
  private readonly places = shoulders.map(([x, y]) => ({ x, y: y + 20 }));

  constructor(private readonly shells: MiniGameBottleCom["m_shells"]) {}

  follow(game: Shells, isOpen: boolean, seconds: number) {
    const { m_sleeve1, m_sleeve2, m_glove1, m_glove2 } = this.shells;
    const isBusy = game.state === "playing" || game.state === "ready";
    const held = game.moving.length === 2 ? game.moving : [game.labels[0], game.labels[2]];
    const share = Math.min(1, QUICK * seconds);
    for (const [i, place] of this.places.entries()) {
      const [slot, front] = game.slotOf(held[i]);
      const x = FIRST + SLOT * slot;
      const y = TOP + passing(front) - (isOpen ? RISE : 0);
      place.x += (x - place.x) * share;
      place.y += (y - place.y) * share;
      const [sleeve, glove] = i === 0 ? [m_sleeve1, m_glove1] : [m_sleeve2, m_glove2];
      sleeve.visible = glove.visible = isBusy;
      const [fromX, fromY] = shoulders[i];
      const [dx, dy] = [place.x - fromX, place.y - fromY];
      sleeve.setPlace(fromX - 30, fromY - 30);
      sleeve.rotation = Math.atan2(dy, dx) * DEGREES;
      sleeve.scaleX = Math.hypot(dx, dy) / LENGTH;
      glove.setPlace(place.x - 50, place.y - 40);
      glove.scaleX = i === 0 ? 1 : -1;
      glove.order = 3;
    }
  }
}
