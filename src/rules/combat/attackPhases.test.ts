import { expect, test } from "vitest";
import { hayloftLocation } from "../../content/combat/ids";
import { hemlockLogs } from "../../content/items/ids";
import { cooksCampStation, forestForgeStation, hemlockSpot } from "../../content/skills/ids";
import { allStations } from "../../content/skills/stations";
import { memoryDevice } from "../../device/memoryDevice";
import { setActiveSpot, spotForId } from "../../player/activity/activeSpot";
import { addItemStackToInventory } from "../../player/bags/bags";
import { startPlaying, stopPlaying } from "../../state/gameLoop";
import { openGame } from "../engine";
import { activityPhase } from "../skills/activity";
import { fireMillisLeft, lightSelectedFireLog, logBurnSeconds } from "../skills/fires";
import { enemyAttackPhase, playerAttackPhase } from "./attackPhases";

test("bars and fires stand where the clock says, also after a short absence", async () => {
  const phone = memoryDevice();
  await openGame(phone);
  startPlaying();
  addItemStackToInventory([hemlockLogs, 50]);
  const fires = allStations.filter(({ id }) => id === forestForgeStation || id === cooksCampStation);
  for (const station of fires) lightSelectedFireLog(station);
  /** How much of its period each running bar has filled. */
  const stands = () =>
    [playerAttackPhase(), enemyAttackPhase(), activityPhase()].map(
      (phase) => phase && ((phone.time.now() - phase.originMillis) % phase.duration) / phase.duration,
    );

  setActiveSpot(spotForId(hayloftLocation));
  phone.time.advance(1000);
  const [player, enemy, action] = stands();
  expect(player).toBeCloseTo(1000 / (playerAttackPhase()?.duration ?? 0));
  expect(enemy).toBeCloseTo(1000 / (enemyAttackPhase()?.duration ?? 0));
  expect(action).toBeUndefined();
  const burnt = 1000 * logBurnSeconds(hemlockLogs) - 1000;
  expect(fires.map(fireMillisLeft)).toEqual([burnt, burnt]);

  setActiveSpot(spotForId(hemlockSpot));
  phone.time.advance(1000);
  stopPlaying();
  phone.time.sleep(4000);
  startPlaying();
  const duration = activityPhase()?.duration ?? 0;
  expect(stands()).toEqual([undefined, undefined, (5000 % duration) / duration]);
});
