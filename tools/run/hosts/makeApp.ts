/**
 * Makes the release for the shell of our own app, on Android and iOS: the web page, which finds the shell's objects in the
 * global scope, with sounds in the format that the app plays.
 */
import { cpSync, mkdirSync, rmSync, writeFileSync } from "node:fs";
import { dirname } from "node:path";
import { makeRelease } from "../release";
import { wavFiles } from "./wav";

export async function makeApp(folder: string, site = "") {
  if (site) cpSync(site, folder, { recursive: true }); // reuses a web release
  const made = site ? { good: true, output: "" } : await makeRelease(folder);
  if (!made.good) return made;
  for (const [path, wave] of Object.entries(wavFiles())) {
    mkdirSync(dirname(`${folder}/${path}`), { recursive: true });
    writeFileSync(`${folder}/${path}`, wave);
  }
  for (const path of ["CDN/Sound", "3DRes/Sound"]) rmSync(`${folder}/${path}`, { recursive: true });
  return made;
}
