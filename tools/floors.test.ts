import { expect, test } from "vitest";
import { objection, orderOfRooms } from "./floors.js";

const order = ["audio", "town", "town/trading", "skills", "combat"];
const screens = new Set(["skills/views/StationScreen.tsx"]);

const refused = [
  // Floors, from the bottom up
  ["device/clock.ts", "text/translate.ts"],
  ["text/translate.ts", "state/values.ts"],
  ["skills/data/spots.ts", "text/translate.ts"],
  ["skills/types.ts", "skills/spots.ts"],
  ["state/values.ts", "records/itemLookup.ts"],
  ["records/itemLookup.ts", "player/bags/bags.ts"],
  ["player/bags/bags.ts", "skills/spots.ts"],
  ["skills/spots.ts", "react"],
  ["skills/spots.ts", "skills/views/StationScreen.tsx"],
  ["rooms.ts", "ui/useGame.ts"],
  ["ui/useGame.ts", "skills/views/SpotPicture.tsx"],
  ["state/views/SaveFilesScreen.tsx", "app/screens.tsx"],
  // Rooms
  ["audio/music.ts", "town/infrastructure.ts"],
  ["town/infrastructure.ts", "town/trading/offers.ts"],
  ["town/trading/offers.ts", "skills/spots.ts"],
  ["skills/spots.ts", "garden/beds.ts"],
  ["combat/views/CombatScreen.tsx", "skills/views/StationScreen.tsx"],
] as const;

const allowed = [
  ["skills/types.ts", "items/data/ids.ts"],
  ["state/values.ts", "skills/types.ts"],
  ["combat/fight.ts", "town/trading/offers.ts"],
  ["audio/views/TrackList.tsx", "combat/fight.ts"],
  ["combat/views/CombatScreen.tsx", "skills/views/SpotPicture.tsx"],
  ["skills/views/SkillPages.tsx", "skills/views/StationScreen.tsx"],
  ["app/screens.tsx", "skills/views/StationScreen.tsx"],
] as const;

test("a file imports only from its own floor and room or from those below", () => {
  const objections = (pairs: readonly (readonly [string, string])[]) =>
    pairs.filter(([from, to]) => objection(from, to, order, screens));
  expect(objections(refused)).toEqual(refused);
  expect(objections(allowed)).toEqual([]);
  // The guide is where the order is written down.
  expect(orderOfRooms()).toContain("combat");
});
