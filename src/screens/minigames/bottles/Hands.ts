/**
 * Moves the magician's hands: they hold the two shells that swap places, or else the outer ones, and are hidden after the
 * swaps.
 */
import type { MiniGameBottleCom } from "../../../ui/bindings/InGameUI";
import type { Shells } from "./Shells";

/** All positions are px in the component with the shells. */
const shoulders = [
  [306, 692],
  [414, 692],
] as const;
/** Middle of the first shell. */
const FIRST_SLOT_X = 132;
/** Distance from one shell to the next. */
export const SLOT_DISTANCE = 228;
/** Top of a shell that stands on the table. */
const SHELL_TOP_Y = 778;
/** How far a shell is lifted to show what is under it. */
const LIFT_HEIGHT = 96;
/** px by which a shell is lower while it passes in front of the others, or higher (less than 0) while it passes behind. */
export const passingOffset = (front: number) => front * (front > 0 ? 30 : 64);
/** Length of a sleeve's picture, which is stretched to reach the hand. */
const SLEEVE_LENGTH = 200;
/** Speed at which a hand follows its shell: the share of the remaining way per second. */
const FOLLOW_RATE = 26;
const DEGREES_PER_RADIAN = 180 / Math.PI;

export class Hands {
  private readonly positions = shoulders.map(([x, y]) => ({ x, y: y + 20 }));

  constructor(private readonly shells: MiniGameBottleCom["m_shells"]) {}

  follow(game: Shells, isOpen: boolean, seconds: number) {
    const { m_sleeve1, m_sleeve2, m_glove1, m_glove2 } = this.shells;
    const isVisible = game.state === "playing" || game.state === "ready";
    const heldShells = game.moving.length === 2 ? game.moving : [game.labels[0], game.labels[2]];
    const share = Math.min(1, FOLLOW_RATE * seconds);
    for (const [i, position] of this.positions.entries()) {
      const [slot, front] = game.slotOf(heldShells[i]);
      const x = FIRST_SLOT_X + SLOT_DISTANCE * slot;
      const y = SHELL_TOP_Y + passingOffset(front) - (isOpen ? LIFT_HEIGHT : 0);
      position.x += (x - position.x) * share;
      position.y += (y - position.y) * share;
      const [sleeve, glove] = i === 0 ? [m_sleeve1, m_glove1] : [m_sleeve2, m_glove2];
      sleeve.visible = glove.visible = isVisible;
      const [fromX, fromY] = shoulders[i];
      const [dx, dy] = [position.x - fromX, position.y - fromY];
      sleeve.setPosition(fromX - 30, fromY - 30);
      sleeve.rotation = Math.atan2(dy, dx) * DEGREES_PER_RADIAN;
      sleeve.scaleX = Math.hypot(dx, dy) / SLEEVE_LENGTH;
      glove.setPosition(position.x - 50, position.y - 40);
      glove.scaleX = i === 0 ? 1 : -1;
      glove.order = 3;
    }
  }
}
