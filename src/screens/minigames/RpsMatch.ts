/** Rock, paper, scissors, round after round: who may play what, what the other side plays, and who has how many points. */
import { GameCore } from "../../ecs/GameCore";
import { RunHelper } from "../../rules/RunHelper";
import { RunKey } from "../../rules/words";

/** Each beats the one before it, and the first one beats the last. */
export const codes = ["R", "P", "S"] as const;
export type Code = (typeof codes)[number];

export const beats = (a: Code, b: Code) => [1, -2].includes(codes.indexOf(a) - codes.indexOf(b));
const after = (code: Code, steps: number) => codes[(codes.indexOf(code) + steps + 3) % 3];
const drawn = (list: readonly Code[]) => list[Math.floor(GameCore.Random() * list.length)];

interface Rules {
  /** Points of a round for its winner, and for both when nobody has won. */
  win: number;
  draw: number;
  /** Points that end it, for the player and for the other side. */
  winScore1: number;
  winScore2: number;
  /** What the player begins with. */
  score1?: number;
  AiChoose?(match: RpsMatch, player: Code): Code;
  /** Nobody may show the same twice in a row. */
  changes?: true;
}
const plain = { win: 1, draw: 0, winScore1: 1, winScore2: 1 };

/** Against somebody who has already lost so often: he decides beforehand how lucky the player is. */
function streak(): Rules {
  const score1 = Number(RunHelper.GetSpValue(RunKey.MiniGame_RPS_Score));
  const isLucky = () => GameCore.Random() < Number(RunHelper.GetSpValue(RunKey.MiniGame_RPS_Chance)) / 100;
  return {
    ...plain,
    score1,
    winScore1: score1 + 1,
    AiChoose: (_match, player) => after(player, isLucky() ? -1 : 1),
  };
}

/** Events with rules of their own, by id. */
const ownRules = {
  Qiyu_RPSMatch1_1: streak,
  Qiyu_M3_RpsGame: (): Rules => plain,
  Qiyu_PirateAttack: (): Rules => ({ ...plain, winScore1: 2, winScore2: 2 }),
  Qiyu_RPSMatch2_1: (): Rules => ({
    win: 2,
    draw: 1,
    winScore1: 5,
    winScore2: 5,
    changes: true,
    AiChoose: (match) => match.bestAnswer(),
  }),
};

export type MatchEvent = keyof typeof ownRules;
export const matchOf = (eventId: string) => new RpsMatch(eventId in ownRules ? (eventId as MatchEvent) : "");

export class RpsMatch {
  score1: number;
  score2 = 0;
  /** Of the last round. */
  playerChoose: Code | "" = "";
  aiChoose: Code | "" = "";
  /** 1 the player, -1 the other side, 0 nobody. */
  winner: 1 | 0 | -1 = 0;
  playerOptionChooseList: readonly Code[] = codes;
  aiOptionChooseList: readonly Code[] = codes;
  private readonly rules: Rules;

  /** Without an event of its own it is a plain one. */
  constructor(readonly event: MatchEvent | "") {
    this.rules = event ? ownRules[event]() : plain;
    this.score1 = this.rules.score1 ?? 0;
  }

  get isOver() {
    return this.hasWon || this.score2 >= this.rules.winScore2;
  }
  /** Also when both sides get there at once. */
  get hasWon() {
    return this.score1 >= this.rules.winScore1;
  }

  /** Points that one side can have in the end. */
  get most() {
    const { win, winScore1, winScore2 } = this.rules;
    return Math.max(winScore1, winScore2) + win - 1;
  }

  /** The player's points are all that he has won before, whatever becomes of this round. */
  get isStreak() {
    return this.rules.score1 !== undefined;
  }

  get sharesDraws() {
    return this.rules.draw > 0;
  }

  play(code: Code) {
    this.aiChoose = this.AiChoose(code);
    this.playerChoose = code;
  }
  AiChoose(player: Code): Code {
    return this.rules.AiChoose?.(this, player) ?? drawn(codes);
  }

  /** Gives the winner of the round. */
  score() {
    const { playerChoose: a, aiChoose: b, rules } = this;
    if (!a || !b) return 0;
    if (rules.changes) {
      this.playerOptionChooseList = codes.filter((code) => code !== a);
      this.aiOptionChooseList = codes.filter((code) => code !== b);
    }
    this.winner = a === b ? 0 : beats(a, b) ? 1 : -1;
    const points = this.winner ? rules.win : rules.draw;
    if (this.winner >= 0) this.score1 += points;
    if (this.winner <= 0) this.score2 += points;
    return this.winner;
  }

  /** Of what it may play, what wins most often against all that the player may play. */
  bestAnswer(): Code {
    const worth = (code: Code) =>
      this.playerOptionChooseList.reduce(
        (sum, other) => sum + (other === code ? 0 : beats(code, other) ? 1 : -1),
        0,
      );
    const best = Math.max(...this.aiOptionChooseList.map(worth));
    return drawn(this.aiOptionChooseList.filter((code) => worth(code) === best));
  }
}
