/** Stands in for a screen that isn't built yet: a small tag at the edge that names it, and goes away when tapped. */
import { ModuleCenter } from "../core/modules/ModuleCenter";
import type { ScreenName } from "../start/screens";
import { Box, Component, TextField } from "../toolkit/widgets";
import { Screen } from "./view/Screen";

class Tag extends Component {
  /** `place` keeps those of several screens apart. */
  static named(name: string, place: number) {
    const tag = new Tag();
    const words = new TextField();
    words.wear({ text: `${name} ×`, letters: 24, colour: "#fff0cf", x: 14, y: 8 });
    const board = new Box();
    board.wear({ width: words.width + 28, height: 48, colour: "#3a2416", alpha: 0.8, round: 12 });
    const sign = new Component();
    sign.setSize(board.width, board.height);
    sign.setPlace(0, 160 + 56 * (place % 16));
    sign.addChild(board);
    sign.addChild(words);
    tag.addChild(sign);
    return { tag, sign };
  }
}

/** `silent`: an overlay that is always there would show its tag all the time. */
export function unbuilt<N extends string>(name: N, { silent = false } = {}) {
  class Unbuilt extends Screen<Tag> {
    static override UIName: string = name;
    override canBeTop = false;
    readonly isUnbuilt = true;
    protected readonly Binding = {
      createInstance: () => {
        const { tag, sign } = Tag.named(name, this.order);
        sign.onClick(() => this.Hide());
        sign.visible = !silent;
        return tag;
      },
    };
  }
  return Unbuilt;
}

/** Buttons that lead to other screens are hidden. */
export const isBuilt = (name: ScreenName) => !("isUnbuilt" in ModuleCenter.UIModule.GetUI(name));
