/** Simulated advertisements: a video that counts down, and boxes in place of banners. */
import type {
  HostBanner,
  HostGrid,
  HostInterstitial,
  HostServices,
  HostVideo,
} from "../../src/platform/HostServices";
import { failureOf, simulateAnswer } from "./options";
import { addBox, createButton, createElement, setPosition, visibilityOf } from "./overlay";

const VIDEO_SECONDS = 5;

const createEvent = <Values extends unknown[]>() => {
  const listeners: ((...values: Values) => void)[] = [];
  return {
    add: (listener: (...values: Values) => void) => void listeners.push(listener),
    call: (...values: Values) => {
      for (const listener of listeners) listener(...values);
    },
  };
};

/** Plays a simulated video. `onEnd` gets whether it was watched to its end; null if it broke off. */
export function playVideo(onEnd: (isWatched: boolean | null) => void) {
  let secondsLeft = VIDEO_SECONDS;
  const end = (isWatched: boolean | null) => {
    clearInterval(timer);
    cover.remove();
    onEnd(isWatched);
  };
  const clock = createElement("b", String(secondsLeft));
  const watchButton = createButton("看完", () => end(true), "main");
  const cover = addBox(
    "all video",
    "激励视频",
    clock,
    watchButton,
    createButton("关掉", () => end(secondsLeft <= 0)),
  );
  const timer = setInterval(() => {
    secondsLeft--;
    clock.textContent = String(Math.max(secondsLeft, 0));
    if (failureOf("video") === "broken" && secondsLeft < VIDEO_SECONDS - 1) end(null);
  }, 1000);
}

export function createRewardedVideoAd({ adUnitId }: { adUnitId: string }): HostVideo {
  const [loaded, failed, closed] = [
    createEvent(),
    createEvent<[unknown]>(),
    createEvent<[{ isEnded: boolean }?]>(),
  ];
  let isLoaded = false;
  const error = { errCode: 1004, errMsg: `no ad for ${adUnitId}` };
  const load = () =>
    new Promise<void>((done, fail) => {
      const succeed = () => {
        isLoaded = true;
        loaded.call();
        done();
      };
      const refuse = () => {
        failed.call(error);
        fail(error);
      };
      simulateAnswer("video", succeed, refuse, succeed);
    });
  load().catch(() => {}); // real hosts load the first video by themselves
  return {
    load,
    show: async () => {
      if (!isLoaded) throw error;
      isLoaded = false;
      playVideo((isEnded) =>
        isEnded === null ? failed.call({ errMsg: "broke off" }) : closed.call({ isEnded }),
      );
    },
    onLoad: loaded.add,
    onError: failed.add,
    onClose: closed.add,
  };
}

/**
 * Like Xiaomi's video: `load` and `show` return nothing and report by events, and `onClose` gets a result only when the
 * video was watched.
 */
export function createQuietVideoAd(unit: { adUnitId: string }): HostVideo {
  const ad = createRewardedVideoAd(unit);
  const withoutPromise = (run: HostVideo["load"]) => () => void run()?.catch(() => {});
  return {
    ...ad,
    load: withoutPromise(ad.load),
    show: withoutPromise(ad.show),
    onClose: (listener) => ad.onClose((result) => (result?.isEnded ? listener({}) : listener())),
  };
}

type BannerOptions = Parameters<HostServices["createBannerAd"]>[0];

/** Banner whose height is fixed by its width, whatever the game has asked for. */
export function createBannerAd(options: BannerOptions): HostBanner {
  const { width } = options.style;
  const height = width / 3.5;
  return createBannerBox(options, height, { ...options.style, realWidth: width, realHeight: height });
}
/** Like Douyin's banner: higher, and reports its size by `onResize` after loading. */
export function createResizingBannerAd(options: BannerOptions): HostBanner {
  const { width } = options.style;
  const height = (width * 9) / 16;
  const ad = createBannerBox(options, height, { ...options.style });
  return { ...ad, onResize: (listener) => ad.onLoad(() => setTimeout(listener, 50, { width, height })) };
}
function createBannerBox(
  { adUnitId }: BannerOptions,
  height: number,
  style: HostBanner["style"],
): HostBanner {
  const [loaded, failed] = [createEvent(), createEvent<[unknown]>()];
  const box = addBox("ad", adUnitId);
  const visibility = visibilityOf(box);
  const updatePosition = () => setPosition(box, { ...style, height });
  visibility.hide();
  updatePosition();
  simulateAnswer("banner", loaded.call, () =>
    failed.call({ errCode: 1004, errMsg: `no ad for ${adUnitId}` }),
  );
  return {
    style: new Proxy(style, {
      set(target, name, value) {
        Reflect.set(target, name, value);
        updatePosition();
        return true;
      },
    }),
    ...visibility,
    destroy: () => box.remove(),
    onLoad: loaded.add,
    onError: failed.add,
  };
}

/** Grid of icons. */
export function createCustomAd({ adUnitId, style }: Parameters<HostServices["createCustomAd"]>[0]): HostGrid {
  const [loaded, failed] = [createEvent(), createEvent<[unknown]>()];
  const box = addBox("ad", adUnitId);
  const visibility = visibilityOf(box);
  visibility.hide();
  setPosition(box, { ...style, height: 80 });
  simulateAnswer("banner", loaded.call, () =>
    failed.call({ errCode: 1004, errMsg: `no ad for ${adUnitId}` }),
  );
  return { ...visibility, onLoad: loaded.add, onError: failed.add };
}

export function createInterstitialAd({ adUnitId }: { adUnitId: string }): HostInterstitial {
  const [loaded, failed] = [createEvent(), createEvent<[unknown]>()];
  return {
    load: async () => loaded.call(),
    show: async () => {
      const cover = addBox(
        "all video",
        `插屏广告 ${adUnitId}`,
        createButton("关掉", () => cover.remove()),
      );
    },
    onLoad: loaded.add,
    onError: failed.add,
  };
}
