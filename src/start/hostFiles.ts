/** Where each mini-game host reads the game's files: some lie in its package, all others on the resource server. */
import { MyGameConfig } from "../core/config/MyGameConfig";
import { engine } from "../engine/Engine";

const music = ["3DRes/BGM1.mp3", "3DRes/CoverBgm.mp3"];
const first = ["Scene/", "res/BaseUI.zip", "res/BaseUI_atlas0.png", "res/Title.woff2", "res/Text.woff2"];
/** The part of the package that these hosts keep back until the start asks for it. */
const later = "3DRes/";

const hosts: Partial<Record<string, { packaged: string[]; said: string[] }>> = {
  QQ: { packaged: [...music, "3DRes/res/", "res/items", later, ...first], said: ["qq设置白名单"] },
  WECHAT: { packaged: ["Scene/", "items", "res/", later, "settings.json"], said: ["微信设置白名单"] },
  TT: { packaged: ["Scene/", "res/", "settings.json"], said: ["抖音设置白名单"] },
  OPPO: {
    packaged: [...music, "3DRes/res/InGameUI_atlas", later, ...first],
    said: ["Oppo加载cdn和白名单", "Oppo白名单已设置"],
  },
  VIVO: {
    packaged: [...music, "GameData/", "3DRes/res/InGameUI_atlas", later, ...first],
    said: ["Vivo加载cdn和白名单", "Vivo白名单已设置"],
  },
  MI: { packaged: [], said: ["MI加载cdn和白名单"] },
};

export function hostFiles() {
  const { Platform, IsInWebTest, httpResServerPath: path } = MyGameConfig;
  const { loader } = engine;
  if (IsInWebTest) return;
  const host = hosts[Platform];
  if (host) {
    for (const line of host.said) console.log(line);
    loader.localPaths = host.packaged;
    loader.basePath = path && `${path.replace(/\/$/, "")}/`;
    if (!host.packaged.length) console.warn("资源都来自", loader.basePath || "包内");
  }
  if (!loader.basePath) loader.versions = {}; // all files lie in the package, and are read by their plain names
}
