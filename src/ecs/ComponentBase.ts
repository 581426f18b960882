/** Base of all components: the data of one aspect of an entity. components/schema.ts shows how to declare one. */
import type { Fields } from "./components/schema";

export class ComponentBase<Name extends string = string> {
  /** Type parameter only: lets the compiler tell components apart. No object has this field. */
  readonly isA?: Name;

  get componentId(): number {
    return (this.constructor as ComponentClass).id;
  }
}

/**
 * Id of a component class. Its type also carries the component's name, so that a query by ids knows which components
 * its entities have.
 */
export type Id<Name extends string = string> = number & { readonly of?: Name };

export interface ComponentClass<C extends ComponentBase = ComponentBase> {
  new (): C;
  readonly id: number;
  readonly componentName: string;
  readonly fields: Fields;
}
