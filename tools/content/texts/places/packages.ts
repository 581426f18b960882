/** Words that the screens bring along themselves: each of their parts, on each of its pages. */
import { Packages } from "../../../../src/toolkit/Packages";
import type { Packages as Sources } from "../../ui/packages";
import type { Told } from "../told";

/** Whole screens are judged with what code puts on them. */
const SCREEN = "720,1280";

export function* parts({ all }: Sources): Generator<Told> {
  for (const { name, components } of all.filter(({ name }) => name !== "Samples"))
    for (const { name: part, size } of components.values()) {
      if (`${size}` === SCREEN) continue;
      const component = Packages.create(name, part);
      const source = `content/ui/${name} ${part}`;
      yield { source, show: () => component };
      for (const controller of component.controllers)
        for (const page of controller.pages)
          yield {
            source: `${source}, ${controller.name}=${page}`,
            show() {
              controller.select(page);
              return component;
            },
          };
      component.dispose();
    }
}
