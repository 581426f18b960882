/** Entries of the notice screen, and of the unlock tips in the top bar. */
export const NoticeKind = {
  Image: "Image",
  /** Also the name of the notice screen's page for text notices. */
  Text: "Text",
} as const;
export type NoticeKind = (typeof NoticeKind)[keyof typeof NoticeKind];

export class NoticeEntry {}

export class ImageNoticeEntry extends NoticeEntry {
  readonly kind = NoticeKind.Image;
  constructor(
    public uuid: string,
    public imageUrl: string,
  ) {
    super();
  }
}

export class TextNoticeEntry extends NoticeEntry {
  readonly kind = NoticeKind.Text;
  constructor(
    public uuid: string,
    /** Address of the icon. */
    public imageUrl: string,
    public title: string,
    /** Text with markup. */
    public content: string,
  ) {
    super();
  }
}

export type Notice = ImageNoticeEntry | TextNoticeEntry;

/** Kinds of unlock tips. The values are also the page numbers of the tip card. */
export const UnlockTipKind = { UnlockAchieve: 0, UnlockTask: 1, UnlockFormula: 2 } as const;
export type UnlockTipKind = (typeof UnlockTipKind)[keyof typeof UnlockTipKind];

export class UnlockTip {
  constructor(
    public kind: UnlockTipKind = UnlockTipKind.UnlockAchieve,
    public tipName = "",
    public tipText = "",
  ) {}
}
