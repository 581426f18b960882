/**
 * What the gallery shows is all in its address: `#component=BaseUI/DialogUI&m_c1=1&size=720x1558&bare=1`. The first word
 * names a thing, all others say how it is shown.
 */

/** What there is to look at and to listen to. */
export const kinds = ["component", "story", "skeleton", "people", "picture", "sound", "font"] as const;
export type Kind = (typeof kinds)[number];
export type Address = Readonly<Record<string, string>>;

export const readAddress = (hash: string): Address => Object.fromEntries(new URLSearchParams(hash.slice(1)));

/** As short as links allow: "/" and Chinese letters stay readable. */
export const writeAddress = (address: Address) =>
  `#${Object.entries(address)
    .map(([name, value]) => `${name}=${encodeURI(value).replace(/[#&+]/g, encodeURIComponent)}`)
    .join("&")}`;

export const kindOf = (address: Address) => kinds.find((kind) => kind in address);

/** On what a thing stands unless the address says; sounds and fonts stand on nothing. */
export const usualGround: Partial<Record<Kind, string>> = {
  component: "paper",
  skeleton: "paper",
  people: "Beach_Day",
  picture: "checked",
};
