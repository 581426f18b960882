/** How large amounts are written. By itself, since it brings a library that a game of small ones does without. */
import { BigNumberTools } from "../numbers/BigNumberTools";

/** 1299 is 1.29K. */
export const GoldTransition = (amount: number | string | null | undefined, _flag = false, digits = 2) =>
  BigNumberTools.converStr(amount, digits);
