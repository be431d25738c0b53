// biome-ignore-all format: a record is one line of a table.

import {
  ancientBone, ancientLeather, batWing, beastEye, birdMeat, crabLeg, elkHoof, etherealEye, eyeOfDarkness, feather, fortifiedLeather,
  fossilizedBone, heavyLeather, hugeTentacle, largeClaw, lightLeather, normalEye, orcEar, phoenixFeather, powpowPowder, sasquatchFur,
  skelessence, smallClaw, steak, teratornFeather, thunderbirdFeather, tinyEye, venom,
} from "./ids";
import type { ItemTable } from "./itemTable";
import type { PlainItem } from "./types";

/** What enemies leave behind. */
export const combatDropTable: ItemTable<PlainItem> = {
  shared: { kind: "plain" },
  rows: [
    { id: batWing, name: "Bat Wing", worth: 3, level: 1 },
    { id: feather, name: "Feather", worth: 3, level: 5 },
    { id: phoenixFeather, name: "Phoenix Feather", worth: 250, level: 80 },
    { id: teratornFeather, name: "Teratorn Feather", worth: 250, level: 80 },
    { id: thunderbirdFeather, name: "Thunderbird Feather", worth: 250, level: 80 },
    { id: birdMeat, name: "Bird Meat", worth: 20, level: 10 },
    { id: steak, name: "Steak", worth: 30, level: 15 },
    { id: crabLeg, name: "Crab Leg", worth: 20, level: 10 },
    { id: hugeTentacle, name: "Huge Tentacle", worth: 6000, level: 80 },
    { id: lightLeather, name: "Light Leather", worth: 30, level: 15 },
    { id: heavyLeather, name: "Heavy Leather", worth: 120, level: 40 },
    { id: fortifiedLeather, name: "Fortified Leather", worth: 200, level: 60 },
    { id: ancientLeather, name: "Ancient Leather", worth: 400, level: 70 },
    { id: sasquatchFur, name: "Sasquatch Fur", worth: 40, level: 40 },
    { id: elkHoof, name: "Elk Hoof", worth: 30, level: 30 },
    { id: smallClaw, name: "Small Claw", worth: 15, level: 10 },
    { id: largeClaw, name: "Large Claw", worth: 75, level: 40 },
    { id: tinyEye, name: "Tiny Eye", worth: 15, level: 10 },
    { id: normalEye, name: "Normal Eye", worth: 25, level: 10 },
    { id: beastEye, name: "Beast Eye", worth: 50, level: 30 },
    { id: eyeOfDarkness, name: "Eye of Darkness", worth: 80, level: 50 },
    { id: etherealEye, name: "Ethereal Eye", worth: 500, level: 80 },
    { id: orcEar, name: "Orc Ear", worth: 40, level: 40 },
    { id: venom, name: "Venom", worth: 50, level: 27 },
    { id: powpowPowder, name: "Powpow Powder", worth: 50, level: 30 },
    { id: skelessence, name: "Skelessence", worth: 340, level: 55 },
    { id: fossilizedBone, name: "Fossilized Bone", worth: 250, level: 10 },
    { id: ancientBone, name: "Ancient Bone", worth: 420, level: 80 },
  ],
};
