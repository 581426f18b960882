import { afterEach, expect, test, vi } from "vitest";
import { KeyboardCarried, MiniGame_HasLinke } from "../../../src/rules/linke";
import { beginRun, item, leaveRun, thing } from "./run";

afterEach(() => {
  vi.restoreAllMocks();
  leaveRun();
});

test("at home Linke plays with the keyboard of the camp, and outside only with his own", () => {
  const { main, units } = beginRun({ people: ["Linke"], tables: { ItemData: [item("KeyBoard")] } });
  const look = () => [MiniGame_HasLinke(), KeyboardCarried()];
  expect(look()).toEqual([true, false]);
  main.ware.items = [thing("KeyBoard")];
  expect(look()).toEqual([true, true]);
  units[0].isOutside = 1;
  expect(look()).toEqual([false, false]);
  units[0].bag = ["KeyBoard"];
  expect(look()).toEqual([false, true]);
});
