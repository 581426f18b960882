import { afterEach, expect, test } from "vitest";
import { setUpConfig } from "../../../../src/core/config/MyGameConfig";
import { ModuleCenter } from "../../../../src/core/modules/ModuleCenter";
import { engine } from "../../../../src/engine/Engine";
import { openHome, pass, tap } from "./home";

afterEach(() => setUpConfig({}));

test("switches for music and sounds take effect at once, and are saved", async () => {
  const { ui } = await openHome();
  const { AudioModule } = ModuleCenter;
  const heard = () => AudioModule.isMusicOn && !engine.sound.music.muted;
  tap(ui.GetUI("CoverUI").view?.m_settingBtn);
  pass(500);
  const screen = ui.GetUI("SettingView");
  const shown = () => [screen.view?.m_MusicSet.page, screen.view?.m_SoundSet.page];
  expect(shown()).toEqual(["on", "on"]);

  tap(screen.view?.m_n209);
  expect(heard()).toBe(false);
  tap(screen.view?.m_soundBtn);
  tap(screen.view?.m_soundBtn);
  tap(screen.view?.m_soundBtn);
  expect(shown()).toEqual(["off", "off"]);
  expect(engine.storage.get("Music")).toBe("false");

  tap(screen.view?.m_closeBtn);
  expect(screen.isShown).toBe(false);
  ui.ShowUI("SettingView");
  expect(shown()).toEqual(["off", "off"]);
});

test.each([
  ["a web page", {}, []],
  ["WeChat", { wx: {} }, []],
  ["QQ", { qq: {} }, []],
  ["our own app", { nativeRuntime: { os: "iOS" as const } }, ["feedback"]],
])("in %s the settings show no button without a function", async (_, host, wanted) => {
  const { ui } = await openHome();
  const opened: string[] = [];
  const jsCallNative_OpenUserFeedbackCallback = () => void opened.push("feedback");
  setUpConfig({ ...host, jsCallNative_OpenUserFeedbackCallback });
  ui.ShowUI("SettingView");
  pass(500);
  const { view } = ui.GetUI("SettingView");
  for (const button of [view?.m_feedbackBtn, view?.m_Btn1]) if (button?.node.visible) tap(button);
  expect(opened).toEqual(wanted);
});
