/** A buff without any effect. It shows which functions each kind of buff has. */
export class DefaultBuff {
  static readonly buffName = "DefaultBuff";

  /** Called when the buff is added; `renewed` is the new record if the entity already had this buff. */
  static BuffInit(_world: unknown, _entity: unknown, _buff: unknown, _renewed: unknown) {}
  /** Called in every fixed step, which takes `seconds`. */
  static BuffUpdate(_world: unknown, _entity: unknown, _buff: unknown, _seconds: number) {}
  /** Called when the buff ends. */
  static BuffDispose(_world: unknown, _entity: unknown, _buff: unknown, _seconds: number) {}
}
