/** ms in which nobody has read what has just come: a tap is still meant for what was there before, or for nothing. */
export const UNREAD = 300;
