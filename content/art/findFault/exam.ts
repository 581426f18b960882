/**
 * Types of the pictures for "spot the difference". Each part of a picture has two looks: as in the brochure, and as it
 * really is.
 */
import type { Parts } from "../shapes";

export const PICTURE = { width: 680, height: 442 };
export type Area = [x: number, y: number, width: number, height: number];

/** Chooses one of a part's two looks by its number. Numbers begin with 1. */
export type Look = <T>(part: number, brochure: T, truth: T) => T;
export interface Exam {
  draw(look: Look): Parts;
  /** Areas of the differing parts. They begin at even coordinates, so that the pixels of both pictures match. */
  parts: Area[];
}

/** Shows the brochure's look, except for the given parts. */
export const looks =
  (...real: number[]): Look =>
  (part, brochure, truth) =>
    real.includes(part) ? truth : brochure;
