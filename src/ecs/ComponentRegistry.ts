/** Knows every component by name and number, and turns components into JSON and back. */
import type { ComponentBase, ComponentClass } from "./ComponentBase";
import type { Entity } from "./Entity";
import type { ComponentEntry } from "./prefabs/format";

type Json = Record<string, unknown>;

export class ComponentRegistry {
  private static readonly byId = new Map<number, ComponentClass>();
  private static readonly byName = new Map<string, ComponentClass>();

  /** Takes all components that there are; the start calls it before the first world. */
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

  /** `onCreated` may still change the component: the entity, and the systems, get it afterwards. */
  static AddComponentToEnity(
    entity: Entity,
    { name, component: json }: ComponentEntry,
    onCreated?: ((component: ComponentBase) => void) | null,
  ) {
    const Kind = ComponentRegistry.byName.get(name);
    if (!Kind) return;
    const component = new Kind();
    fill(component, json as Json, Kind, false);
    onCreated?.(component);
    entity.AddComponentAdv(Kind, component);
  }

  /** Fills the component that the entity has. Lists of points grow by those of the file. */
  static LoadComponentJson(name: string, entity: Entity, json: object) {
    const Kind = ComponentRegistry.byName.get(name);
    const component = Kind && entity.GetComponent(Kind);
    if (component) fill(component, json as Json, Kind, true);
  }

  /** Null when there is no component of that name. Vectors and lists are the component's own. */
  static ComponentToJson(name: string, component: ComponentBase): object | null {
    const Kind = ComponentRegistry.byName.get(name);
    if (!Kind) return null;
    const values = component as unknown as Json;
    return Object.fromEntries(Object.keys(Kind.fields).map((field) => [field, values[field]]));
  }

  /** What can't be used in an entry of a file, a sentence each. */
  static FaultsOf({ name, component: json }: ComponentEntry) {
    const Kind = ComponentRegistry.byName.get(name);
    if (!Kind) return [`没有叫“${name}”的组件`];
    return Object.entries(json ?? {}).flatMap(([key, value]) => {
      const field = Kind.fields[key];
      if (field) return field.fits(value) ? [] : [`${name}的“${key}”读不懂：${JSON.stringify(value)}`];
      return key === "saveDataInGounp" ? [] : [`${name}没有“${key}”这一项`];
    });
  }
}

function fill(component: ComponentBase, json: Json, { fields }: ComponentClass, joins: boolean) {
  const values = component as unknown as Json;
  for (const [name, field] of Object.entries(fields)) {
    const stored = json?.[name];
    if (!field.fits(stored)) continue;
    values[name] = joins && field.join ? field.join(stored, values[name]) : field.read(stored);
  }
}
