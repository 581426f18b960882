/** A component with a text and a picture: its children "title" and "icon". */
import { Component } from "./Component";
import type { Look } from "./format";
import type { Picture } from "./Picture";
import type { TextField } from "./TextField";

export class Label extends Component {
  /** The title may be a label itself. */
  get title(): string {
    const title = this.child<TextField | Label>("title");
    return (title instanceof Label ? title.title : title?.text) ?? "";
  }
  set title(text: string) {
    this.child("title")?.applyLook({ text });
  }
  get icon() {
    return this.child<Picture>("icon")?.url ?? "";
  }
  set icon(url: string) {
    this.child("icon")?.applyLook({ url });
  }

  override applyLook(look: Look) {
    super.applyLook(look);
    if ("text" in look) this.title = look.text ?? "";
    if ("icon" in look) this.icon = look.icon ?? "";
  }
}
