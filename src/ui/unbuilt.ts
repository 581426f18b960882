/** Stands in for a screen that isn't built yet: a small tag at the edge that names it, and goes away when tapped. */
import { Box, Component, TextField } from "../toolkit/widgets";
import { Screen } from "./view/Screen";

class Tag extends Component {
  static named(name: string) {
    const tag = new Tag();
    const words = new TextField();
    words.wear({ text: `${name} ×`, letters: 24, colour: "#fff0cf", x: 14, y: 8 });
    const board = new Box();
    board.wear({ width: words.width + 28, height: 48, colour: "#3a2416", alpha: 0.8, round: 12 });
    const sign = new Component();
    sign.setSize(board.width, board.height);
    sign.setPlace(0, 620);
    sign.addChild(board);
    sign.addChild(words);
    tag.addChild(sign);
    return { tag, sign };
  }
}

export function unbuilt<N extends string>(name: N) {
  class Unbuilt extends Screen<Tag> {
    static override UIName: string = name;
    override canBeTop = false;
    protected readonly Binding = {
      createInstance: () => {
        const { tag, sign } = Tag.named(name);
        sign.onClick(() => this.Hide());
        return tag;
      },
    };
  }
  return Unbuilt;
}
