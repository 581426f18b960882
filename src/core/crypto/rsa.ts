/** RSA with PKCS#1 v1.5 padding, for texts shorter than the key. */
import { bytesToHex, hexToBytes, randomBytes } from "@noble/hashes/utils.js";
import { fromBase64 } from "./base64";

/** What a sealed message begins with: 0, 2, at least eight bytes of chance, 0. */
const PADDING = 11;

export function rsaEncrypt(message: Uint8Array, publicKey: string) {
  const [modulus, exponent] = keyNumbers(publicKey);
  const size = lengthOf(modulus);
  if (message.length > size - PADDING) throw new Error("The text is too long for this key");
  const block = randomBytes(size).map((byte) => byte || 1);
  block.set([0, 2]);
  block.set([0, ...message], size - message.length - 1);
  return toBytes(power(toNumber(block), exponent, modulus), size);
}

export function rsaDecrypt(sealed: Uint8Array, privateKey: string) {
  const [, modulus, , exponent] = keyNumbers(privateKey);
  const block = toBytes(power(toNumber(sealed), exponent, modulus), lengthOf(modulus));
  const end = block.indexOf(0, 2);
  if (block[0] !== 0 || block[1] !== 2 || end < PADDING - 1)
    throw new Error("This text was not sealed for this key");
  return block.subarray(end + 1);
}

/** The numbers of a key, in order: modulus and exponent of a public one; version, modulus, exponent, secret of a private one. */
function keyNumbers(pem: string) {
  const body = /-----BEGIN (?:RSA )?(?:PUBLIC|PRIVATE) KEY-----([\w+/=\s]+)-----END/.exec(pem);
  if (!body) throw new Error("This is no PEM key");
  return numbersIn(fromBase64(body[1]));
}

const [INTEGER, BITS, BYTES] = [2, 3, 4];

/**
 * The integers of the innermost list. A key may be wrapped into a second list that names its kind: then it lies there in
 * a string of bits or bytes.
 */
function numbersIn(der: Uint8Array): bigint[] {
  const [list] = partsOf(der);
  const parts = partsOf(list.content);
  const wrapped = parts.find(({ kind }) => kind === BITS || kind === BYTES);
  if (wrapped) return numbersIn(wrapped.content.subarray(wrapped.kind === BITS ? 1 : 0));
  return parts.filter(({ kind }) => kind === INTEGER).map(({ content }) => toNumber(content));
}

/** The parts one after another in a piece of DER: a kind, a length and as many bytes. */
function partsOf(der: Uint8Array) {
  const parts: { kind: number; content: Uint8Array }[] = [];
  for (let at = 0; at + 1 < der.length; ) {
    const kind = der[at];
    // Lengths from 128 on are written in more bytes, and their number comes first.
    const more = der[at + 1] > 127 ? der[at + 1] - 128 : 0;
    const start = at + 2 + more;
    const length = more ? Number(toNumber(der.subarray(at + 2, start))) : der[at + 1];
    parts.push({ kind, content: der.subarray(start, start + length) });
    at = start + length;
  }
  return parts;
}

const toNumber = (bytes: Uint8Array) => BigInt(`0x${bytesToHex(bytes)}`);
const toBytes = (number: bigint, size: number) => hexToBytes(number.toString(16).padStart(size * 2, "0"));
/** In bytes. */
const lengthOf = (number: bigint) => Math.ceil(number.toString(16).length / 2);

function power(base: bigint, exponent: bigint, modulus: bigint) {
  let result = BigInt(1);
  for (const bit of exponent.toString(2)) {
    result = (result * result) % modulus;
    if (bit === "1") result = (result * base) % modulus;
  }
  return result;
}
