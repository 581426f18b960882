/** The game's box of small operations, by the one name that everybody calls them by: `Tools.GetRandomValue(30)`. */
export * as Tools from "./operations";
