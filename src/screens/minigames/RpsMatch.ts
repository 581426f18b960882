/** Rules of rock, paper, scissors, round after round: which hands are allowed, what the opponent shows, and the score. */
import { GameCore } from "../../ecs/GameCore";
import { RunHelper } from "../../rules/RunHelper";
import { RunKey } from "../../rules/words";

/** The hands that can be shown: rock, paper, scissors. Each beats the one before it, and the first beats the last. */
export const codes = ["R", "P", "S"] as const;
export type Code = (typeof codes)[number];

export const beats = (a: Code, b: Code) => [1, -2].includes(codes.indexOf(a) - codes.indexOf(b));
const codeAfter = (code: Code, steps: number) => codes[(codes.indexOf(code) + steps + 3) % 3];
const drawOne = (list: readonly Code[]) => list[Math.floor(GameCore.Random() * list.length)];

interface Rules {
  /** Points that the winner of a round gets. */
  win: number;
  /** Points that both sides get for a draw. */
  draw: number;
  /** Points with which the player has won the match. */
  winScore1: number;
  /** Points with which the opponent has won the match. */
  winScore2: number;
  /** Points that the player begins with. */
  score1?: number;
  /** The opponent's answer to the player's hand; drawn from all hands when this is missing. */
  AiChoose?(match: RpsMatch, player: Code): Code;
  /** Neither side may show the same hand twice in a row. */
  forbidsRepeats?: true;
}
const plainRules = { win: 1, draw: 0, winScore1: 1, winScore2: 1 };

/**
 * A winning streak: the player keeps the points of earlier matches, and the run's own random numbers decide whether he wins one more.
 */
function streakRules(): Rules {
  const score1 = Number(RunHelper.GetSpValue(RunKey.MiniGame_RPS_Score));
  const isLucky = () => GameCore.Random() < Number(RunHelper.GetSpValue(RunKey.MiniGame_RPS_Chance)) / 100;
  return {
    ...plainRules,
    score1,
    winScore1: score1 + 1,
    AiChoose: (_match, player) => codeAfter(player, isLucky() ? -1 : 1),
  };
}

/** Rules of the events that don't use the plain ones, by event id. */
const rulesByEvent = {
  Qiyu_RPSMatch1_1: streakRules,
  Qiyu_M3_RpsGame: (): Rules => plainRules,
  Qiyu_PirateAttack: (): Rules => ({ ...plainRules, winScore1: 2, winScore2: 2 }),
  Qiyu_RPSMatch2_1: (): Rules => ({
    win: 2,
    draw: 1,
    winScore1: 5,
    winScore2: 5,
    forbidsRepeats: true,
    AiChoose: (match) => match.bestAnswer(),
  }),
};

export type MatchEvent = keyof typeof rulesByEvent;
export const createMatch = (eventId: string) =>
  new RpsMatch(eventId in rulesByEvent ? (eventId as MatchEvent) : "");

export class RpsMatch {
  /** Points of the player. */
  score1: number;
  /** Points of the opponent. */
  score2 = 0;
  /** Hands that were shown in the last round; "" before the first one. */
  playerChoose: Code | "" = "";
  aiChoose: Code | "" = "";
  /** Winner of the last round: 1 for the player, -1 for the opponent, 0 for a draw. */
  winner: 1 | 0 | -1 = 0;
  playerOptionChooseList: readonly Code[] = codes;
  aiOptionChooseList: readonly Code[] = codes;
  private readonly rules: Rules;

  /** `event` is "" for a match with plain rules. */
  constructor(readonly event: MatchEvent | "") {
    this.rules = event ? rulesByEvent[event]() : plainRules;
    this.score1 = this.rules.score1 ?? 0;
  }

  get isOver() {
    return this.hasWon || this.score2 >= this.rules.winScore2;
  }
  /** The player also wins when both sides reach their goal in the same round. */
  get hasWon() {
    return this.score1 >= this.rules.winScore1;
  }

  /** Highest score that one side can end with. */
  get maxScore() {
    const { win, winScore1, winScore2 } = this.rules;
    return Math.max(winScore1, winScore2) + win - 1;
  }

  /** The player's score counts earlier matches, so it says nothing about how this one ended. */
  get isStreak() {
    return this.rules.score1 !== undefined;
  }

  get hasPointsForDraws() {
    return this.rules.draw > 0;
  }

  play(code: Code) {
    this.aiChoose = this.AiChoose(code);
    this.playerChoose = code;
  }
  AiChoose(player: Code): Code {
    return this.rules.AiChoose?.(this, player) ?? drawOne(codes);
  }

  /** Gives points for the hands that were shown, and returns the winner of the round. */
  scoreRound() {
    const { playerChoose: a, aiChoose: b, rules } = this;
    if (!a || !b) return 0;
    if (rules.forbidsRepeats) {
      this.playerOptionChooseList = codes.filter((code) => code !== a);
      this.aiOptionChooseList = codes.filter((code) => code !== b);
    }
    this.winner = a === b ? 0 : beats(a, b) ? 1 : -1;
    const points = this.winner ? rules.win : rules.draw;
    if (this.winner >= 0) this.score1 += points;
    if (this.winner <= 0) this.score2 += points;
    return this.winner;
  }

  /** The hand that wins most often against all hands that the player may show now. */
  bestAnswer(): Code {
    const winsMinusLosses = (code: Code) =>
      this.playerOptionChooseList.reduce(
        (sum, other) => sum + (other === code ? 0 : beats(code, other) ? 1 : -1),
        0,
      );
    const best = Math.max(...this.aiOptionChooseList.map(winsMinusLosses));
    return drawOne(this.aiOptionChooseList.filter((code) => winsMinusLosses(code) === best));
  }
}
