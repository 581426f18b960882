/** All that is in the box. */
export * from "./amounts";
export * from "./chance";
export * from "./gold";
export * from "./host";
export * from "./lists";
export * from "./names";
export * from "./popups";
export * from "./text";
export * from "./time";
export * from "./widgets";
