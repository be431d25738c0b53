/*
 * Readies the combat page: open choosers close before the style hint begins.
 */
import { closeChoosers } from "../../player/activity/openChooser";
import { beginStyleHint } from "./combatStyle";

export function openCombatPage() {
  closeChoosers();
  beginStyleHint();
}
