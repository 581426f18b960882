/** Draws one of several by their weights, with the chance of the rules. */
import { late } from "../late";

interface WeightItem<T> {
  id: string;
  weight: number;
  data: T | null;
  /** Its share of the line from 0 to the sum of all weights: [min, max). */
  min: number;
  max: number;
}

export class WeightedRandomTable<T = unknown> {
  list: WeightItem<T>[] = [];
  maxValue = 0;

  AddWeightItem(id: string, weight: number, data: T | null = null) {
    this.list.push({ id, weight, data, min: 0, max: 0 });
  }

  /** After the last item, and before the first draw. */
  Calculate() {
    this.maxValue = 0;
    for (const item of this.list) {
      item.min = this.maxValue;
      this.maxValue += item.weight;
      item.max = this.maxValue;
    }
  }

  /** The id of the item, or "" when none can be drawn. */
  RandomItem() {
    return this.draw()?.id ?? "";
  }
  RandomItemData() {
    return this.draw()?.data ?? null;
  }

  private draw() {
    const place = Math.min(Math.floor(late.GameCore.Random() * this.maxValue), this.maxValue - 1);
    return this.list.find((item) => item.min <= place && place < item.max);
  }
}
