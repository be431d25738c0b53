import { buildNumber } from "../../device/build";
import { getFirstOpenBuildNumber, setFirstOpenBuildNumber } from "../../state/values";

/** Early players are thanked later on. */
export function noteFirstBuild() {
  if (getFirstOpenBuildNumber() === 0) setFirstOpenBuildNumber(buildNumber);
}
