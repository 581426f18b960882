/** The gallery's page; or, with `bare` in the address, one thing alone. */
import { readAddress } from "./address";

if (readAddress(location.hash).bare) (await import("./alone/alone")).showAlone();
else (await import("./page/page")).openPage();
