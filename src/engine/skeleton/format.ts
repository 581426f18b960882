/**
 * Format of skeleton files: pieces of one picture are shown in slots, which hang on joints. The file lies beside its picture
 * under the same name: `Role1_Dandan.json`, `Role1_Dandan.png`. People are skeletons, and so is all scenery that moves.
 */
export interface SkeletonFile {
  /** Pixels of the picture per unit of the skeleton. */
  scale: number;
  /** Pieces by name: their rectangle on the picture (pixels), and their upper left corner relative to the joint (units). */
  pieces: Record<string, [x: number, y: number, width: number, height: number, left: number, top: number]>;
  /** Pieces that lie on the picture of another skeleton, and that picture's url. */
  shared?: { picture: string; pieces: SkeletonFile["pieces"] };
  /**
   * Joints (bones), parents before their children; the first one is the root. x and y are relative to the parent.
   * `stiff`: the joint moves and turns with its parent, but isn't scaled with it.
   */
  joints: { name: string; parent?: string; x: number; y: number; stiff?: true }[];
  /**
   * Slots, back to front; each shows one piece at a time.
   * `light`: drawn with additive blending. `readable`: not mirrored with the skeleton.
   * `along` names two or three joints: the picture, drawn hanging straight down from the first one, is bent along them, so
   * that an arm has no seam at its elbow.
   * `when`: a condition for `Skeleton.updateConditions`; the slot is only visible while it holds.
   */
  slots: {
    name: string;
    joint: string;
    light?: true;
    readable?: true;
    along?: string[];
    when?: string;
  }[];
  /** Skins by name: which piece replaces which. "default" replaces none. */
  skins: Record<string, Record<string, string>>;
  clips: Record<string, ClipFile>;
}

export interface ClipFile {
  seconds: number;
  /** The piece that each slot shows, for the whole clip or from a time (seconds) on. Slots that aren't named are empty. */
  show: Record<string, string | [at: number, piece: string | null][]>;
  /** Keyframes of the joints' movements, relative to where the joints were drawn. */
  joints: Record<string, Partial<Record<JointMove, Key[]>>>;
  /** Keyframes of the slots' opacity, 0 to 1. */
  alpha?: Record<string, Key[]>;
  /**
   * Names of clips that are played on top of this one, each in a loop of its own length: breath, blinks, habits. Their
   * movements are added, and a piece that they show replaces this clip's piece in the same slot.
   */
  with?: string[];
}

/** Values of a joint that can be animated: x and y in units, turn in degrees clockwise, the sizes as factors. */
export type JointMove = "x" | "y" | "turn" | "sizeX" | "sizeY";
/** A keyframe: time in seconds, value, and the interpolation to the next key, which is eased if left out. */
export type Key = [at: number, value: number, way?: "straight" | "jump"];
