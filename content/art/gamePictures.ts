/** Type for the lists of mini-game pictures. Keys are file names, or whole paths. */
export type GamePictures = Record<
  string,
  {
    /** SVG text. */
    picture: string;
    /** Part of the drawing that is rendered, including its empty border: x, y, width, height. */
    box: [x: number, y: number, width: number, height: number];
    /** Pixels of the picture per px of the design, if not the usual number. */
    scale?: number;
  }
>;
