/** Exact arithmetic with numbers of any size, and short notation such as 12.5K. */
import { BigNumber } from "bignumber.js";

type Amount = number | string | BigNumber;

/** Digits after the decimal point, where a function has no parameter for them. Divisions are cut off there. */
const DECIMAL_PLACES = 10;
const Decimal = BigNumber.clone({ DECIMAL_PLACES });

export class BigNumberTools {
  /** Units, one for every three digits. An amount with more digits than there are units is shown as 999.9zz. */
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

  /**
   * Short text of an amount: at most three digits before the decimal point, and `digits` after it, cut off and not
   * rounded. Amounts below 1000 are shown without a fraction, unless `keepDecimals` is true.
   */
  static converStr(value: Amount | null | undefined, digits = 1, keepDecimals = false): string {
    if (value === null || value === undefined) return "0";
    const amount = BigNumberTools.toBigNumber(value);
    if (amount.lt(0)) return `-${BigNumberTools.converStr(amount.negated(), digits, keepDecimals)}`;
    const whole = amount.toFixed().split(".")[0];
    const digitCount = whole.length;
    if (digitCount <= 3) return keepDecimals && !amount.isInteger() ? amount.toFixed(digits) : whole;
    if (digitCount > BigNumberTools.UNITS.length) return `999.${"9".repeat(Math.min(digits, 9))}zz`;
    const head = digitCount % 3 || 3;
    return `${whole.slice(0, head)}.${whole.slice(head, head + digits)}${BigNumberTools.UNITS[(digitCount - head) / 3]}`;
  }

  // All results are plain decimal texts, never with an exponent.
  static add(a: Amount, b: Amount) {
    return BigNumberTools.toBigNumber(a).plus(b).toFixed();
  }
  static sub(a: Amount, b: Amount) {
    return BigNumberTools.toBigNumber(a).minus(b).toFixed();
  }
  static mul(a: Amount, b: Amount, places = DECIMAL_PLACES) {
    return BigNumberTools.toBigNumber(a).times(b).decimalPlaces(places).toFixed();
  }
  static div(a: Amount, b: Amount) {
    return BigNumberTools.toBigNumber(a).div(b).toFixed(DECIMAL_PLACES);
  }
  /** Exact for whole exponents; for others the result has the precision of a JavaScript number. */
  static pow(a: Amount, b: Amount, places = DECIMAL_PLACES) {
    const [base, exponent] = [a, b].map(BigNumberTools.toBigNumber);
    const power = exponent.isInteger() ? base.pow(exponent) : new Decimal(Number(base) ** Number(exponent));
    return power.toFixed(places);
  }
  /** Remainder of a division. */
  static mod(a: Amount, b: Amount) {
    return BigNumberTools.toBigNumber(a).mod(b);
  }
  /** Above 0 when a is greater, below 0 when b is greater. */
  static compare(a: Amount, b: Amount) {
    return BigNumberTools.toBigNumber(a).comparedTo(b);
  }
  static round(value: Amount, mode: BigNumber.RoundingMode = BigNumber.ROUND_HALF_UP) {
    return BigNumberTools.toBigNumber(value).integerValue(mode).toFixed();
  }
}
