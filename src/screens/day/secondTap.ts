/** ms after which a tap is meant for what has just come; an earlier one was the second of two quick taps on what was there. */
export const SECOND_TAP = 300;
