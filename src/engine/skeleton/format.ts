/**
 * The skeleton file: pieces of one picture, shown in slots that hang on joints. It lies beside its picture, under the
 * same name: `Role1_Dandan.json`, `Role1_Dandan.png`. People are skeletons, and so is all scenery that moves.
 */
export interface SkeletonFile {
  /** Dots of the picture by unit of the skeleton. */
  scale: number;
  /** By name: x, y, width, height on the picture (dots), and its upper left corner seen from its joint (units). */
  pieces: Record<string, [x: number, y: number, width: number, height: number, left: number, top: number]>;
  /** More of them, which another skeleton's picture has already: its url, and where they lie on it. */
  shared?: { picture: string; pieces: SkeletonFile["pieces"] };
  /**
   * Parents before their children; the first one is the root. Places are seen from the parent's joint.
   * `stiff`: goes and turns with its parent, but keeps its own size when the parent is squeezed.
   */
  joints: { name: string; parent?: string; x: number; y: number; stiff?: true }[];
  /**
   * Back to front. `light` is added to what lies behind. `readable` isn't mirrored with the skeleton.
   * `along` names two or three joints: the picture, drawn hanging straight down from the first one, is bent softly
   * along them, so that an arm has no seam at its elbow. `when` has words for whoever shows the skeleton: it is only there
   * while he says that they hold.
   */
  slots: {
    name: string;
    joint: string;
    light?: true;
    readable?: true;
    along?: string[];
    when?: string;
  }[];
  /** What a skin shows in place of a piece. "default" changes nothing. */
  skins: Record<string, Record<string, string>>;
  clips: Record<string, ClipFile>;
}

export interface ClipFile {
  seconds: number;
  /** What a slot shows: one piece for the whole clip, or a new one at each time. Slots not named are empty. */
  show: Record<string, string | [at: number, piece: string | null][]>;
  /** What a joint does, on top of its rest place; joints not named rest. */
  joints: Record<string, Partial<Record<JointMove, Key[]>>>;
  /** How much of a slot is seen, 0 to 1. */
  alpha?: Record<string, Key[]>;
  /**
   * Clips that run along with it, each round after round in its own time: breath, blinks, habits. Their moves come on
   * top, and where they show a piece it covers the clip's own.
   */
  with?: string[];
}

/** x and y in units, turn in degrees, the sizes as factors. */
export type JointMove = "x" | "y" | "turn" | "sizeX" | "sizeY";
/** Seconds and value; between two keys the value goes over softly, unless the first says "straight" or "jump". */
export type Key = [at: number, value: number, way?: "straight" | "jump"];
