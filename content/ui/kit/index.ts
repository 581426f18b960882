/** The shared parts that all screens are made of. `import { panel, wordButton } from "../kit"`. */
export * from "./bars";
export * from "./buttons";
export * from "./camp";
export * from "./grids";
export * from "./marks";
export * from "./panels";
export * from "./tall";
export * from "./words";
