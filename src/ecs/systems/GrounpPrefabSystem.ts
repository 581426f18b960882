/**
 * Turns layouts into entities. A layout is a tree of 3D nodes whose layers tell what they are:
 *   0      a place for the prefab of the node's name
 *   1      the same, with other settings: the name is JSON, { name, list } with components that replace the prefab's own
 *   other  a holder of more such nodes
 */
import { GameLog } from "../../core/log/GameLog";
import type { Node3D } from "../../engine/space/Node3D";
import type { ComponentBase } from "../ComponentBase";
import { GroupComponent, TransformComponent } from "../components/general";
import { Render3DComponent } from "../components/Render3DComponent";
import type { Entity } from "../Entity";
import type { PrefabEntry } from "../prefabs/format";
import { PrefabResHelper } from "../prefabs/PrefabResHelper";
import { SystemBase } from "../SystemBase";

export class GrounpPrefabSystem extends SystemBase {
  override systemName = "GrounpPrefabSystem";

  /** The layout itself is hidden afterwards: it only stood for its places. */
  override OnAddComponent(entity: Entity, component: ComponentBase) {
    if (!(component instanceof GroupComponent)) return;
    const layout = entity.GetComponent(Render3DComponent)?.sp;
    if (layout) GrounpPrefabSystem.CreatPrefab(layout);
    entity.RemoveComponent(Render3DComponent);
  }

  static CreatPrefab(layout: Node3D) {
    for (const place of layout.children) {
      if (place.layer > 1) {
        GrounpPrefabSystem.CreatPrefab(place);
        continue;
      }
      const { name, list } = place.layer === 1 ? settingsOf(place) : { name: place.name, list: [] };
      if (name) PrefabResHelper.CreatPrefabEntity(name, (component) => put(component, place), list);
    }
  }
}

function settingsOf({ name }: Node3D): Partial<PrefabEntry> {
  try {
    return JSON.parse(name) ?? {};
  } catch {
    GameLog.Erro(`布局里的标记不是 JSON：${name}`);
    return {};
  }
}

function put(component: ComponentBase, place: Node3D) {
  if (component instanceof GroupComponent) component.parent = place;
  if (!(component instanceof TransformComponent)) return;
  component.pos.copy(place.position);
  component.rotation.copy(place.euler);
  component.scale.copy(place.scale);
}
