/** Shows the shared parts in all their states, and what the toolkit can do, for those who build screens. It is no part of the game. */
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
