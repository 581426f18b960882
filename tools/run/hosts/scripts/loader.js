// The game reads the flags once, when it begins, so they come first. All libraries are inside the game's own script. So is,
// in our own app, the bridge to its shell: there the game starts it before it works out the flags.
GameGlobal.screenOrientation = "portrait";
require("./flags.js");
require("./pack.js");
require("./noboat.js");
