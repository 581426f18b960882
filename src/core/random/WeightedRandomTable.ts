/** Table from which items are drawn at random by their weights, with the random numbers of the current run. */
import { lateImports } from "../lateImports";

interface WeightItem<T> {
  id: string;
  weight: number;
  data: T | null;
  /** The item is drawn for values in [min, max), a part of the range from 0 to the sum of all weights. */
  min: number;
  max: number;
}

export class WeightedRandomTable<T = unknown> {
  list: WeightItem<T>[] = [];
  maxValue = 0;

  AddWeightItem(id: string, weight: number, data: T | null = null) {
    this.list.push({ id, weight, data, min: 0, max: 0 });
  }

  /** Computes the ranges. To be called after the last item was added, and before the first draw. */
  Calculate() {
    this.maxValue = 0;
    for (const item of this.list) {
      item.min = this.maxValue;
      this.maxValue += item.weight;
      item.max = this.maxValue;
    }
  }

  /** Id of a random item; "" when none can be drawn. */
  RandomItem() {
    return this.draw()?.id ?? "";
  }
  RandomItemData() {
    return this.draw()?.data ?? null;
  }

  private draw() {
    const value = Math.min(Math.floor(lateImports.GameCore.Random() * this.maxValue), this.maxValue - 1);
    return this.list.find((item) => item.min <= value && value < item.max);
  }
}
