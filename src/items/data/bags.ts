/*
 * Bag records, which `itemForId` merges with the logs into one map.
 */
import type { BagItem } from "../types";
import { hugeBag } from "./ids";

export const bagItems: readonly BagItem[] = [
  { kind: "bag", id: hugeBag, name: "Huge Bag", imageFile: "bag_30.png", worth: 6000, level: 60, slots: 30 },
];
