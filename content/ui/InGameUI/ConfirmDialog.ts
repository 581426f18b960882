/**
 * Dialog that asks whether the items that are left over may be lost. They stay visible in the upper half of the screen.
 */
import { component, onAppear, pages, picture, text, track } from "../author";
import { bodyText, dim, inMiddle, panel, wordButton } from "../kit";

export const ConfirmDialogComponent = component(
  "ConfirmDialog",
  [720, 1280],
  inMiddle({
    m_Mode: pages("Luggage", "Normal", "Space"),
    m_n8: dim(),
    m_n5: panel([60, 760, 600, 400]),
    m_luggage: picture("bigLuggage", [312, 684]).only("m_Mode", "Luggage"),
    m_fire: picture("bigFire", [312, 682]).only("m_Mode", "Normal"),
    m_adrift: picture("bigComet", [312, 690]).only("m_Mode", "Space"),
    m_Text: text("", [104, 814, 512, 200], {
      ...bodyText(28),
      align: "center",
      valign: "middle",
    }),
    m_CloseBtn: wordButton("paper", "再看看", [96, 1026, 244, 98]),
    m_ConfirmBtn: wordButton("orange", "就这样", [380, 1026, 244, 98]),
    m_arriving: onAppear(track("m_n8", "alpha", [0, 0], [0.15, 0.4])),
  }),
  { solid: true },
);
