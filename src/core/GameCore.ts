/** The running game, as everybody reaches it. */
export class GameCore {
  /** [0, 1): the chance that all rules draw with. */
  static Random() {
    return Math.random();
  }
}
