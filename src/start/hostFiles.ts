/** Where each mini-game host reads the game's files: some lie in its package, all others on the resource server. */
import { MyGameConfig } from "../core/config/MyGameConfig";
import { engine } from "../engine/Engine";

const music = ["3DRes/BGM1.mp3", "3DRes/CoverBgm.mp3"];
const first = ["Scene/", "res/BaseUI.zip", "res/BaseUI_atlas0.png", "res/Title.woff2", "res/Text.woff2"];

const hosts: Partial<Record<string, { packaged: string[]; said: string[] }>> = {
  QQ: { packaged: [...music, "3DRes/res/", "res/items", ...first], said: ["qq设置白名单"] },
  WECHAT: { packaged: ["Scene/", "items", "res/", "settings.json"], said: ["微信设置白名单"] },
  TT: { packaged: ["Scene/", "res/", "settings.json"], said: ["抖音设置白名单"] },
  OPPO: {
    packaged: [...music, "3DRes/res/InGameUI_atlas", ...first],
    said: ["Oppo加载cdn和白名单", "Oppo白名单已设置"],
  },
  VIVO: {
    packaged: [...music, "GameData/", "3DRes/res/InGameUI_atlas", ...first],
    said: ["Vivo加载cdn和白名单", "Vivo白名单已设置"],
  },
  MI: { packaged: [], said: ["MI加载cdn和白名单"] },
};

export function hostFiles() {
  const host = hosts[MyGameConfig.Platform];
  if (!host || MyGameConfig.IsInWebTest) return;
  for (const line of host.said) console.log(line);
  const path = MyGameConfig.httpResServerPath;
  engine.loader.localPaths = host.packaged;
  engine.loader.basePath = path && `${path.replace(/\/$/, "")}/`;
}
