/** RSA encryption with PKCS#1 v1.5 padding, for texts shorter than the key. */
import { bytesToHex, hexToBytes, randomBytes } from "@noble/hashes/utils.js";
import { fromBase64 } from "./base64";

/** Length of the padding before an encrypted message: the bytes 0 and 2, at least eight random bytes, and 0. */
const MIN_PADDING_LENGTH = 11;

export function rsaEncrypt(message: Uint8Array, publicKey: string) {
  const [modulus, exponent] = readKey(publicKey);
  const size = byteLengthOf(modulus);
  if (message.length > size - MIN_PADDING_LENGTH) throw new Error("The text is too long for this key");
  const block = randomBytes(size).map((byte) => byte || 1);
  block.set([0, 2]);
  block.set([0, ...message], size - message.length - 1);
  return toBytes(powerModulo(toNumber(block), exponent, modulus), size);
}

export function rsaDecrypt(encrypted: Uint8Array, privateKey: string) {
  const [, modulus, , exponent] = readKey(privateKey);
  const block = toBytes(powerModulo(toNumber(encrypted), exponent, modulus), byteLengthOf(modulus));
  const end = block.indexOf(0, 2);
  if (block[0] !== 0 || block[1] !== 2 || end < MIN_PADDING_LENGTH - 1)
    throw new Error("This text was not sealed for this key");
  return block.subarray(end + 1);
}

/**
 * Numbers of a PEM key, in order: modulus and exponent of a public key; version, modulus, public and private exponent
 * of a private key.
 */
function readKey(pem: string) {
  const body = /-----BEGIN (?:RSA )?(?:PUBLIC|PRIVATE) KEY-----([\w+/=\s]+)-----END/.exec(pem);
  if (!body) throw new Error("This is no PEM key");
  return readIntegers(fromBase64(body[1]));
}

/** Type bytes in the DER format. */
const [INTEGER, BITS, BYTES] = [2, 3, 4];

/**
 * Integers of the innermost list in a DER text. A key may be wrapped in a second list that names its kind; then the
 * inner list is stored as a bit string or byte string.
 */
function readIntegers(der: Uint8Array): bigint[] {
  const [list] = readParts(der);
  const parts = readParts(list.content);
  const wrapped = parts.find(({ kind }) => kind === BITS || kind === BYTES);
  if (wrapped) return readIntegers(wrapped.content.subarray(wrapped.kind === BITS ? 1 : 0));
  return parts.filter(({ kind }) => kind === INTEGER).map(({ content }) => toNumber(content));
}

/** Splits DER data into its parts. Each consists of a type byte, a length and that many bytes of content. */
function readParts(der: Uint8Array) {
  const parts: { kind: number; content: Uint8Array }[] = [];
  for (let position = 0; position + 1 < der.length; ) {
    const kind = der[position];
    // Lengths from 128 on take several bytes, and the first byte tells how many.
    const lengthBytes = der[position + 1] > 127 ? der[position + 1] - 128 : 0;
    const start = position + 2 + lengthBytes;
    const length = lengthBytes ? Number(toNumber(der.subarray(position + 2, start))) : der[position + 1];
    parts.push({ kind, content: der.subarray(start, start + length) });
    position = start + length;
  }
  return parts;
}

const toNumber = (bytes: Uint8Array) => BigInt(`0x${bytesToHex(bytes)}`);
const toBytes = (number: bigint, size: number) => hexToBytes(number.toString(16).padStart(size * 2, "0"));
const byteLengthOf = (number: bigint) => Math.ceil(number.toString(16).length / 2);

function powerModulo(base: bigint, exponent: bigint, modulus: bigint) {
  let result = BigInt(1);
  for (const bit of exponent.toString(2)) {
    result = (result * result) % modulus;
    if (bit === "1") result = (result * base) % modulus;
  }
  return result;
}
