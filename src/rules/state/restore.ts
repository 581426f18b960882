/** Restores components of a run from its save. */
import type { ComponentBase, ComponentClass } from "../../ecs/ComponentBase";
import { SaveRecordFactory } from "../events/SaveRecordFactory";
import type { MainDataComponent } from "./MainDataComponent";

/**
 * Copies saved values into the component. Unknown fields and invalid values are ignored; fields that the save lacks keep
 * their value.
 */
export function restore(component: ComponentBase, saved: object) {
  const values = component as unknown as Record<string, unknown>;
  const { fields } = component.constructor as ComponentClass;
  for (const [name, value] of Object.entries(saved)) {
    const field = Object.hasOwn(fields, name) ? fields[name] : null;
    if (field) {
      if (field.isValid(value)) values[name] = field.parse(value);
    } else if (Object.hasOwn(values, name)) values[name] = value;
  }
}

export function restoreRun(main: MainDataComponent, saved: Partial<MainDataComponent>) {
  const { seededRandom, ...rest } = saved;
  restore(main, rest);
  Object.assign(main.seededRandom, seededRandom);
  main.isRestored = true;
  SaveRecordFactory.ContinueBehind(saved);
}
