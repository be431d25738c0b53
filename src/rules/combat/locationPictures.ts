import type { CombatLocation } from "../../content/combat/types";

/** What lies behind the enemies of a place. */
export function locationPicture({ name }: CombatLocation) {
  return name.toLowerCase().replaceAll("'", "").replaceAll(" ", "_");
}
