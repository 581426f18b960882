/** Registry of all component classes by name and id; converts components from and to JSON. */
import type { ComponentBase, ComponentClass } from "./ComponentBase";
import type { Entity } from "./Entity";
import type { ComponentEntry } from "./prefabs/format";

type Json = Record<string, unknown>;

export class ComponentRegistry {
  private static readonly byId = new Map<number, ComponentClass>();
  private static readonly byName = new Map<string, ComponentClass>();

  /** Registers all component classes. Called at the start, before the first world is created. */
  static InitComponentIds(all: readonly ComponentClass[]) {
    const { byId, byName } = ComponentRegistry;
    byId.clear();
    byName.clear();
    for (const Kind of all) {
      const other = byId.get(Kind.id) ?? byName.get(Kind.componentName);
      if (other)
        throw new Error(`${Kind.componentName} has the name or the number of ${other.componentName}`);
      byId.set(Kind.id, Kind);
      byName.set(Kind.componentName, Kind);
    }
  }

  static GetComponentName(id: number) {
    return ComponentRegistry.byId.get(id)?.componentName ?? "";
  }

  /** Creates a component from JSON. `onCreated` may still change it; the entity and the systems get it afterwards. */
  static AddComponentToEnity(
    entity: Entity,
    { name, component: json }: ComponentEntry,
    onCreated?: ((component: ComponentBase) => void) | null,
  ) {
    const Kind = ComponentRegistry.byName.get(name);
    if (!Kind) return;
    const component = new Kind();
    assignFields(component, json as Json, Kind, false);
    onCreated?.(component);
    entity.AddComponentAdv(Kind, component);
  }

  /** Loads JSON into a component that the entity already has. Lists of points are extended, not replaced. */
  static LoadComponentJson(name: string, entity: Entity, json: object) {
    const Kind = ComponentRegistry.byName.get(name);
    const component = Kind && entity.GetComponent(Kind);
    if (component) assignFields(component, json as Json, Kind, true);
  }

  /**
   * Fields of a component as an object for JSON; null if no component has that name. Vectors and lists are not copied.
   */
  static ComponentToJson(name: string, component: ComponentBase): object | null {
    const Kind = ComponentRegistry.byName.get(name);
    if (!Kind) return null;
    const values = component as unknown as Json;
    return Object.fromEntries(Object.keys(Kind.fields).map((field) => [field, values[field]]));
  }

  /** Lists the errors in a component entry of a prefab file, one sentence each. */
  static FindErrors({ name, component: json }: ComponentEntry) {
    const Kind = ComponentRegistry.byName.get(name);
    if (!Kind) return [`没有叫“${name}”的组件`];
    return Object.entries(json ?? {}).flatMap(([key, value]) => {
      const field = Kind.fields[key];
      if (field) return field.isValid(value) ? [] : [`${name}的“${key}”读不懂：${JSON.stringify(value)}`];
      return key === "saveDataInGounp" ? [] : [`${name}没有“${key}”这一项`];
    });
  }
}

function assignFields(component: ComponentBase, json: Json, { fields }: ComponentClass, merges: boolean) {
  const values = component as unknown as Json;
  for (const [name, field] of Object.entries(fields)) {
    const stored = json?.[name];
    if (!field.isValid(stored)) continue;
    values[name] = merges && field.merge ? field.merge(stored, values[name]) : field.parse(stored);
  }
}
