/** How things are looked at: on which ground, and in a window of which shape. */
import { type Address, type Kind, usualGround } from "../address";
import { grounds } from "../catalogue";
import { choices, link, onOff } from "./inputs";

/** The design, and today's phones. */
const SIZES = ["720x1280", "720x1558", "720x1640"];

export function viewControls(kind: Kind, address: Address) {
  const ground = usualGround[kind];
  return [
    ...(ground ? [choices("ground", address, "ground", grounds, ground)] : []),
    ...(kind === "component" || kind === "people" ? [choices("window", address, "size", SIZES)] : []),
    ...(kind === "component" ? [onOff("touch areas", address, "touch")] : []),
    Object.assign(link("alone ↗", { ...address, bare: "1" }), { target: "_blank" }),
  ];
}
