/** The first bytes of a PNG file of that size: where nothing is drawn, nobody reads on. */
export function png(width: number, height: number) {
  const file = new Uint8Array(24);
  file.set([..."\x89PNG\r\n\x1a\n\0\0\0\rIHDR"].map((letter) => letter.charCodeAt(0)));
  const view = new DataView(file.buffer);
  view.setUint32(16, width);
  view.setUint32(20, height);
  return file;
}
