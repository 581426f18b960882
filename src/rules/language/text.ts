/** How texts of the rule language are taken apart. Nothing is trimmed: a blank belongs to the word beside it. */

/** The same texts are read hundreds of times a day: each is taken apart once. Some are put together, so they can't all stay. */
export function remembered<Parts extends object | null>(takeApart: (text: string) => Parts) {
  const known = new Map<string, Parts>();
  return (text: string) => {
    const before = known.get(text);
    if (before !== undefined) return before;
    const parts = takeApart(text);
    if (known.size === 20_000) known.clear();
    known.set(text, parts);
    return parts;
  };
}

/** `Name(argument)`; an argument may hold such calls itself. */
export const ParseFun = remembered((text): readonly [name: string, argument: string] => {
  const open = text.indexOf("(");
  const close = text.lastIndexOf(")");
  return open < 0 || close < open ? ["", ""] : [text.slice(0, open), text.slice(open + 1, close)];
});

/** The text on both sides of a sign; what follows a second one is left out. */
export interface Halves<Sign extends string> {
  sign: Sign;
  key: string;
  value: string;
}
const halves = <Sign extends string>(text: string, sign: Sign): Halves<Sign> => {
  const [key, value] = text.split(sign);
  return { sign, key, value };
};

/** Splits a comparison at the first of the signs that it holds anywhere, wherever the others stand. */
export function splitAtFirst<Sign extends string>(text: string, signs: readonly Sign[]) {
  const sign = signs.find((each) => text.includes(each));
  return sign === undefined ? null : halves(text, sign);
}

/** The same for comparisons that are read again and again. */
export const splitterAt = <Sign extends string>(signs: readonly Sign[]) =>
  remembered((text) => splitAtFirst(text, signs));

/** Splits a change at each of the signs that it holds, in the order of the signs: effects do all of them. */
export function splitAtEach<Sign extends string>(text: string, signs: readonly Sign[]) {
  return signs.filter((sign) => text.includes(sign)).map((sign) => halves(text, sign));
}
