/** Shows over a survivor who he is and how he is doing, when he is touched or an event is about him. */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ResPath } from "../../core/res/ResPath";
import type { ComponentBase } from "../../ecs/ComponentBase";
import { ManInfoComponent, SpTouchComponent } from "../../ecs/components/game";
import { RenderSpine2DComponent } from "../../ecs/components/RenderSpine2DComponent";
import type { Entity } from "../../ecs/Entity";
import { EntityMatcher } from "../../ecs/EntityMatcher";
import { SystemBase } from "../../ecs/SystemBase";
import { engine } from "../../engine/Engine";
import type { Skeleton } from "../../engine/skeleton/Skeleton";
import { player, tables } from "../../rules/data";
import { UnitComponent } from "../../rules/state/UnitComponent";
import { EventTextFormatter } from "../../rules/text/EventTextFormatter";
import { ManKey } from "../../rules/words";
import type { CharStateItemCom } from "../../ui/bindings/InGameUI";
import { statesOf } from "./manStates";

/** px: how far over its point it stands, and how near to the edges at most. */
const [ABOVE, SIDE] = [50, 100];
/** Of the list of buffs: its edges, and each row. */
const [EDGES, ROW] = [5, 25];
/** Steps for which it stays when the finger has gone: a tap is too short to read by. */
const STAYS = 45;

export class ManStatusBubbleSystem extends SystemBase {
  override systemName = "ManStatusBubbleSystem";
  private readonly grounp = new EntityMatcher([ManInfoComponent.id, UnitComponent.id, SpTouchComponent.id]);
  /** Who was touched last, and for how many more steps he is told of. */
  private last: { info: ManInfoComponent; left: number } | null = null;

  override FixedUpdate() {
    for (const man of this.grounp.GetEntitys(this.world)) {
      const info = man.GetComponent(ManInfoComponent);
      const touch = man.GetComponent(SpTouchComponent);
      const isTouched = touch.isTouch || touch.isClick; // a quick tap is over before anybody looks
      touch.isClick = false;
      if (isTouched) {
        if (!player().GetSaveKey("oneSurvivor")) player().AddSaveKey("oneSurvivor", "true");
        if (!info.isShow)
          greet(man.GetComponent(UnitComponent).id, man.GetComponent(RenderSpine2DComponent)?.sp ?? null);
        this.last = { info, left: STAYS };
      }
      count(info, isTouched || (this.last?.info === info && this.last.left-- > 0));
      const { ui } = info;
      if (!ui) continue;
      const unit = man.GetComponent(UnitComponent);
      if (info.show > 0) {
        if (!ui.visible) introduce(ui, unit);
        place(ui, info, man.GetComponent(RenderSpine2DComponent));
        tell(ui, info, unit);
      } else info.show = 0;
      ui.visible = info.show > 0;
    }
  }

  override OnAddComponent(_entity: Entity, component: ComponentBase) {
    if (!(component instanceof ManInfoComponent)) return;
    component.ui = ModuleCenter.UIModule.GetUI("CharStateLayerUI").CreateStateItem();
    component.ui.visible = false;
  }

  override OnRemoveComponent(_entity: Entity, component: ComponentBase) {
    if (!(component instanceof ManInfoComponent) || !component.ui) return;
    ModuleCenter.UIModule.GetUI("CharStateLayerUI").RemoveStateItem(component.ui);
    component.ui = null;
  }
}

/** A finger is one reason to show the bubble. */
function count(info: ManInfoComponent, isTouch: boolean) {
  if (info.isShow === isTouch) return;
  info.show += isTouch ? 1 : -1;
  info.isShow = isTouch;
}

/** Each in his own way; who has other troubles has no clip for it. */
function greet(id: string, man: Skeleton | null) {
  const usual = man?.clipName;
  if (man?.play(`${usual}_Greet`, false, () => man.play(usual ?? 0)))
    ModuleCenter.AudioModule.PlayOnceLimited(ResPath.GetSound(`Hello_${id}`));
}

function introduce(ui: CharStateItemCom, { id, isDead }: UnitComponent) {
  if (isDead) ui.m_c1.select("Sp");
  ui.m_icon.url = ResPath.GetIcon(`Icon_${id}`);
  ui.m_name.text = EventTextFormatter.GetTargetName(id);
}

/** He may be on his way to another place. */
function place(ui: CharStateItemCom, { offset }: ManInfoComponent, render: RenderSpine2DComponent | null) {
  const { x, y } = render?.sp ?? { x: 0, y: 0 };
  ui.x = Math.max(SIDE, Math.min(engine.stage.stageWidth - SIDE, x + offset.x));
  ui.y = y + offset.y - ABOVE;
}

/** The lists are only made anew when they change. */
function tell(ui: CharStateItemCom, info: ManInfoComponent, unit: UnitComponent) {
  const states = statesOf(unit);
  const stateText = JSON.stringify(states);
  if (info.lastRefreshManStateInfo !== stateText) {
    info.lastRefreshManStateInfo = stateText;
    ui.m_StateList.clear();
    for (const state of states) ui.m_StateList.addItem().m_c1.select(state);
  }

  const buffs = tables()
    .buff.GetDatas()
    .filter(({ ID }) => Number(unit.sp[ManKey.Buff_ + ID]) > 0);
  const buffText = JSON.stringify(buffs.map(({ ID }) => ID));
  if (info.infoText === buffText) return;
  info.infoText = buffText;
  ui.m_BuffList.clear();
  for (const { Type, Name } of buffs) {
    const item = ui.m_BuffList.addItem();
    item.m_Type.select(String(Type));
    item.m_title.text = `【${Name}】`;
  }
  ui.m_BuffList.height = EDGES + ROW * buffs.length;
}
