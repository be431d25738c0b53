/*
 * Moves the clock of an in-memory device and switches its store on and off to check when a review
 * is asked for, and that several levels at once lead to a single request.
 */
import { expect, test } from "vitest";
import { woodcuttingSkill } from "../../content/progression/ids";
import { allSkills } from "../../content/progression/skills";
import type { SkillDefinition } from "../../content/progression/types";
import { dayMillis } from "../../device/clock";
import { memoryDevice } from "../../device/memoryDevice";
import { openGame } from "../engine";
import { announceLevelUp } from "./levelUps";
import { maybeAskForReview } from "./maybeAskForReview";

const threeDays = 3 * dayMillis;

test("players who know the game are asked for a review once, as soon as the store can ask", async () => {
  const phone = memoryDevice();
  await openGame(phone);
  const skill = allSkills.find(({ id }) => id === woodcuttingSkill) as SkillDefinition;
  const riseTwice = async () => {
    announceLevelUp(skill);
    announceLevelUp(skill);
    await maybeAskForReview();
    return phone.storeReview.timesAsked;
  };
  // Exactly three days is still too early, as the limit itself is excluded; one millisecond more
  // is enough.
  phone.time.advance(threeDays);
  expect(await riseTwice()).toBe(0);
  phone.time.advance(1);
  // A store that cannot ask does not use up the one request, because the flag is set only after
  // `isAvailable` has answered yes.
  phone.storeReview.available = false;
  expect(await riseTwice()).toBe(0);
  phone.storeReview.available = true;
  expect(await riseTwice()).toBe(1);
  expect(await riseTwice()).toBe(1);
});
