/** Shows the shared parts in all their states, for those who build screens. It is no part of the game. */
export { SampleButtons } from "./buttons";
export { SampleGrids } from "./grids";
export { SampleLetters } from "./letters";
export { SampleMarks } from "./marks";
export { SampleSurfaces } from "./surfaces";
