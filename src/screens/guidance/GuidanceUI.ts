/**
 * 方老师 shows new players what to tap. She points at one thing at a time, and only at what can be tapped right now. Whatever else
 * the player does, she stays until he has tapped that, or it goes.
 */
import { MyGameConfig } from "../../core/config/MyGameConfig";
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { engine } from "../../engine/Engine";
import { chainOf, nodeAt } from "../../engine/input/hitTest";
import { counterOf, Guides } from "../../rules/Guides";
import type { Area } from "../../toolkit/Widget";
import { Component, type Widget } from "../../toolkit/widgets";
import { GuidanceSoftUI } from "../../ui/bindings/InGameUI";
import { middleOf } from "../../ui/common/middleOf";
import { GameHelper } from "../../ui/GameHelper";
import { Screen } from "../../ui/view/Screen";
import { arrange, clearOf } from "./arrange";
import { END, type GuideRow, guides, type Step } from "./guides";
import { inLines } from "./inLines";
import { RedPen, ROOM } from "./RedPen";

/** What she points at. */
interface Lead {
  row: GuideRow;
  number: number;
  step: Step;
}

export class GuidanceUI extends Screen<GuidanceSoftUI> {
  static override UIName = "GuidanceUI";
  override canBeTop = false;
  protected readonly Binding = GuidanceSoftUI;
  private lead: Lead | null = null;
  private pen: RedPen | null = null;
  /** Where the target was a frame ago, and what was arranged last. */
  private lastPlace = "";
  private arranged = "";
  /** The screen on which she points, and its own fingers: they rest while hers is there. */
  private pointedOn: Widget | null = null;
  private rested: Widget[] = [];

  protected override wire(view: GuidanceSoftUI) {
    view.touchable = false;
    this.pen = view.m_maskBg.addChild(new RedPen());
    this.arranged = "";
  }

  override onUpdate() {
    if (!MyGameConfig.GuidanceSW) return;
    const { lead } = this;
    if (lead && !(isGoing(lead.row) && isSeen(lead.step.target()))) this.leave(lead);
    for (const row of guides) this.goOn(row);
    this.point();
  }

  // ---------- which step ----------

  /** Does what the guide's counter asks for, as soon as that can be done. */
  private goOn(row: GuideRow) {
    const counter = counterOf(row.guide);
    const number = Guides[counter];
    const step = row.steps[number];
    if (!step || !isGoing(row) || row.runs?.() === false) return;
    if (step === END) {
      this.finish(row);
      return;
    }
    const isBusy = this.lead !== null && this.lead.row !== row;
    if (isBusy || !ModuleCenter.UIModule.GetUI(step.screen).isShown) return;
    const other = step.jumps?.() ?? null;
    if (other !== null) Guides[counter] = other;
    else if (isOpen(step.target())) {
      this.lead = { row, number, step };
      Guides[counter] = step.waits ?? WAITS;
      Guides.nowLeading = row.guide;
    }
  }

  /** What she pointed at has gone. Unless somebody led the guide on, it goes back a step and waits there. */
  private leave({ row, number, step }: Lead) {
    const counter = counterOf(row.guide);
    const isMovedOn = Guides[counter] !== (step.waits ?? WAITS);
    if (!isMovedOn && Guides.isDue(row.guide)) Guides[counter] = Math.max(0, number - 1);
    this.lead = Guides.nowLeading = null;
  }

  private finish({ guide }: GuideRow) {
    if (this.lead?.row.guide === guide) this.lead = Guides.nowLeading = null;
    Guides.finish(guide);
    // The next one may begin there.
    const home = ModuleCenter.UIModule.GetUI("CoverUI");
    if (home.isShown) home.SetUnlockStage();
  }

  // ---------- pointing ----------

  private point() {
    const { lead } = this;
    const target = lead?.step.target() ?? null;
    this.rest(target && lead ? viewOf(lead.step.screen) : null);
    if (!lead || !isOpen(target)) {
      if (this.isShown) this.Hide();
      return;
    }
    const { words, mark, shift = [0, 0, 0, 0] } = lead.step;
    const marked = mark?.() ?? target;
    const { x, y } = marked.toStage();
    const place = `${Math.round(x)} ${Math.round(y)}`;
    const isStill = place === this.lastPlace;
    this.lastPlace = place;
    if (this.isShown) this.PlaceGuidance(marked, words, false, ...shift);
    else if (isStill) GameHelper.ShowGuidance(marked, words, false, ...shift);
  }

  private rest(view: Widget | null) {
    if (view === this.pointedOn) return;
    this.pointedOn = view;
    for (const finger of this.rested) if (!finger.disposed) finger.active = true;
    this.rested = view ? fingersIn(view) : [];
    for (const finger of this.rested) finger.active = false;
  }

  /** `stays`: x and y are the middle of the mark, not its corner. */
  PlaceGuidance(target: Widget, hint: string, stays = false, dx = 0, dy = 0, dw = 0, dh = 0, _spare = 0) {
    const { view, pen } = this;
    if (!view || !pen) return;
    const area = areaIn(view, target);
    const middle = area.left + dx + (stays ? 0 : area.width / 2);
    const half = (area.width + dw) / 2;
    const [left, right] = [Math.max(EDGE, middle - half), Math.min(view.width - EDGE, middle + half)];
    const [width, height] = [Math.round(right - left), Math.round(area.height + dh)];
    const x = Math.round((left + right) / 2);
    const y = Math.round(area.top + dy + (stays ? 0 : area.height / 2));
    const isNew = !this.arranged.endsWith(hint) || width !== pen.width || height !== pen.height;
    const arranged = `${x} ${y} ${width} ${height} ${view.height} ${hint}`;
    if (arranged === this.arranged) return;
    this.arranged = arranged;
    view.m_maskBg.setSize(width, height);
    view.m_maskBg.setPlace(x, y);
    if (isNew) pen.draw(width, height, this.lead?.step.about !== undefined);
    this.speak(view, hint, {
      left: x - width / 2 - ROOM,
      top: y - height / 2 - ROOM,
      width: width + 2 * ROOM,
      height: height + 2 * ROOM,
    });
  }

  private speak(view: GuidanceSoftUI, hint: string, mark: Area) {
    for (const label of [view.m_info, view.m_info2]) {
      label.m_text.text = inLines(hint).replace(REFRAIN, `[color=#d3271a]${REFRAIN}[/color]`);
      label.setSize(
        label.m_text.textWidth + 2 * label.m_text.x,
        label.m_text.textHeight + 2 * label.m_text.y,
      );
    }
    const { width, height } = view.m_info;
    const about = this.lead?.step.about?.();
    const { teacher, words, finger, head, ...found } = clearOf(
      about ? areaIn(view, about) : null,
      arrange(mark, { width, height }, view),
      { width, height },
      view,
    );
    const who = found.isAbove ? view.m_up : view.m_down;
    view.m_up.visible = found.isAbove;
    view.m_down.visible = !found.isAbove;
    who.setPlace(teacher.x, teacher.y);
    who.scaleX = found.isMirrored ? -1 : 1;
    view.m_glow.setPlace(head.x - view.m_glow.width / 2, head.y + 200 - view.m_glow.height / 2);

    view.m_info.visible = !found.isAside;
    view.m_info2.visible = found.isAside;
    (found.isAside ? view.m_info2 : view.m_info).setPlace(words.x, words.y);
    view.m_info.m_tail.x = head.x - words.x - view.m_info.m_tail.width / 2;
    const { m_tail } = view.m_info2;
    m_tail.rotation = found.isMirrored ? 90 : -90;
    m_tail.x = found.isMirrored ? m_tail.width / -2 - 12 : width - m_tail.width / 2 + 12;

    view.m_n216.setPlace(finger.x - view.m_n216.width / 2, finger.y - view.m_n216.height / 4);
    view.m_n216.rotation = finger.turn;
  }
}

/** px beside what is marked, for the pen. */
const EDGE = 24;
/** The counter of a guide that has been pointed at. */
const WAITS = -1;
/** Of the first lessons; in the last one she tells who has passed. */
const REFRAIN = "会考";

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

const isGoing = ({ guide, isKeptEarly }: GuideRow) => isKeptEarly || Guides.isDue(guide);

function isSeen(target: Widget | null): target is Widget {
  if (!target || target.disposed) return false;
  return chainOf(target.node).every(({ visible }) => visible);
}
/** A finger on its middle would reach it. */
function isOpen(target: Widget | null): target is Widget {
  if (!isSeen(target)) return false;
  const { x, y } = middleOf(target);
  return chainOf(nodeAt(engine.stage, x, y)).includes(target.node);
}
