/** Where a part goes, in the component that it stands in. */
export type Point = [x: number, y: number];
export type Area = [x: number, y: number, width: number, height: number];
