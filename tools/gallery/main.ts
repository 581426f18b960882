/** Opens the gallery's page; with `bare` in the address only the viewer, which the page has in a frame. */
import { readAddress } from "./address";

if (readAddress(location.hash).bare) (await import("./viewer/viewer")).openViewer();
else (await import("./page/page")).openPage();
