/** Texts about guests that several screens share. */
import { Text_Count, TextB_StrColor } from "../../core/toolbox/text";
import type { HeroRow } from "../../data/tables/rows";
import { textOf } from "../../rules/text/variants";
import { GameHelper } from "../../ui/GameHelper";

const quotation = /“(.+?)”/;

/** Characters in a line of a speech bubble. */
const CHARACTERS_PER_LINE = 8;

/** The first quotation in the guest's description. */
export const quoteOf = ({ Info }: HeroRow) =>
  GameHelper.InTwoLines(quotation.exec(Info)?.[1] ?? "", CHARACTERS_PER_LINE);
/** The guest's first words when he is unlocked. */
export const greetingOf = ({ ID }: HeroRow) =>
  GameHelper.InTwoLines(textOf(`Won_${ID}`), CHARACTERS_PER_LINE);
export const weaknessOf = ({ ID }: HeroRow) => textOf(`Headache_${ID}`);
/** The guest's description up to the first quotation. */
export const descriptionOf = ({ Info }: HeroRow) => Info.split("“")[0];

/** Rich text such as "最多再抽五次" ("after five more draws at most"). */
export const drawsLeftText = (draws: number) =>
  `${draws > 1 ? "最多" : ""}再抽${TextB_StrColor(`${Text_Count(draws)}次`, "#b5301a")}`;
