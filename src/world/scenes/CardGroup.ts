/** Cards that lie together. */
export class CardGroup {
  /** With so many a group is full. */
  static readonly MOST = 8;

  constructor(readonly list: unknown[] = []) {}

  /** Both have a card that is the same. */
  IsHaveMatch(other: CardGroup) {
    return this.list.some((card) => other.list.includes(card));
  }
}
