/** A group of cards, compared by equality. */
export class CardGroup {
  static readonly MAX_CARDS = 8;

  constructor(readonly list: unknown[] = []) {}

  /** Whether both groups contain the same card. */
  IsHaveMatch(other: CardGroup) {
    return this.list.some((card) => other.list.includes(card));
  }
}
