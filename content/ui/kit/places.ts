/** Types for the place of a part within its component. */
export type Point = [x: number, y: number];
export type Area = [x: number, y: number, width: number, height: number];
