/** What is said of guests on several screens. */
import { Text_Count, TextB_StrColor } from "../../core/toolbox/text";
import type { HeroRow } from "../../data/tables/rows";
import { textOf } from "../../rules/text/variants";
import { GameHelper } from "../../ui/GameHelper";

const speech = /“(.+?)”/;

/** Letters in a line of a speech bubble. */
const LINE = 8;

/** The first thing that he says in the table: nobody else would say it. */
export const sentenceOf = ({ Info }: HeroRow) => GameHelper.InTwoLines(speech.exec(Info)?.[1] ?? "", LINE);
/** As soon as he is won. */
export const greetingOf = ({ ID }: HeroRow) => GameHelper.InTwoLines(textOf(`Won_${ID}`), LINE);
export const headacheOf = ({ ID }: HeroRow) => textOf(`Headache_${ID}`);
/** Who he is, without it. */
export const aboutHim = ({ Info }: HeroRow) => Info.split("“")[0];

/** "最多再抽五次", for rich texts: most come sooner. */
export const drawsLeft = (draws: number) =>
  `${draws > 1 ? "最多" : ""}再抽${TextB_StrColor(`${Text_Count(draws)}次`, "#b5301a")}`;
