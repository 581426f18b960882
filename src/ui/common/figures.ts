/** Shows animated skeletons on a screen: people, lights, fires. Each appears as soon as it is loaded. */
import { ModuleCenter } from "../../core/modules/ModuleCenter";
import { ResLoadList } from "../../core/res/ResLoadList";
import type { SkinRow } from "../../data/tables/rows";
import { engine } from "../../engine/Engine";
import { Skeleton } from "../../engine/skeleton/Skeleton";
import type { Component } from "../../toolkit/widgets";
import { updateConditionalSlots } from "../../world/scenes/ConditionalSlots";
import { putOnHat } from "../../world/skins/hats";
import { skeletonFile } from "../../world/systems/RenderSpine2DSystem";

export interface Figure {
  /** Name of the skeleton. */
  name: string;
  clip: string;
  x: number;
  y: number;
  size?: number;
  mirrored?: boolean;
  /** Animation that is played once when the figure is touched. */
  greeting?: string;
  hat?: SkinRow | null;
}

/** Adds figures to a component. A figure with a larger y is drawn in front. `onAdded` is called for each of them. */
export function showFigures(
  parent: Component,
  figures: readonly Figure[],
  onAdded?: (body: Skeleton) => void,
) {
  const list = new ResLoadList();
  for (const name of new Set(figures.map((one) => one.name))) list.AddSpine(name, skeletonFile(name));
  ModuleCenter.ResModule.StartLoad(list);
  const pendingFigures = new Set(figures);
  const addLoadedFigures = () => {
    for (const figure of pendingFigures) {
      const spine = ModuleCenter.ResModule.GetSpine(figure.name);
      if (spine?.isLoading) continue;
      pendingFigures.delete(figure); // a figure without a skeleton is left out
      if (!spine?.spineTemplet) continue;
      const body = new Skeleton(spine.spineTemplet);
      addFigure(parent, body, figure);
      onAdded?.(body);
    }
    if (pendingFigures.size === 0) engine.clock.cancel(parent, addLoadedFigures);
  };
  engine.clock.everyFrame(parent, addLoadedFigures);
}

function addFigure(parent: Component, skeleton: Skeleton, figure: Figure) {
  const { clip, x, y, size = 1, mirrored, greeting, hat } = figure;
  skeleton.position.set(x, y);
  skeleton.scale.set(mirrored ? -size : size, size);
  skeleton.depth = y;
  skeleton.touchable = greeting !== undefined;
  skeleton.play(clip);
  updateConditionalSlots(skeleton);
  if (hat) putOnHat(skeleton, hat);
  if (greeting) skeleton.on("click", () => skeleton.play(greeting, false, () => skeleton.play(clip)));
  parent.node.addChild(skeleton);
}
