/**
 * Reads and writes the address of the gallery, which says all that it shows:
 * `#component=BaseUI/DialogUI&m_c1=1&size=720x1558&bare=1`. The first word names an item, the others say how it is shown.
 */

/** Kinds of items that the gallery shows. */
export const kinds = ["component", "story", "skeleton", "people", "picture", "sound", "font"] as const;
export type Kind = (typeof kinds)[number];
export type Address = Readonly<Record<string, string>>;

export const readAddress = (hash: string): Address => Object.fromEntries(new URLSearchParams(hash.slice(1)));

/** Encodes only what links don't allow, so that "/" and Chinese letters stay readable. */
export const writeAddress = (address: Address) =>
  `#${Object.entries(address)
    .map(([name, value]) => `${name}=${encodeURI(value).replace(/[#&+]/g, encodeURIComponent)}`)
    .join("&")}`;

export const kindOf = (address: Address) => kinds.find((kind) => kind in address);

/** Background of an item unless the address names one; sounds and fonts have none. */
export const defaultGround: Partial<Record<Kind, string>> = {
  component: "paper",
  skeleton: "paper",
  people: "Beach_Day",
  picture: "checked",
};
