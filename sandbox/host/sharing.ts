/** Shows the card that a friend would get. Whoever shares leaves the game for as long as that takes. */
import type { HostRecorder, HostServices, ShareContent } from "../../src/platform/HostServices";
import { leave, menu, note } from "./capsule";
import { button, element } from "./layer";
import { wanted } from "./wanted";

/** What a friend opens: the same game, for somebody else. */
function linkFor(query: string) {
  const host = new URLSearchParams(location.search).get("host");
  const search = new URLSearchParams({ ...(host && { host }), player: `${wanted.player}friend` });
  return `${location.pathname}?${search}&${query}`;
}

type Answers = Pick<Parameters<HostServices["shareAppMessage"]>[0], "success" | "fail" | "cancel">;

/** WeChat has an answer of its own for it; elsewhere it is a failure, and says which. */
const cancel = ({ fail, cancel }: Answers) =>
  wanted.host === "wechat" ? cancel?.() : fail?.({ errMsg: "shareAppMessage:cancel" });

/** Who comes back has sent it. */
function share({ title, imageUrl, query }: ShareContent, answers: Answers) {
  const picture = Object.assign(new Image(200), { src: imageUrl, onerror: () => picture.remove() });
  const card = Object.assign(element("a", "朋友打开它"), { href: linkFor(query), target: "_blank" });
  const end = (words: string, tell: () => void) =>
    button(words, () => {
      tell();
      back();
    });
  const ends = [
    end("不发了", () => cancel(answers)),
    end("没发出去", () => answers.fail?.({ errMsg: "shareAppMessage:fail" })),
  ];
  const content = [...(imageUrl ? [picture] : []), element("b", title), card, ...ends];
  const back = leave(["转发给朋友", ...content], () => answers.success?.({}));
}

export const shareAppMessage: HostServices["shareAppMessage"] = ({
  success,
  fail,
  cancel: no,
  ...content
}) => {
  const answers = { success, fail, cancel: no };
  if (!("channel" in content)) return share(content, answers);
  const end = (tell: () => void) => () => {
    back();
    tell();
  };
  const publish = button(
    "发布",
    end(() => success?.({})),
  );
  const stop = button(
    "不发了",
    end(() => cancel(answers)),
  );
  const back = leave([`发布录像 ${content.extra.videoPath}`, publish, stop]);
};

/** Films nothing, but says where the film would be. */
export function getGameRecorderManager(): HostRecorder {
  let onStop = (_: { videoPath: string }) => {};
  let began = 0;
  return {
    start: () => {
      began = Date.now();
      note("开始录屏");
    },
    stop: () => {
      note("录屏结束");
      onStop({ videoPath: `film-${Math.round((Date.now() - began) / 1000)}s.mp4` });
    },
    onStop: (listen) => {
      onStop = listen;
    },
    onError() {},
    onInterruptionBegin() {},
    onInterruptionEnd() {},
  };
}

export const onShareAppMessage: HostServices["onShareAppMessage"] = (content) => {
  menu.share = () => share(content(), {});
};
