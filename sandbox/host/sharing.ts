/** Sharing and screen recording. Sharing shows the card that a friend would get, with the game in the background. */
import type { HostRecorder, HostServices, ShareContent } from "../../src/platform/HostServices";
import { logAction, menu, sendToBackground } from "./capsule";
import { options } from "./options";
import { createButton, createElement } from "./overlay";

/** Link of the card: the same game for another player. */
function linkFor(query: string) {
  const host = new URLSearchParams(location.search).get("host");
  const search = new URLSearchParams({ ...(host && { host }), player: `${options.player}friend` });
  return `${location.pathname}?${search}&${query}`;
}

type ResultCallbacks = Pick<Parameters<HostServices["shareAppMessage"]>[0], "success" | "fail" | "cancel">;

/** Reports that the player has cancelled. WeChat calls `cancel`, other hosts `fail` with a message. */
const cancel = ({ fail, cancel }: ResultCallbacks) =>
  options.host === "wechat" ? cancel?.() : fail?.({ errMsg: "shareAppMessage:cancel" });

/** Shows the card. Returning to the game counts as having sent it. */
function share({ title, imageUrl, query }: ShareContent, callbacks: ResultCallbacks) {
  const picture = Object.assign(new Image(200), { src: imageUrl, onerror: () => picture.remove() });
  const card = Object.assign(createElement("a", "朋友打开它"), { href: linkFor(query), target: "_blank" });
  const endButton = (text: string, report: () => void) =>
    createButton(text, () => {
      report();
      returnToGame();
    });
  const endButtons = [
    endButton("不发了", () => cancel(callbacks)),
    endButton("没发出去", () => callbacks.fail?.({ errMsg: "shareAppMessage:fail" })),
  ];
  const content = [...(imageUrl ? [picture] : []), createElement("b", title), card, ...endButtons];
  const returnToGame = sendToBackground(["转发给朋友", ...content], () => callbacks.success?.({}));
}

export const shareAppMessage: HostServices["shareAppMessage"] = ({
  success,
  fail,
  cancel: onCancel,
  ...content
}) => {
  const callbacks = { success, fail, cancel: onCancel };
  if (!("channel" in content)) return share(content, callbacks);
  const endWith = (report: () => void) => () => {
    returnToGame();
    report();
  };
  const publish = createButton(
    "发布",
    endWith(() => success?.({})),
  );
  const stop = createButton(
    "不发了",
    endWith(() => cancel(callbacks)),
  );
  const returnToGame = sendToBackground([`发布录像 ${content.extra.videoPath}`, publish, stop]);
};

/** Records nothing, but reports a file name as if it did. */
export function getGameRecorderManager(): HostRecorder {
  let onStop = (_: { videoPath: string }) => {};
  let startedAt = 0;
  return {
    start: () => {
      startedAt = Date.now();
      logAction("开始录屏");
    },
    stop: () => {
      logAction("录屏结束");
      onStop({ videoPath: `film-${Math.round((Date.now() - startedAt) / 1000)}s.mp4` });
    },
    onStop: (listener) => {
      onStop = listener;
    },
    onError() {},
    onInterruptionBegin() {},
    onInterruptionEnd() {},
  };
}

export const onShareAppMessage: HostServices["onShareAppMessage"] = (content) => {
  menu.share = () => share(content(), {});
};
