/** Colours of the words for a survivor's state. */
import { ManState } from "../../src/core/vocabulary/ManState";

export const shades: Record<ManState, string> = {
  [ManState.Dead]: "#5a6379",
  [ManState.Healthy]: "#3c7a25",
  [ManState.Unwell]: "#66752a",
  [ManState.Pain]: "#8a6a12",
  [ManState.Sick]: "#a5361c",
  [ManState.Hunger]: "#a35c16",
  [ManState.Famine]: "#8f3b12",
  [ManState.Thirst]: "#1f74a6",
  [ManState.Dehydrated]: "#155484",
  [ManState.Tired]: "#8a5a1e",
  [ManState.Mad]: "#a1348c",
  [ManState.Anxious]: "#7a5a86",
  [ManState.Depressed]: "#54528f",
  [ManState.Henshin]: "#8a3db0",
  [ManState.Cold]: "#2f7a94",
  [ManState.Shivering]: "#2c6590",
  [ManState.Frozen]: "#23508a",
};
