/** Puts one survivor into the light: the others are dark, and only he has his bubble. */
import { FiltersComponent, ManInfoComponent, SpineSkinComponent } from "../../ecs/components/game";
import { RenderSprite2DComponent } from "../../ecs/components/RenderSprite2DComponent";
import type { Entity } from "../../ecs/Entity";
import { RunHelper } from "../../rules/RunHelper";
import { nowWorld } from "../../rules/state/nowWorld";
import { UnitComponent } from "../../rules/state/UnitComponent";
import { darkness } from "../../world/systems/ColorFilterSystem";

export class ShowOneHighlighter {
  static ShowOne(id: string) {
    for (const man of RunHelper.GetMans()) {
      const isHe = man.GetComponent(UnitComponent).id === id;
      const info = man.GetComponent(ManInfoComponent);
      if (info) info.show = isHe ? info.show + 1 : 0;
      darken(man, !isHe);
    }
  }

  static ClearShowOne() {
    for (const man of RunHelper.GetMans()) {
      const info = man.GetComponent(ManInfoComponent);
      if (info) info.show = 0;
      darken(man, false);
    }
  }

  /** Of what he wears: his body is coloured by a system. */
  static SetSkinDark(man: Entity, dark: boolean) {
    for (const id of man.GetComponent(SpineSkinComponent)?.skinEntityList ?? []) {
      const sprite = nowWorld()?.GetEntity(id)?.GetComponent(RenderSprite2DComponent)?.sp;
      if (sprite) sprite.colorFilters = dark ? [darkness()] : null;
    }
  }
}

function darken(man: Entity, dark: boolean) {
  const filters = man.GetComponent(FiltersComponent);
  if (filters) filters.expoDark = Number(dark);
  ShowOneHighlighter.SetSkinDark(man, dark);
}
