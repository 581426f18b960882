/** Shows a font in several sizes; the sample text can be edited. */
import { html } from "../html";

const SIZES = [22, 28, 32, 44, 72];
const SAMPLE_TEXT = "今天也没船 0123456789 12:30 ×5 +660 42% ABC abc，。！？《》";

export async function fontPage(path: string) {
  const font = new FontFace("shown", `url(${path})`);
  document.fonts.add(await font.load());
  const sample = (size: number) => {
    const line = html("p", { contentEditable: "plaintext-only" }, SAMPLE_TEXT);
    line.style.fontSize = `${size}px`;
    return [html("small", {}, `${size} px`), line];
  };
  return html("section", { className: "font" }, ...SIZES.flatMap(sample));
}
