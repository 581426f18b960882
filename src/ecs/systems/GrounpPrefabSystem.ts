/**
 * Creates entities from layouts. A layout is a tree of 3D nodes whose meaning depends on their `layer`:
 *   0      position of a prefab; the node's name is the prefab's
 *   1      position of a prefab with overrides; the node's name is JSON, { name, list }, where `list` has the components
 *          that replace the prefab's own
 *   other  parent of more such nodes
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

  /** Creates the entities of a layout, and hides the layout itself, which only marks their positions. */
  override OnAddComponent(entity: Entity, component: ComponentBase) {
    if (!(component instanceof GroupComponent)) return;
    const layout = entity.GetComponent(Render3DComponent)?.sp;
    if (layout) GrounpPrefabSystem.CreatPrefab(layout);
    entity.RemoveComponent(Render3DComponent);
  }

  static CreatPrefab(layout: Node3D) {
    for (const marker of layout.children) {
      if (marker.layer > 1) {
        GrounpPrefabSystem.CreatPrefab(marker);
        continue;
      }
      const { name, list } = marker.layer === 1 ? parseMarkerName(marker) : { name: marker.name, list: [] };
      if (name) PrefabResHelper.CreatPrefabEntity(name, (component) => applyMarker(component, marker), list);
    }
  }
}

function parseMarkerName({ name }: Node3D): Partial<PrefabEntry> {
  try {
    return JSON.parse(name) ?? {};
  } catch {
    GameLog.Erro(`布局里的标记不是 JSON：${name}`);
    return {};
  }
}

function applyMarker(component: ComponentBase, marker: Node3D) {
  if (component instanceof GroupComponent) component.parent = marker;
  if (!(component instanceof TransformComponent)) return;
  component.pos.copy(marker.position);
  component.rotation.copy(marker.euler);
  component.scale.copy(marker.scale);
}
