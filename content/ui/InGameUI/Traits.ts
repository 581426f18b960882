/** Trait choice: two mirrors that show a survivor with the offered traits. */
import { button, component, loader, pages, part, picture, rich, text, track, transition } from "../author";
import {
  bodyText,
  buttonFace,
  buttonStates,
  onFace,
  onFaceWords,
  panel,
  paperLabel,
  plain,
  videoPages,
  videoSign,
} from "../kit";

const [WIDTH, HEIGHT] = [332, 734];

/** The survivor in the mirror, cut off at the glass's edge. */
const ReflectionCom = component(
  "Reflection",
  [272, 500],
  { m_who: loader([136, 460, 388, 486], { anchor: [0.5, 1], fit: "stretch" }) },
  { clip: true },
);

/** The mirror and the plate below it are one button. */
export const TraitBtnCom = button("TraitBtn", [WIDTH, HEIGHT], {
  m_button: pages("up", "down"),
  /** Whether good or bad traits are offered. */
  m_kind: pages("good", "bad"),
  m_mirror: picture("mirror", [-20, 0]).on("m_kind", { bad: { url: "bentMirror" } }),
  m_reflection: part(ReflectionCom, [30, 72]),
  m_light: picture("mirrorLight", [32, 126]),
  m_disc: picture("traitDisc", [224, 64]),
  m_sign: loader([247, 87, 62, 62]),
  m_plate: panel([0, 538, WIDTH, 186]).on("m_button", { down: { y: 544 } }),
  m_name: paperLabel("", [106, 521, 120]).on("m_button", { down: { y: 527 } }),
  m_title: text("", [20, 566, WIDTH - 40, 72], plain(58, "#b5341a"))
    .on("m_kind", { bad: { colour: "#6b3d9c" } })
    .on("m_button", { down: { y: 572 } }),
  m_decs: text("", [24, 636, WIDTH - 48, 76], {
    ...bodyText(28),
    align: "center",
    valign: "middle",
    leading: 1.2,
  }).on("m_button", { down: { y: 642 } }),
});

const BothBtnCom = button("TraitVideoBtn", [552, 132], {
  m_button: buttonStates(),
  m_bg: buttonFace("blue", [0, 0, 552, 132]),
  m_Platform: videoPages(),
  m_film: onFace(videoSign("bigFilm", [52, 20]), 132),
  m_title: onFaceWords("", [166, 0, 334, 116], 132, 58).on("m_Platform", { free: { x: 109 } }),
});

const appears = (name: string, after: number) => [
  track(name, "y", [0, 60], [after, 60, "back"], [after + 0.4, 0]),
  track(name, "alpha", [0, 0], [after, 0], [after + 0.16, 1]),
];

/** Place on the page without a video's button, for something at this height on the other one. */
const lower = (y: number) => ({ no: { y: y + 96 } });

export const TraitsCom = component(
  "Traits",
  [720, 1280],
  {
    m_kind: pages("good", "bad"),
    /** Where there are no videos, the rest stands lower. */
    m_hasVideo: pages("yes", "no"),
    m_ground: picture("fair", [0, -200, 720, 1680])
      .on("m_kind", { bad: { url: "fairInTheEvening" } })
      .keep("middle"),
    m_flags: picture("fairFlags", [0, 216]).tall({ y: 318 }).keep("middle").on("m_hasVideo", lower(216)),
    m_paper: panel([24, 52, 672, 160])
      .tall({ y: 104, height: 190 })
      .keep("middle")
      .on("m_hasVideo", lower(52)),
    m_text: rich("", [48, 64, 624, 134], {
      ...bodyText(28),
      leading: 1.35,
      align: "center",
      valign: "middle",
    })
      .tall({ y: 131 })
      .keep("middle")
      .on("m_hasVideo", lower(64)),
    m_first: part(TraitBtnCom, [18, 302]).tall({ y: 436 }).keep("middle").on("m_hasVideo", lower(302)),
    m_second: part(TraitBtnCom, [370, 302]).tall({ y: 436 }).keep("middle").on("m_hasVideo", lower(302)),
    /** For a video the player gets both good traits, or none of the bad ones. */
    m_video: part(BothBtnCom, [84, 1088]).tall({ y: 1300 }).keep("middle").only("m_hasVideo", "yes"),
    m_t0: transition(...appears("m_first", 0.05), ...appears("m_second", 0.2), ...appears("m_video", 0.45)),
  },
  { solid: true },
);
