/** The inputs of the controls. Each changes one word of the address. */
import { type Address, writeAddress } from "../address";
import { html } from "../html";

const row = (title: string, ...content: HTMLElement[]) =>
  html("div", { className: "row" }, html("span", { title }, title), html("div", {}, ...content));

/** Links for several values, of which one is chosen; `values` may give each a label. Links can also be opened and copied. */
export function choices(
  title: string,
  address: Address,
  word: string,
  values: string[] | Record<string, string>,
  start = "",
) {
  const shown = Array.isArray(values) ? values.map((value) => [value, value]) : Object.entries(values);
  const now = address[word] ?? start;
  return row(
    title,
    ...shown.map(([value, text]) => link(text, { ...address, [word]: value }, now === value)),
  );
}

/** Links that switch several values on and off; the address joins them with commas. */
export function multiChoice(title: string, address: Address, word: string, values: string[]) {
  const on = (address[word] ?? "").split(",").filter(Boolean);
  const links = values.map((value) => {
    const isOn = on.includes(value);
    const next = isOn ? on.filter((one) => one !== value) : [...on, value];
    return link(value, { ...address, [word]: next.join() }, isOn);
  });
  return values.length ? row(title, ...links) : "";
}

export const onOff = (title: string, address: Address, word: string) =>
  link(title, { ...address, [word]: address[word] === "1" ? "0" : "1" }, address[word] === "1");

export const link = (text: string, address: Address, isOn = false) =>
  html("a", { href: writeAddress(address), textContent: text, className: isOn ? "on" : "" });

export const textInput = (title: string, address: Address, name: string, start: string) =>
  row(title, html("textarea", { name, value: address[name] ?? start, rows: 1, spellcheck: false }));

export const sliderInput = (
  title: string,
  address: Address,
  name: string,
  [min, max, step]: [number, number, number],
  start: number,
) => {
  const value = address[name] ?? `${start}`;
  const shown = html("output", { textContent: value });
  const slider = html("input", { type: "range", name, min: `${min}`, max: `${max}`, step: `${step}`, value });
  slider.addEventListener("input", () => {
    shown.textContent = slider.value;
  });
  return row(title, slider, shown);
};
