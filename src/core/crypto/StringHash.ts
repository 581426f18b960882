/** Hash of a text: a signed number of 32 bits. It must never change, because saves are signed with it. */
export class StringHash {
  static Get(text: string) {
    let hash = 0;
    for (let i = 0; i < text.length; i++) hash = (Math.imul(hash, 31) + text.charCodeAt(i)) | 0;
    return hash;
  }
}
