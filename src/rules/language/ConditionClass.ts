/** Interface of the conditions of the rule language. */
export interface ConditionClass {
  /** The word that calls the condition in texts. */
  readonly Name: string;
  /** `target` is the id of the survivor or item that the text is about, or "". */
  Matching(name: string, argument: string, target: string): boolean;
  /** Whether an argument is well formed. Problems are logged. */
  Check?(argument: string): boolean;
}

/** Returns the value that `${Name(key)}` stands for. */
export type ValueReader = (key: string, target: string) => unknown;
export type ConditionWord = readonly [condition: ConditionClass, read?: ValueReader];
