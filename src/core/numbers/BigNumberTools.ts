/** Amounts of any size: exact arithmetic, and short texts such as 12.5K. */
import { BigNumber } from "bignumber.js";

type Amount = number | string | BigNumber;

/** What a result has after the point where nothing else is said; divisions are cut there. */
const PLACES = 10;
const Decimal = BigNumber.clone({ DECIMAL_PLACES: PLACES });

export class BigNumberTools {
  /** One for every three digits. As long as an amount has at most this many digits, it is shown. */
  static readonly UNITS = [
    "",
    "K",
    "M",
    "B",
    "T",
    ...[..."abcdefghijklmnopqrstuvwxyz"].map((letter) => `a${letter}`),
  ];

  static toBigNumber(value: Amount) {
    return BigNumber.isBigNumber(value) ? value : new Decimal(value);
  }

  /** At most three digits before the point and `digits` after it, cut, not rounded. Small amounts lose their fraction. */
  static converStr(value: Amount | null | undefined, digits = 1, keepDecimals = false): string {
    if (value === null || value === undefined) return "0";
    const amount = BigNumberTools.toBigNumber(value);
    if (amount.lt(0)) return `-${BigNumberTools.converStr(amount.negated(), digits, keepDecimals)}`;
    const whole = amount.toFixed().split(".")[0];
    const length = whole.length;
    if (length <= 3) return keepDecimals && !amount.isInteger() ? amount.toFixed(digits) : whole;
    if (length > BigNumberTools.UNITS.length) return `999.${"9".repeat(Math.min(digits, 9))}zz`;
    const head = length % 3 || 3;
    return `${whole.slice(0, head)}.${whole.slice(head, head + digits)}${BigNumberTools.UNITS[(length - head) / 3]}`;
  }

  // All texts are plain decimals, never with an exponent.
  static add(a: Amount, b: Amount) {
    return BigNumberTools.toBigNumber(a).plus(b).toFixed();
  }
  static sub(a: Amount, b: Amount) {
    return BigNumberTools.toBigNumber(a).minus(b).toFixed();
  }
  static mul(a: Amount, b: Amount, places = PLACES) {
    return BigNumberTools.toBigNumber(a).times(b).decimalPlaces(places).toFixed();
  }
  static div(a: Amount, b: Amount) {
    return BigNumberTools.toBigNumber(a).div(b).toFixed(PLACES);
  }
  /** Exact for whole exponents; all others have the digits of a number. */
  static pow(a: Amount, b: Amount, places = PLACES) {
    const [base, exponent] = [a, b].map(BigNumberTools.toBigNumber);
    const power = exponent.isInteger() ? base.pow(exponent) : new Decimal(Number(base) ** Number(exponent));
    return power.toFixed(places);
  }
  /** The rest of a division. */
  static mod(a: Amount, b: Amount) {
    return BigNumberTools.toBigNumber(a).mod(b);
  }
  /** Above 0 when a is greater, below 0 when b is. */
  static compare(a: Amount, b: Amount) {
    return BigNumberTools.toBigNumber(a).comparedTo(b);
  }
  static round(value: Amount, mode: BigNumber.RoundingMode = BigNumber.ROUND_HALF_UP) {
    return BigNumberTools.toBigNumber(value).integerValue(mode).toFixed();
  }
}
