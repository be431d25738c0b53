import { resetAllLegacies } from "../../../rules/progression/startOver/startOverFlow";
import { translateText } from "../../../text/translate";
import { LegacyHeader, LegacyTiles } from "./LegacyTiles";

/** Where the player chooses what changes all later runs. */
export function LegaciesStep() {
  return (
    <>
      <LegacyHeader reset={{ label: translateText("Reset Legacies"), onTap: resetAllLegacies }} />
      <LegacyTiles />
    </>
  );
}
