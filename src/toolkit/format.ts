/**
 * The UI package file: `package.json` in the package's zip, with its atlas pages beside the zip. The content build
 * writes it from `content/ui/`, the toolkit builds objects from it. All places and sizes are design pixels; names
 * have no "m_" here.
 */
export interface PackageFile {
  /** Of the build that wrote it. */
  version?: number;
  id: string;
  name: string;
  /** File names of the atlas pages. */
  pages: string[];
  /** How many of them must be there before the package can be used. Without it, all. */
  first?: number;
  /** By item id. */
  pictures: Record<string, PictureFile>;
  components: Record<string, ComponentFile>;
}

/** The game refuses packages of another version. */
export const PACKAGE_VERSION = 1;

export interface PictureFile {
  name: string;
  size: [width: number, height: number];
  page: number;
  /** Where it lies on the page, in dots, and how many dots a design pixel has. */
  frame: [x: number, y: number, width: number, height: number];
  scale: number;
  /** Its upper left corner within `size`, where empty borders were cut off. */
  at?: [x: number, y: number];
  /** Left, top, right, bottom: borders that keep their size when the picture is stretched. */
  nine?: [left: number, top: number, right: number, bottom: number];
  /** By branch ("EN", "TT"): the id of the picture that takes its place. */
  branches?: Record<string, string>;
}

export type ComponentKind = "component" | "button" | "label" | "progress" | "slider" | "combo";

export interface ComponentFile {
  name: string;
  kind: ComponentKind;
  size: [width: number, height: number];
  controllers: ControllerFile[];
  /** Back to front. */
  children: ChildFile[];
  transitions: TransitionFile[];
  /** Takes touches everywhere in its rectangle; others let them through where no child takes them. */
  solid?: true;
  /** What lies outside its rectangle is cut off. */
  clip?: true;
  /** Each tap of a double one counts; other buttons take both as one. */
  quick?: true;
  branches?: Record<string, string>;
}

export interface ControllerFile {
  name: string;
  pages: string[];
  /** The page at the start: the first one unless said. */
  start?: string;
}

export interface ChildFile {
  name: string;
  kind: "picture" | "loader" | "text" | "rich" | "box" | "list" | "input" | "component";
  look: Look;
  /** By controller and page: what differs from `look` while that page is shown. */
  on?: Record<string, Record<string, Look>>;
  /** By controller: the pages on which it is there at all. Code's own `visible` is another switch. */
  only?: Record<string, string[]>;
  /** What stays the same when the parent changes its size: distances to its edges or its middle. */
  keep?: ("left" | "right" | "top" | "bottom" | "center" | "middle")[];
  /** Its place and size where the parent is as high as most phones; on lower ones they lie evenly between. */
  tall?: Tall;
  /** A sibling: when that moves or grows, this moves along; what lies all round it grows along too. */
  with?: string;
  /** Of a list. */
  list?: ListFile;
}

export type Tall = Pick<Look, "x" | "y" | "width" | "height" | "scaleX" | "scaleY">;

/** Everything that a page or the author can say of a child. Each kind reads what concerns it. */
export interface Look {
  x?: number;
  y?: number;
  width?: number;
  height?: number;
  /** The point that x and y name, in shares of its size: the upper left corner unless said. */
  anchor?: [x: number, y: number];
  /** The point that it is turned and sized round, in shares of its size; 0.5, 0.5 unless said. */
  pivot?: [x: number, y: number];
  scaleX?: number;
  scaleY?: number;
  /** Degrees. */
  turn?: number;
  alpha?: number;
  grey?: boolean;
  touchable?: boolean;
  visible?: boolean;
  /** Of letters and boxes; pictures are multiplied by it. */
  colour?: string;
  /** A picture's or component's address ("ui://" + package id + item id), or a loader's "ui://InGameUI/Coin" or path. */
  url?: string;
  /** How a loader fits its picture into its box. */
  fit?: "inside" | "cover" | "stretch" | "none";
  /** The share of a picture that is shown, from one side: bars and cool-downs. */
  fill?: number;
  fillFrom?: "left" | "right" | "top" | "bottom" | "clock";
  /** Letters. On a button or label: its title. */
  text?: string;
  /** The picture on a button or label. */
  icon?: string;
  font?: "Title" | "Text";
  /** Their height. */
  letters?: number;
  /** From line to line, by the height of the letters: 1.45 unless said. */
  leading?: number;
  spacing?: number;
  align?: "left" | "center" | "right";
  valign?: "top" | "middle" | "bottom";
  /** Width and colour of the dark edge round letters; it is drawn again a little lower. A width of 0 is none. */
  edge?: [width: number, colour: string];
  /** wrap: lines within the width; one: a single line; shrink: one line, squeezed until it fits. */
  lines?: "wrap" | "one" | "shrink";
  /** Of a field to write in: what stands there while it is empty, and how many letters it takes. */
  prompt?: string;
  most?: number;
  /** Round corners of a box. */
  round?: number;
  /** By controller of a component: the page it shows. */
  pages?: Record<string, string>;
}

export interface ListFile {
  /** The component made for each item. */
  item?: string;
  flow: "down" | "right" | "rows" | "columns";
  gap?: [x: number, y: number];
  /** Left, top, right, bottom. */
  border?: [left: number, top: number, right: number, bottom: number];
  scroll?: "down" | "right";
  /** Scrolling comes to rest at multiples of this. */
  page?: number;
}

export interface TransitionFile {
  name: string;
  /** Starts by itself with the component: so many times, 0 for ever. */
  auto?: number;
  tracks: TrackFile[];
}

/**
 * One thing that changes, by time. Numbers and colours go over softly from key to key, and from what is there to a first
 * key later than 0. x and y are added to the place that the child has by itself; "place" sets it; the others replace what
 * was there. "sound" plays a file, "play" a transition of the child.
 */
export interface TrackFile {
  /** A child's name; "" is the component itself. With "page" it is a controller's name. */
  of: string;
  what:
    | "x"
    | "y"
    | "place"
    | "scaleX"
    | "scaleY"
    | "turn"
    | "alpha"
    | "width"
    | "height"
    | "colour"
    | "visible"
    | "text"
    | "url"
    | "fill"
    | "page"
    | "sound"
    | "play";
  keys: KeyFile[];
}
export interface KeyFile {
  /** Seconds. */
  at: number;
  value: number | string | boolean | [number, number];
  /** How it goes on from here; "both" ends softly unless said. */
  ease?: "straight" | "in" | "out" | "both" | "back" | "bounce" | "jump";
  /** Code can set this key's value by this name, before it plays. */
  label?: string;
}
