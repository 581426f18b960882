/** Creates elements of the page: `html("a", { href: "#x" }, "Text")`. */
export function html<K extends keyof HTMLElementTagNameMap>(
  tag: K,
  properties: Partial<NoInfer<HTMLElementTagNameMap[K]>> = {},
  ...children: (Node | string)[]
): HTMLElementTagNameMap[K] {
  const element = document.createElement(tag);
  Object.assign(element, properties);
  element.append(...children);
  return element;
}
