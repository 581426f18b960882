/** Destroys short-lived entities when their time is up. */
import { TimeMgr } from "../../core/time/TimeMgr";
import { AutoDestoryComponent } from "../components/general";
import { EntityMatcher } from "../EntityMatcher";
import { SystemBase } from "../SystemBase";

export class AutoDestroySystem extends SystemBase {
  override systemName = "AutoDestroySystem";
  private readonly grounp = new EntityMatcher([AutoDestoryComponent.id]);

  override FixedUpdate() {
    for (const entity of this.grounp.GetEntitys(this.world)) {
      const timer = entity.GetComponent(AutoDestoryComponent);
      timer.keepTime -= TimeMgr.FixedTimeDelta;
      if (timer.keepTime <= 0) entity.Destory();
    }
  }
}
