import { device } from "./device";

/** A member of a list, each with the same chance. The list must not be empty. */
export function pickRandomSetMember<Member>(members: readonly Member[], chance = device.chance) {
  return members[Math.floor(chance() * members.length)] as Member;
}
