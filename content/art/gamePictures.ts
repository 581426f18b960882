/** How the small games list their pictures: by the name of the file, or by its whole path. */
export type GamePictures = Record<
  string,
  {
    /** SVG text. */
    picture: string;
    /** What of it is painted, with its empty border: x, y, width, height. */
    box: [x: number, y: number, width: number, height: number];
    /** Dots by design pixel, where it isn't the usual number. */
    scale?: number;
  }
>;
