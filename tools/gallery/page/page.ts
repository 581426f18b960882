/** The gallery's page: an index, the viewer in a frame, and the controls of the shown item. */
import { type Address, kindOf, readAddress, writeAddress } from "../address";
import { contents } from "./contents";
import { controlsFor } from "./controls";
import { openIndex } from "./openIndex";
import { viewControls } from "./viewControls";

const find = <E extends Element>(selector: string) => document.querySelector(selector) as E;

export function openPage() {
  document.body.append(find<HTMLTemplateElement>("template").content);
  document.body.className = "gallery";
  const frame = find<HTMLIFrameElement>("iframe");
  const [header, panel] = [find("header"), find("aside")];
  const markShown = openIndex(find("nav"), frame);

  /** The frame is a page like this one, with `bare` in its address. */
  const show = (address: Address) => {
    const hash = writeAddress({ ...address, bare: "1" });
    const inner = frame.contentWindow;
    if (!frame.src) frame.src = `gallery.html${hash}`;
    else if (inner?.location.hash === hash)
      inner.dispatchEvent(new Event("hashchange")); // shows it again
    else inner?.location.replace(hash);
  };

  const follow = async () => {
    const address = readAddress(location.hash);
    const kind = kindOf(address);
    if (!kind) return location.replace(writeAddress({ [contents[0].kind]: contents[0].names[0][0] }));
    show(address);
    markShown(address);
    document.title = `${address[kind]} · Gallery`;
    const { hash } = location;
    const controls = await controlsFor(kind, address);
    if (hash !== location.hash) return; // another item was chosen meanwhile
    header.replaceChildren(...viewControls(kind, address));
    panel.replaceChildren(...controls);
  };

  addEventListener("hashchange", follow);
  document.addEventListener("click", ({ target }) => {
    const link = (target as Element).closest("a");
    if (link?.hash && link.hash === location.hash) show(readAddress(link.hash));
  });
  // Text inputs and sliders change the address and all links in place: new controls would lose the focus.
  panel.addEventListener("input", ({ target }) => {
    const { name, value } = target as HTMLInputElement;
    const withValue = (hash: string) => writeAddress({ ...readAddress(hash), [name]: value });
    history.replaceState(null, "", withValue(location.hash));
    for (const link of document.querySelectorAll<HTMLAnchorElement>("header a, aside a"))
      link.hash = withValue(link.hash);
    show(readAddress(location.hash));
  });
  void follow();
}
