/** Fills the index of all items, with its search and its arrow keys. */
import { type Address, kindOf, writeAddress } from "../address";
import { html } from "../html";
import { contents } from "./contents";

/** Returns a function that marks the item of an address as the current one. */
export function openIndex(nav: Element, frame: HTMLIFrameElement) {
  const [search, list] = nav.children as unknown as [HTMLInputElement, HTMLElement];
  for (const { kind, title, names } of contents) {
    const links = names.map(([name, short]) =>
      html("a", { href: writeAddress({ [kind]: name }), textContent: short, title: name }),
    );
    list.append(
      html("details", {}, html("summary", {}, title, html("small", {}, `${names.length}`)), ...links),
    );
  }
  const groups = [...list.querySelectorAll("details")];
  const links = [...list.querySelectorAll("a")];
  let current: HTMLAnchorElement | undefined;

  search.oninput = () => {
    const words = search.value.toLowerCase().split(" ");
    for (const link of links) link.hidden = !words.every((word) => link.hash.toLowerCase().includes(word));
    for (const group of groups) {
      group.hidden = !group.querySelector("a:not([hidden])");
      group.open = Boolean(search.value) || group.contains(current ?? null);
    }
  };

  const onKeyDown = (event: KeyboardEvent) => {
    const step = { ArrowDown: 1, ArrowRight: 1, ArrowUp: -1, ArrowLeft: -1 }[event.key];
    const isWriting = /INPUT|TEXTAREA/.test((event.target as Element).tagName) && event.target !== search;
    const isInWord = event.target === search && search.value && /Left|Right/.test(event.key);
    if (!step || isWriting || isInWord) return;
    event.preventDefault();
    const found = links.filter((link) => !link.hidden);
    const at = current ? found.indexOf(current) : -1;
    found[(at + step + found.length) % found.length]?.click();
  };
  addEventListener("keydown", onKeyDown);
  frame.addEventListener("load", () => frame.contentWindow?.addEventListener("keydown", onKeyDown));

  return (address: Address) => {
    const kind = kindOf(address);
    const isShown = (link: HTMLAnchorElement) =>
      kind && link.hash === writeAddress({ [kind]: address[kind] });
    current?.classList.remove("on");
    current = links.find(isShown) ?? links.find((link) => kind && link.hash.startsWith(`#${kind}=`));
    current?.classList.add("on");
    const group = current?.closest("details");
    if (group) group.open = true;
    current?.scrollIntoView({ block: "nearest" });
  };
}
