/** Exports all helper functions that `Tools` offers. */
export * from "./amounts";
export * from "./clearSave";
export * from "./gold";
export * from "./hostName";
export * from "./lists";
export * from "./playerName";
export * from "./popups";
export * from "./random";
export * from "./text";
export * from "./time";
export * from "./widgets";
