/** Controls for the members of a component that code can change, under the names that they have in code. */
import type { ChildFile, ComponentFile } from "../../../src/toolkit/format";
import type { Address } from "../address";
import { componentAt } from "../catalogue";
import { html } from "../html";
import { choices, sliderInput, textInput } from "./inputs";

/** Labels of the values that a transition takes. */
const transitionValues = { 0: "∞", 1: "1×", 3: "3×", stop: "stop" };

/** Numbers of items to choose for a list; at first it has as many as have room. */
const itemCounts = ["0", "1", "2", "5", "20"];

/** `path`: where the component is in the one that is shown, such as "m_window.". */
export function memberControls(
  file: ComponentFile,
  address: Address,
  path = "",
  pages: Record<string, string> = {},
): HTMLElement[] {
  const { controllers, transitions, children } = file;
  return [
    ...controllers.map(({ name, pages: all, start = all[0] }) =>
      choices(`m_${name}`, address, `${path}m_${name}`, all, pages[name] ?? start),
    ),
    ...transitions.flatMap(({ name, tracks }) => {
      const own = `${path}m_${name}`;
      const labelled = tracks.flatMap(({ keys }) => keys.filter(({ label }) => label));
      return [
        choices(`m_${name}`, address, own, transitionValues),
        ...labelled.map(({ label, value }) =>
          textInput(`· ${label}`, address, `${own}.${label}`, `${value}`),
        ),
      ];
    }),
    ...children.flatMap((child) => childControls(child, address, path)),
  ];
}

function childControls({ name, kind, look }: ChildFile, address: Address, path: string): HTMLElement[] {
  const [title, own] = [`m_${name}`, `${path}m_${name}`];
  if (kind === "text" || kind === "rich") return [textInput(title, address, own, look.text ?? "")];
  if (kind === "loader") return [textInput(title, address, own, look.url ?? "")];
  if (kind === "list") return [choices(title, address, own, itemCounts)];
  const part = kind === "component" && componentAt(look.url ?? "");
  if (!part) return [];
  const hasTitle = part.kind !== "component" && part.children.some((child) => child.name === "title");
  const others = part.children.filter((child) => !hasTitle || child.name !== "title");
  const inside = memberControls({ ...part, children: others }, address, `${own}.`, look.pages);
  const first = part.kind === "progress" ? [sliderInput(title, address, own, [0, 100, 1], 60)] : [];
  if (hasTitle) first.push(textInput(title, address, own, look.text ?? ""));
  if (!inside.length) return first;
  return [...first, html("details", {}, html("summary", {}, first.length ? "inside" : title), ...inside)];
}
