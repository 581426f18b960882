/** Formats large amounts. In a file of its own, because it needs a library that the small mini-games do without. */
import { BigNumberTools } from "../numbers/BigNumberTools";

/** Shortens an amount: 1299 becomes "1.29K". */
export const GoldTransition = (amount: number | string | null | undefined, _flag = false, digits = 2) =>
  BigNumberTools.converStr(amount, digits);
