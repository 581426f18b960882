/** Base of all components: what one entity is or has, without behaviour. Declared as components/schema.ts tells. */
import type { Fields } from "./components/schema";

export class ComponentBase<Name extends string = string> {
  /** Tells components apart for the compiler; nothing holds it. */
  readonly isA?: Name;

  get componentId(): number {
    return (this.constructor as ComponentClass).id;
  }
}

/** The number of a component's class. A query by numbers promises the components of that name. */
export type Id<Name extends string = string> = number & { readonly of?: Name };

export interface ComponentClass<C extends ComponentBase = ComponentBase> {
  new (): C;
  readonly id: number;
  readonly componentName: string;
  readonly fields: Fields;
}
