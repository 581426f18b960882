/**
 * Tells which files of a package a host uploads. Its developer tool shows the others too, but phones don't get them. For
 * hosts whose list isn't known, that of WeChat is used.
 */
const UPLOADED_ENDINGS =
  /\.(ani|atlas|bin|bmp|ccz|cer|csv|dae|dbbin|dbmv|dds|etc|fbx|fnt|gif|gz|jpe?g|js|json|ktx|lani|lav|lh|lm|lmani|lmat|lml|ls|lsani|ltc|m4a|mipmaps|mp[34]|mtl|obj|ogg|part|plist|png|prefab|proto|pvr|scene|silk|sk|stl|svg|swf|ttf|txt|wav|xml|zip|3ds)$/;
/** QQ and Xiaomi leave these out. */
const NEWER_ENDINGS = /\.(aac|astc|br|cur|dat|glb|gltf|ico|pkm|skel|wasm)$/;
/** Files for the host itself, or for its tool, which signs the package with them. */
const HOST_FILES = /^(game|manifest|project\.config)\.json$|\.pem$/;

export function isUploaded(platform: string, path: string) {
  if (HOST_FILES.test(path)) return true;
  if (platform === "QQ" && path.endsWith(".json")) return false;
  return UPLOADED_ENDINGS.test(path) || (NEWER_ENDINGS.test(path) && !["QQ", "MI"].includes(platform));
}
