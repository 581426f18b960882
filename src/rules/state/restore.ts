/** Gives the run back what a save has kept of it. */
import type { ComponentBase, ComponentClass } from "../../ecs/ComponentBase";
import { SaveRecordFactory } from "../events/SaveRecordFactory";
import type { MainDataComponent } from "./MainDataComponent";

/** What the component doesn't have, or can't read, is left out; what the save doesn't have stays. */
export function restore(component: ComponentBase, saved: object) {
  const values = component as unknown as Record<string, unknown>;
  const { fields } = component.constructor as ComponentClass;
  for (const [name, value] of Object.entries(saved)) {
    const field = Object.hasOwn(fields, name) ? fields[name] : null;
    if (field) {
      if (field.fits(value)) values[name] = field.read(value);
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
