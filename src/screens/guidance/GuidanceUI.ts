/**
 * Runs the guides for new players: 方老师, a teacher, points at one widget at a time, and only while it can be tapped. She
 * stays until the player has tapped it or the widget disappears, whatever else he does.
 */
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { engine } from "../../engine/Engine";
import { chainOf, nodeAt } from "../../engine/input/hitTest";
import { Guides, stepNameOf } from "../../rules/Guides";
import type { Area } from "../../toolkit/Widget";
import { Component, type Widget } from "../../toolkit/widgets";
import { GuidanceSoftUI } from "../../ui/bindings/InGameUI";
import { middleOf } from "../../ui/common/middleOf";
import { GameHelper } from "../../ui/GameHelper";
import { Screen } from "../../ui/view/Screen";
import { breakHint } from "./breakHint";
import { END, type GuideRow, guides, type Step } from "./guides";
import { MARK_PADDING, RedPen } from "./RedPen";
import { layOutTeacher } from "./teacherLayout";

/** The step of a guide that the teacher points at now. */
interface ActiveStep {
  row: GuideRow;
  index: number;
  step: Step;
}

export class GuidanceUI extends Screen<GuidanceSoftUI> {
  static override UIName = "GuidanceUI";
  override canBeTop = false;
  protected readonly Binding = GuidanceSoftUI;
  private activeStep: ActiveStep | null = null;
  private pen: RedPen | null = null;
  /** Position of the target a frame ago: the teacher waits until the target stands still. */
  private lastPlace = "";
  /** Position, size and text of the last layout, so that it is computed only when something has changed. */
  private lastLayout = "";
  /** View of the screen with the target, and its own finger hints, which are hidden while the teacher points. */
  private pointedView: Widget | null = null;
  private hiddenFingers: Widget[] = [];

  protected override wire(view: GuidanceSoftUI) {
    view.touchable = false;
    this.pen = view.m_maskBg.addChild(new RedPen());
    this.lastLayout = "";
  }

  override onUpdate() {
    if (!MyGameConfig.GuidanceSW) return;
    const { activeStep } = this;
    if (activeStep && !(isActive(activeStep.row) && isVisible(activeStep.step.target())))
      this.cancelStep(activeStep);
    for (const row of guides) this.advance(row);
    this.updatePointer();
  }

  // ---------- steps ----------

  /** Starts the step that the guide's counter stands for, as soon as its target can be tapped. */
  private advance(row: GuideRow) {
    const counter = stepNameOf(row.guide);
    const index = Guides[counter];
    const step = row.steps[index];
    if (!step || !isActive(row) || row.canRun?.() === false) return;
    if (step === END) {
      this.finish(row);
      return;
    }
    const isBusy = this.activeStep !== null && this.activeStep.row !== row;
    if (isBusy || !ModuleCenter.UIModule.GetUI(step.screen).isShown) return;
    const skippedTo = step.skipTo?.() ?? null;
    if (skippedTo !== null) Guides[counter] = skippedTo;
    else if (isTappable(step.target())) {
      this.activeStep = { row, index, step };
      Guides[counter] = step.waitingValue ?? WAITING;
      Guides.nowLeading = row.guide;
    }
  }

  /** Ends a step whose target has disappeared. Unless a screen has advanced the guide, it waits at the step before. */
  private cancelStep({ row, index, step }: ActiveStep) {
    const counter = stepNameOf(row.guide);
    const isMovedOn = Guides[counter] !== (step.waitingValue ?? WAITING);
    if (!isMovedOn && Guides.isDue(row.guide)) Guides[counter] = Math.max(0, index - 1);
    this.activeStep = Guides.nowLeading = null;
  }

  private finish({ guide }: GuideRow) {
    if (this.activeStep?.row.guide === guide) this.activeStep = Guides.nowLeading = null;
    Guides.finish(guide);
    // The next guide may begin at home.
    const home = ModuleCenter.UIModule.GetUI("CoverUI");
    if (home.isShown) home.SetUnlockStage();
  }

  // ---------- pointing ----------

  private updatePointer() {
    const { activeStep } = this;
    const target = activeStep?.step.target() ?? null;
    this.hideOwnFingers(target && activeStep ? viewOf(activeStep.step.screen) : null);
    if (!activeStep || !isTappable(target)) {
      if (this.isShown) this.Hide();
      return;
    }
    const { words, mark, shift = [0, 0, 0, 0] } = activeStep.step;
    const marked = mark?.() ?? target;
    const { x, y } = marked.toStage();
    const place = `${Math.round(x)} ${Math.round(y)}`;
    const isStill = place === this.lastPlace;
    this.lastPlace = place;
    if (this.isShown) this.PlaceGuidance(marked, words, false, ...shift);
    else if (isStill) GameHelper.ShowGuidance(marked, words, false, ...shift);
  }

  private hideOwnFingers(view: Widget | null) {
    if (view === this.pointedView) return;
    this.pointedView = view;
    for (const finger of this.hiddenFingers) if (!finger.disposed) finger.active = true;
    this.hiddenFingers = view ? fingersIn(view) : [];
    for (const finger of this.hiddenFingers) finger.active = false;
  }

  /** `stays`: the target's corner is the middle of the mark. `dx`, `dy`, `dw` and `dh` change the mark's position and size. */
  PlaceGuidance(target: Widget, hint: string, stays = false, dx = 0, dy = 0, dw = 0, dh = 0, _spare = 0) {
    const { view, pen } = this;
    if (!view || !pen) return;
    const area = areaIn(view, target);
    const middle = area.left + dx + (stays ? 0 : area.width / 2);
    const half = (area.width + dw) / 2;
    const [left, right] = [
      Math.max(SIDE_MARGIN, middle - half),
      Math.min(view.width - SIDE_MARGIN, middle + half),
    ];
    const [width, height] = [Math.round(right - left), Math.round(area.height + dh)];
    const x = Math.round((left + right) / 2);
    const y = Math.round(area.top + dy + (stays ? 0 : area.height / 2));
    const isNew = !this.lastLayout.endsWith(hint) || width !== pen.width || height !== pen.height;
    const layout = `${x} ${y} ${width} ${height} ${view.height} ${hint}`;
    if (layout === this.lastLayout) return;
    this.lastLayout = layout;
    view.m_maskBg.setSize(width, height);
    view.m_maskBg.setPosition(x, y);
    if (isNew) pen.draw(width, height, this.activeStep?.step.about !== undefined);
    this.placeTeacher(view, hint, {
      left: x - width / 2 - MARK_PADDING,
      top: y - height / 2 - MARK_PADDING,
      width: width + 2 * MARK_PADDING,
      height: height + 2 * MARK_PADDING,
    });
  }

  private placeTeacher(view: GuidanceSoftUI, hint: string, mark: Area) {
    for (const label of [view.m_info, view.m_info2]) {
      label.m_text.text = breakHint(hint).replace(EXAM_WORD, `[color=#d3271a]${EXAM_WORD}[/color]`);
      label.setSize(
        label.m_text.textWidth + 2 * label.m_text.x,
        label.m_text.textHeight + 2 * label.m_text.y,
      );
    }
    const { width, height } = view.m_info;
    const { about, alsoAbout, teacherScale } = this.activeStep?.step ?? {};
    const { teacher, words, finger, head, ...found } = layOutTeacher({
      mark,
      words: { width, height },
      screen: view,
      about: [about?.(), alsoAbout?.()].flatMap((widget) => (widget ? [areaIn(view, widget)] : [])),
      scale: teacherScale,
    });
    view.m_teacher.page = Guides.isTeacherMissing() ? "Crab" : "Limei";
    const teacherView = found.isAbove ? view.m_up : view.m_down;
    view.m_up.visible = found.isAbove;
    view.m_down.visible = !found.isAbove;
    teacherView.setSize(teacher.width, teacher.height);
    teacherView.setPosition(teacher.left, teacher.top);
    teacherView.scaleX = found.isMirrored ? -1 : 1;
    view.m_glow.setPosition(head.x - view.m_glow.width / 2, head.y + 200 - view.m_glow.height / 2);

    view.m_info.visible = !found.isAside;
    view.m_info2.visible = found.isAside;
    (found.isAside ? view.m_info2 : view.m_info).setPosition(words.left, words.top);
    view.m_info.m_tail.x = head.x - words.left - view.m_info.m_tail.width / 2;
    const { m_tail } = view.m_info2;
    m_tail.rotation = found.isMirrored ? 90 : -90;
    m_tail.x = found.isMirrored ? m_tail.width / -2 - 12 : width - m_tail.width / 2 + 12;

    view.m_n216.setPosition(finger.x - view.m_n216.width / 2, finger.y - view.m_n216.height / 4);
    view.m_n216.rotation = finger.turn;
  }
}

/** px at the sides of the screen that stay free for the pen. */
const SIDE_MARGIN = 24;
/** Counter value of a guide that waits for the player's tap. */
const WAITING = -1;
/** Word in the teacher's texts ("this will be in the exam") that is written in red. */
const EXAM_WORD = "会考";

const viewOf = (screen: Step["screen"]) =>
  (ModuleCenter.UIModule.GetUI(screen) as { view?: Widget | null }).view ?? null;
const fingersIn = (widget: Widget): Widget[] =>
  widget instanceof Component
    ? widget.children.flatMap((child) => (child.name === "finger" ? child : fingersIn(child)))
    : [];

function areaIn(view: Widget, widget: Widget): Area {
  const [from, to] = [widget.toStage(), widget.toStage(widget.width, widget.height)].map(({ x, y }) =>
    view.fromStage(x, y),
  );
  return { left: from.x, top: from.y, width: to.x - from.x, height: to.y - from.y };
}

const isActive = ({ guide, isSavedEarly }: GuideRow) => isSavedEarly || Guides.isDue(guide);

function isVisible(target: Widget | null): target is Widget {
  if (!target || target.disposed) return false;
  return chainOf(target.node).every(({ visible }) => visible);
}
/** Whether a tap on the middle of the target would reach it. */
function isTappable(target: Widget | null): target is Widget {
  if (!isVisible(target)) return false;
  const { x, y } = middleOf(target);
  return chainOf(nodeAt(engine.stage, x, y)).includes(target.node);
}
