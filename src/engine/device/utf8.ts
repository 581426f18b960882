/** Converts texts to UTF-8 and back, for script engines without TextEncoder and TextDecoder. */

/** By the number of bytes of a character: the leading bits of its first byte, and the lowest code point that needs them all. */
const leadBytes = [0, 0, 0xc0, 0xe0, 0xf0];
const minCodes = [0, 0, 0x80, 0x800, 0x10000];
/** Code point that replaces characters that can't be decoded or encoded. */
const REPLACEMENT_CODE = 0xfffd;
const isSurrogate = (code: number) => code >= 0xd800 && code < 0xe000; // half of a surrogate pair

export class Utf8Encoder {
  encode(text = "") {
    const bytes: number[] = [];
    for (const character of text) {
      const codePoint = character.codePointAt(0) ?? 0;
      const code = isSurrogate(codePoint) ? REPLACEMENT_CODE : codePoint;
      const size = code < 0x80 ? 1 : code < 0x800 ? 2 : code < 0x10000 ? 3 : 4;
      bytes.push(leadBytes[size] | (code >> (6 * (size - 1))));
      for (let left = size - 2; left >= 0; left--) bytes.push(0x80 | ((code >> (6 * left)) & 0x3f));
    }
    return Uint8Array.from(bytes);
  }
}

/** Characters that are joined to a text in one call: engines refuse calls with too many arguments. */
const MAX_CODES_PER_CALL = 8192;

export class Utf8Decoder {
  private readonly fatal: boolean;

  constructor(_ = "utf-8", { fatal = false } = {}) {
    this.fatal = fatal;
  }

  decode(bytes: Uint8Array) {
    let text = "";
    let codes: number[] = [];
    for (let at = 0; at < bytes.length; ) {
      const { code, size } = decodeCharacter(bytes, at);
      if (code === REPLACEMENT_CODE && size === 0 && this.fatal)
        throw new TypeError("This is no text in UTF-8");
      if (at > 0 || code !== 0xfeff) codes.push(code); // skips the byte order mark
      at += size || 1;
      if (codes.length < MAX_CODES_PER_CALL && at < bytes.length) continue;
      text += String.fromCodePoint(...codes);
      codes = [];
    }
    return text;
  }
}

/** Decodes the character that begins at a byte; its size is 0 if the bytes are invalid. */
function decodeCharacter(bytes: Uint8Array, at: number) {
  const leadByte = bytes[at];
  if (leadByte < 0x80) return { code: leadByte, size: 1 };
  const size = leadByte >= 0xf0 ? 4 : leadByte >= 0xe0 ? 3 : 2;
  let code = leadByte - leadBytes[size];
  for (let i = 1; i < size; i++) {
    if ((bytes[at + i] & 0xc0) !== 0x80) return { code: REPLACEMENT_CODE, size: 0 };
    code = (code << 6) | (bytes[at + i] & 0x3f);
  }
  const isValid = code >= minCodes[size] && code <= 0x10ffff && !isSurrogate(code);
  return isValid ? { code, size } : { code: REPLACEMENT_CODE, size: 0 };
}
