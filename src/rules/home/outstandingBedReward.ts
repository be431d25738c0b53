import { bedTable } from "../../content/items/beds";
import { getBedRewardLevelOutstanding } from "../../state/values";

/** The Dream Chest that waits at home after a good sleep. */
export function outstandingBedRewardItem() {
  return bedTable.rows.find(({ rewardLevel }) => rewardLevel === getBedRewardLevelOutstanding())
    ?.rewardContainer;
}
