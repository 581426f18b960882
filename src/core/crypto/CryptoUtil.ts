/** Encrypts and decrypts texts in OpenSSL's format. */
import { cbc } from "@noble/ciphers/aes.js";
import { md5 } from "@noble/hashes/legacy.js";
import { concatBytes, utf8ToBytes } from "@noble/hashes/utils.js";
import { fromBase64, toBase64 } from "./base64";
import { rsaDecrypt, rsaEncrypt } from "./rsa";

const HEADER = utf8ToBytes("Salted__");
const SALT_LENGTH = 8;

export class CryptoUtil {
  /**
   * Gives the same result as `openssl enc -aes-256-cbc -md md5 -a -A`. The result differs each time, since the salt is
   * random.
   */
  static AES_Encrypt(text: string, passphrase: string) {
    // The salt must differ from text to text, but needn't be secret. Not every host has a secure random source.
    const salt = Uint8Array.from({ length: SALT_LENGTH }, () => Math.random() * 256);
    return toBase64(concatBytes(HEADER, salt, createCipher(passphrase, salt).encrypt(utf8ToBytes(text))));
  }

  /** Throws when the passphrase is wrong or the text is damaged, as far as that can be detected. */
  static AES_Decrypt(text: string, passphrase: string) {
    const bytes = fromBase64(text);
    const start = HEADER.length + SALT_LENGTH;
    if (!HEADER.every((byte, i) => bytes[i] === byte)) throw new Error("This text was not enciphered by us");
    return decodeText(
      createCipher(passphrase, bytes.subarray(HEADER.length, start)).decrypt(bytes.subarray(start)),
    );
  }

  /** Keys are given as PEM texts. */
  static RSA_Encrypt(text: string, publicKey: string) {
    return toBase64(rsaEncrypt(utf8ToBytes(text), publicKey));
  }
  static RSA_Decrypt(text: string, privateKey: string) {
    return decodeText(rsaDecrypt(fromBase64(text), privateKey));
  }
}

const decodeText = (bytes: Uint8Array) => new TextDecoder("utf-8", { fatal: true }).decode(bytes);

/** Derives the key and the initial block from a passphrase as OpenSSL does, with repeated MD5. */
function createCipher(passphrase: string, salt: Uint8Array) {
  const seed = concatBytes(utf8ToBytes(passphrase), salt);
  const first = md5(seed);
  const second = md5(concatBytes(first, seed));
  return cbc(concatBytes(first, second), md5(concatBytes(second, seed)));
}
