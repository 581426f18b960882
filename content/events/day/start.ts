/** Before the first day: four times the player is asked who comes along; then the first stock lies on the beach. */
import { ChooseType, EventTarget, EventType } from "../../../src/core/vocabulary/events";
import { answer, event, onIslands } from "../author";

/** The two people are filled in when they are shown. */
const whoComes = [1, 2, 3, 4].map((number) =>
  event(
    "StartEventData",
    {
      ID: `StartEvent_SaveMan${number}`,
      Type: EventType.SaveMan,
      ChooseType: ChooseType.Single,
      Target: EventTarget.Main,
      Info: [
        "周到手里有四张体验券，第一张想请谁？尊敬的体验官，另一位会排在下周。",
        "第二张体验券。周到说，两位都很合适，这座岛只合适一位。",
        "第三张体验券。沙滩上有两个人在挥手，挥得都很有礼貌。",
        "最后一张体验券，三天两夜，不含返程。谁来？",
      ][number - 1],
      Mode: onIslands,
    },
    [answer("", ""), answer("", "")],
  ),
);

const stock = event(
  "StartEventData",
  {
    ID: "StartEvent_Stock",
    Type: EventType.StartChoose,
    ChooseType: ChooseType.Auto,
    Target: EventTarget.Main,
    Fun: "Bag(Water+3);Bag(Can+3);Sp(Weather_Next=Sun);Sp(StormDay=Random(10,14))",
    Mode: onIslands,
  },
  [],
);

/** Two of them, which are paid when the run ends. A challenge has an aim of its own. */
const tasks = event(
  "StartEventData",
  {
    ID: "StartEvent_Tasks",
    Type: EventType.StartChoose,
    ChooseType: ChooseType.Auto,
    Target: EventTarget.Main,
    Fun: "CustomEvent(PickTasks)",
    Mode: ["Normal", "Endless"],
  },
  [],
);

export const start = [...whoComes, stock, tasks];
