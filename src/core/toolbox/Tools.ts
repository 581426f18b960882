/** All small helper functions under one name: `Tools.GetRandomValue(30)`. */
export * as Tools from "./operations";
