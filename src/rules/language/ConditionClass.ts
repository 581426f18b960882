/** What a class must offer to be a condition of the rule language. */
export interface ConditionClass {
  /** The word that calls it. */
  readonly Name: string;
  /** `target` is whom the text is about: a survivor or an item, or "". */
  Matching(name: string, argument: string, target: string): boolean;
  /** Whether an argument is well formed; it says what isn't. */
  Check?(argument: string): boolean;
}

/** What `${Name(key)}` reads. */
export type ValueReader = (key: string, target: string) => unknown;
export type ConditionWord = readonly [condition: ConditionClass, read?: ValueReader];
