// The host runs this first. Its module loader becomes the global `loadLib`, which brings up all else.
if (typeof GameGlobal === "undefined") globalThis.GameGlobal = globalThis;
GameGlobal.loadLib = require;
require("./loader.js");
