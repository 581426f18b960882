import { type Sprite, Texture, TextureSource } from "pixi.js";
import { expect, test, vi } from "vitest";
import { button, component, pages, part, text, transition } from "../../../content/ui/author";
import { bound } from "../../../src/toolkit/bound";
import type { PackageFile } from "../../../src/toolkit/format";
import { addPackage, addPage, findPicture } from "../../../src/toolkit/library";
import { Packages } from "../../../src/toolkit/Packages";
import { Button, Component, Picture, PictureLoader, type ProgressBar } from "../../../src/toolkit/widgets";
import { png } from "../png";
import { at, open, pass, start, zipped } from "./testScreens";

const small = { id: "smallpak", name: "Small" };

test.each([
  [
    "is truncated",
    zipped(small).slice(0, -30),
    /res\/A.zip is no UI package that can be read: its end is missing/,
  ],
  ["has another version", zipped({ ...small, version: 99 }), /res\/A.zip .*version 99/],
  ["lacks a page", zipped({ ...small, pages: ["A_atlas0.png"] }), /res\/A.zip: .*A_atlas0.png is missing/],
])("the error for a package that %s names the package", (_, zip, message) => {
  expect(() => Packages.add(zip, {}, "res/A.zip")).toThrow(message);
});

test("a package is loaded with the atlas pages beside it", async () => {
  const device = start({});
  const files: Record<string, Uint8Array> = {
    "res/Small.zip": zipped({ ...small, pages: ["a.png"] }),
    "res/a.png": png(8, 8),
  };
  device.readFile = async (url) => files[url] ?? Promise.reject(new Error(`${url} isn't there`));
  await Packages.load("res/Small.zip");
  await expect(Packages.load("res/Other.zip")).rejects.toThrow("res/Other.zip isn't there");
  delete files["res/a.png"];
  files["res/Again.zip"] = zipped({ ...small, pages: ["b.png"] });
  await expect(Packages.load("res/Again.zip")).rejects.toThrow("res/b.png isn't there");
});

const WindowSource = button("Window", [100, 50], { m_info: text("", [0, 0]) });
const DialogSource = component("Dialog", [720, 1280], {
  m_c1: pages("0", "1"),
  m_window: part(WindowSource, [0, 0]),
  m_show: transition(),
});

test("a bound class has its controllers, children and transitions as members, also those of its children", () => {
  start({
    Window: { kind: "button", children: { info: { kind: "text", look: {} } } },
    Dialog: {
      controllers: [{ name: "c1", pages: ["0", "1"] }],
      children: { window: { kind: "component", look: { url: at("Window") } } },
      transitions: { show: { tracks: [] } },
    },
  });
  class Window extends bound<typeof WindowSource>(Button, "Test", "Window", at("Window")) {}
  class Dialog extends bound<typeof DialogSource>(Component, "Test", "Dialog", at("Dialog")) {}
  for (const one of [Window, Dialog]) Packages.register(one.URL, one);
  const dialog = Dialog.createInstance();
  dialog.m_c1.page = "1";
  dialog.m_window.m_info.text = "好";
  expect([dialog.controllers[0].index, dialog.m_show.playing]).toEqual([1, false]);
  expect(dialog.m_window).toBeInstanceOf(Window);
});

test("a branch replaces pictures and components by its variants", () => {
  start({ Start: {} });
  const size: [number, number] = [10, 10];
  const picture = { name: "sign", size, page: 0, frame: [0, 0, 10, 10], scale: 1 } as const;
  const empty = { kind: "component", controllers: [], children: [], transitions: [] } as const;
  const file = {
    ...{ ...small, pages: ["a.png"] },
    pictures: { sign: { ...picture, branches: { EN: "signEn" } }, signEn: { ...picture, size: [30, 10] } },
    components: {
      home: { ...empty, name: "Home", size, branches: { TT: "homeTt" } },
      homeTt: { ...empty, name: "HomeTT", size: [99, 10] },
    },
  } as unknown as PackageFile;
  Packages.add(zipped(file), { "a.png": Texture.WHITE });
  const widths = () => {
    const sign = new Picture();
    sign.url = "ui://Small/sign";
    return [sign.width, Packages.createByUrl("ui://smallpakhome").width];
  };
  expect(widths()).toEqual([10, 10]);
  Packages.setBranch("EN");
  expect(widths()).toEqual([30, 10]);
  Packages.setBranch("TT");
  expect(widths()).toEqual([10, 99]);
  Packages.setBranch("");
});

test("a loader shows the last picture that was set, in whatever order they are loaded; a missing one is blank", async () => {
  const device = start({});
  const give: Record<string, (bytes: Uint8Array | null) => void> = {};
  device.readFile = (url) =>
    new Promise((resolve, reject) => {
      give[url] = (bytes) => (bytes ? resolve(bytes) : reject(new Error(url)));
    });
  const loader = new PictureLoader();
  loader.setSize(60, 60);
  const sprite = () => loader.node.children[0] as Sprite;
  const arrive = async (url: string, bytes: Uint8Array | null) => {
    give[url](bytes);
    await new Promise((done) => setTimeout(done));
  };
  loader.url = "slow.png";
  loader.url = "quick.png";
  await arrive("quick.png", png(100, 50));
  await arrive("slow.png", png(100, 50));
  expect(sprite().texture.source.label).toBe("quick.png");
  expect([sprite().y, sprite().width, sprite().height]).toEqual([15, 60, 30]);
  loader.fit = "cover";
  expect([sprite().x, sprite().width, sprite().height]).toEqual([-30, 120, 60]);
  const warn = vi.spyOn(console, "warn").mockImplementation(() => {});
  loader.url = "missing.png";
  expect(sprite().texture).toBe(Texture.EMPTY);
  await arrive("missing.png", null);
  expect(warn).toHaveBeenCalledOnce();
  loader.url = "ui://Test/dot";
  expect(sprite().texture.width).toBe(40);
  loader.url = "";
  expect(sprite().texture).toBe(Texture.EMPTY);
});

test("a picture appears when its atlas page is loaded, and keeps no reference to widgets that showed it", () => {
  start({});
  const file: PackageFile = {
    ...small,
    pages: ["a.png"],
    components: {},
    pictures: { leaf: { name: "Leaf", page: 0, frame: [0, 0, 8, 8], size: [8, 8], scale: 1 } },
  };
  addPackage(file, [null]);
  const picture = Object.assign(new Picture(), { url: `ui://${small.id}leaf` });
  const { texture } = findPicture(picture.url) ?? { texture: Texture.EMPTY };
  const page = new Texture({ source: new TextureSource({ width: 8, height: 8 }) });
  picture.dispose();
  addPage(small.id, 0, page);
  expect([texture.source === page.source, texture.listenerCount("update")]).toEqual([true, 0]);
});

test("a progress bar shows its value, at once or animated, and is full above its maximum", () => {
  start({
    Bar: {
      kind: "progress",
      size: [200, 20],
      children: { bar: { kind: "box", look: { width: 180, height: 10 } } },
    },
  });
  const bar = open("Bar") as ProgressBar;
  const seen = () => bar.children[0].width;
  bar.max = 50;
  bar.value = 25;
  expect(seen()).toBe(90);
  bar.moveTo(50, 1);
  pass(500);
  expect([bar.value, seen()]).toEqual([50, expect.closeTo(135)]);
  pass(600);
  expect(seen()).toBe(180);
  bar.value = 70;
  bar.width = 220;
  expect([bar.value, seen()]).toEqual([70, 200]);
});
