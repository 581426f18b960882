/** Advertisements that pay nobody: a video that counts down, and boxes where banners would be. */
import type {
  HostBanner,
  HostGrid,
  HostInterstitial,
  HostServices,
  HostVideo,
} from "../../src/platform/HostServices";
import { button, element, lay, show, shutter } from "./layer";
import { answer, moodOf } from "./wanted";

const SECONDS = 5;

const listeners = <What extends unknown[]>() => {
  const all: ((...what: What) => void)[] = [];
  return {
    add: (listen: (...what: What) => void) => void all.push(listen),
    call: (...what: What) => {
      for (const listen of all) listen(...what);
    },
  };
};

/** Plays it, and tells how it ended: null when it broke off. */
export function playVideo(onEnd: (isWatched: boolean | null) => void) {
  let left = SECONDS;
  const end = (isWatched: boolean | null) => {
    clearInterval(timer);
    cover.remove();
    onEnd(isWatched);
  };
  const clock = element("b", String(left));
  const whole = button("看完", () => end(true), "main");
  const cover = show(
    "all video",
    "激励视频",
    clock,
    whole,
    button("关掉", () => end(left <= 0)),
  );
  const timer = setInterval(() => {
    left--;
    clock.textContent = String(Math.max(left, 0));
    if (moodOf("video") === "broken" && left < SECONDS - 1) end(null);
  }, 1000);
}

export function createRewardedVideoAd({ adUnitId }: { adUnitId: string }): HostVideo {
  const [loaded, failed, closed] = [
    listeners(),
    listeners<[unknown]>(),
    listeners<[{ isEnded: boolean }?]>(),
  ];
  let isLoaded = false;
  const error = { errCode: 1004, errMsg: `no ad for ${adUnitId}` };
  const load = () =>
    new Promise<void>((done, fail) => {
      const good = () => {
        isLoaded = true;
        loaded.call();
        done();
      };
      const bad = () => {
        failed.call(error);
        fail(error);
      };
      answer("video", good, bad, good);
    });
  load().catch(() => {}); // hosts fetch the first one by themselves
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

/** Xiaomi's tells all by its events, and has something to say of a video only when it was watched. */
export function createQuietVideoAd(unit: { adUnitId: string }): HostVideo {
  const ad = createRewardedVideoAd(unit);
  const quietly = (run: HostVideo["load"]) => () => void run()?.catch(() => {});
  return {
    ...ad,
    load: quietly(ad.load),
    show: quietly(ad.show),
    onClose: (listen) => ad.onClose((result) => (result?.isEnded ? listen({}) : listen())),
  };
}

type Wanted = Parameters<HostServices["createBannerAd"]>[0];

/** The game says where it is to be; it is as high as a third of its width, whatever was asked for. */
export function createBannerAd(wanted: Wanted): HostBanner {
  const { width } = wanted.style;
  const height = width / 3.5;
  return banner(wanted, height, { ...wanted.style, realWidth: width, realHeight: height });
}
/** Douyin's is higher, and says so when it has come. */
export function createResizingBannerAd(wanted: Wanted): HostBanner {
  const { width } = wanted.style;
  const height = (width * 9) / 16;
  const ad = banner(wanted, height, { ...wanted.style });
  return { ...ad, onResize: (listen) => ad.onLoad(() => setTimeout(listen, 50, { width, height })) };
}
function banner({ adUnitId }: Wanted, height: number, style: HostBanner["style"]): HostBanner {
  const [loaded, failed] = [listeners(), listeners<[unknown]>()];
  const box = show("ad", adUnitId);
  const look = shutter(box);
  const place = () => lay(box, { ...style, height });
  look.hide();
  place();
  answer("banner", loaded.call, () => failed.call({ errCode: 1004, errMsg: `no ad for ${adUnitId}` }));
  return {
    style: new Proxy(style, {
      set(target, name, value) {
        Reflect.set(target, name, value);
        place();
        return true;
      },
    }),
    ...look,
    destroy: () => box.remove(),
    onLoad: loaded.add,
    onError: failed.add,
  };
}

/** As large as its unit is, wherever the game wants it. */
export function createCustomAd({ adUnitId, style }: Parameters<HostServices["createCustomAd"]>[0]): HostGrid {
  const [loaded, failed] = [listeners(), listeners<[unknown]>()];
  const box = show("ad", adUnitId);
  const look = shutter(box);
  look.hide();
  lay(box, { ...style, width: adUnitId.endsWith("s") ? 288 : 60, height: 80 });
  answer("banner", loaded.call, () => failed.call({ errCode: 1004, errMsg: `no ad for ${adUnitId}` }));
  return { ...look, onLoad: loaded.add, onError: failed.add };
}

export function createInterstitialAd({ adUnitId }: { adUnitId: string }): HostInterstitial {
  const [loaded, failed] = [listeners(), listeners<[unknown]>()];
  return {
    load: async () => loaded.call(),
    show: async () => {
      const cover = show(
        "all video",
        `插屏广告 ${adUnitId}`,
        button("关掉", () => cover.remove()),
      );
    },
    onLoad: loaded.add,
    onError: failed.add,
  };
}
