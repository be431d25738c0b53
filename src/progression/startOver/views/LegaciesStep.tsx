import { translateText } from "../../../text/translate";
import { resetAllLegacies } from "../startOverFlow";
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
