/** Enciphers texts so that OpenSSL can read them, and reads what OpenSSL wrote. */
import { cbc } from "@noble/ciphers/aes.js";
import { md5 } from "@noble/hashes/legacy.js";
import { concatBytes, utf8ToBytes } from "@noble/hashes/utils.js";
import { fromBase64, toBase64 } from "./base64";
import { rsaDecrypt, rsaEncrypt } from "./rsa";

const HEAD = utf8ToBytes("Salted__");
const SALT = 8;

export class CryptoUtil {
  /** As `openssl enc -aes-256-cbc -md md5 -a -A` does: each time another text. */
  static AES_Encrypt(text: string, passphrase: string) {
    // It must differ from text to text, but needn't be secret; not every host has a better source of chance.
    const salt = Uint8Array.from({ length: SALT }, () => Math.random() * 256);
    return toBase64(concatBytes(HEAD, salt, cipher(passphrase, salt).encrypt(utf8ToBytes(text))));
  }

  /** Throws when the passphrase is wrong or the text is damaged, as far as that shows. */
  static AES_Decrypt(text: string, passphrase: string) {
    const bytes = fromBase64(text);
    const start = HEAD.length + SALT;
    if (!HEAD.every((byte, i) => bytes[i] === byte)) throw new Error("This text was not enciphered by us");
    return read(cipher(passphrase, bytes.subarray(HEAD.length, start)).decrypt(bytes.subarray(start)));
  }

  /** Keys are PEM texts. */
  static RSA_Encrypt(text: string, publicKey: string) {
    return toBase64(rsaEncrypt(utf8ToBytes(text), publicKey));
  }
  static RSA_Decrypt(text: string, privateKey: string) {
    return read(rsaDecrypt(fromBase64(text), privateKey));
  }
}

const read = (bytes: Uint8Array) => new TextDecoder("utf-8", { fatal: true }).decode(bytes);

/** OpenSSL's way from a passphrase to key and starting block: MD5 upon MD5. */
function cipher(passphrase: string, salt: Uint8Array) {
  const seed = concatBytes(utf8ToBytes(passphrase), salt);
  const first = md5(seed);
  const second = md5(concatBytes(first, seed));
  return cbc(concatBytes(first, second), md5(concatBytes(second, seed)));
}
