/** Names of the input axes and keys. */
export const InputNames = {
  HorizontalAxis: "Horizontal",
  VerticalAxis: "Vertical",
  /** A key that types no character. */
  JumpBtn: "F8",
};
