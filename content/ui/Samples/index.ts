/**
 * Package of sample pages that show the shared UI parts in all their states, and what the toolkit can do. For
 * developers; it is no part of the game.
 */
export { SampleBars } from "./bars";
export { SampleButtons } from "./buttons";
export { SampleControllers } from "./controllers";
export { SampleEdges } from "./edges";
export { SampleGrids } from "./grids";
export { SampleLetters } from "./letters";
export { SampleLists } from "./lists";
export { SampleMarks } from "./marks";
export { SampleOverlays } from "./overlays";
export { SampleSurfaces } from "./surfaces";
export { inTexts, SampleTexts } from "./texts";
export { SampleTransitions } from "./transitions";
