/** What the game calls its axes and keys. */
export const InputNames = {
  HorizontalAxis: "Horizontal",
  VerticalAxis: "Vertical",
  /** Writes no letter. */
  JumpBtn: "F8",
};
