/** What the pictures with differences share. Each part of one has two looks: as the brochure has it, and as it is. */
import type { Parts } from "../shapes";

export const PICTURE = { width: 680, height: 442 };
export type Area = [x: number, y: number, width: number, height: number];

/** Gives one of two looks of a part, by its number. Numbers begin with 1. */
export type Look = <T>(part: number, brochure: T, truth: T) => T;
export interface Exam {
  draw(look: Look): Parts;
  /** Where each part differs. They begin at even places, so that the dots of two pictures lie on each other. */
  parts: Area[];
}

/** All as in the brochure, but for those that are named. */
export const looks =
  (...real: number[]): Look =>
  (part, brochure, truth) =>
    real.includes(part) ? truth : brochure;
