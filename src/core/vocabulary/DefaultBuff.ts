/** The buff without any effect: what a kind of buff consists of. */
export class DefaultBuff {
  static readonly buffName = "DefaultBuff";

  /** When it is added; `renewed` is the new record when the entity had such a buff already. */
  static BuffInit(_world: unknown, _entity: unknown, _buff: unknown, _renewed: unknown) {}
  /** Every fixed step of `seconds`. */
  static BuffUpdate(_world: unknown, _entity: unknown, _buff: unknown, _seconds: number) {}
  static BuffDispose(_world: unknown, _entity: unknown, _buff: unknown, _seconds: number) {}
}
