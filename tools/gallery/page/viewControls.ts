/** The controls for the background and the window size. */
import { type Address, defaultGround, type Kind } from "../address";
import { grounds } from "../catalogue";
import { choices, link, onOff } from "./inputs";

/** The design size, and those of current phones. */
const SIZES = ["720x1280", "720x1558", "720x1640"];

export function viewControls(kind: Kind, address: Address) {
  const ground = defaultGround[kind];
  return [
    ...(ground ? [choices("ground", address, "ground", grounds, ground)] : []),
    ...(kind === "component" || kind === "people" ? [choices("window", address, "size", SIZES)] : []),
    ...(kind === "component" ? [onOff("touch areas", address, "touch")] : []),
    Object.assign(link("alone ↗", { ...address, bare: "1" }), { target: "_blank" }),
  ];
}
