/** The shadow under everything that stands on the ground. */
import { ellipse } from "../art/shapes";

export const SHADOW = { width: 120, height: 26 };

export const shadow = ellipse(60, 13, 58, 11.6, "#2b1405", 0, 'opacity="0.24"');
