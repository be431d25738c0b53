import { device } from "./device";

/** A member of a list, each with the same chance. The list must not be empty. */
export function pickRandomSetMember<Member>(members: readonly Member[]) {
  return members[Math.floor(device.chance() * members.length)] as Member;
}
