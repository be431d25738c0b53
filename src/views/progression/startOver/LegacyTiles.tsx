import type { ComponentProps } from "react";
import { allLegacies } from "../../../content/progression/legacies";
import { spentLegacyPoints } from "../../../player/levels/perks";
import { completedRunCount } from "../../../rules/progression/skillPoints";
import { isStartingOver } from "../../../rules/progression/startOver/startOverSteps";
import { openCard } from "../../../state/pages/pages";
import { translateText } from "../../../text/translate";
import { useGame } from "../../../ui/useGame";
import { PerkTile } from "../PerkTile";
import { StepHeader } from "./StepHeader";
import styles from "./steps.module.css";

/** How many legacies the player has chosen, of those that the runs have earned. */
export function LegacyHeader({ reset }: Pick<ComponentProps<typeof StepHeader>, "reset">) {
  const points = useGame(() => ({
    spent: spentLegacyPoints(),
    granted: completedRunCount(isStartingOver()),
  }));
  return (
    <StepHeader
      title={translateText("Choose a Legacy")}
      points={{ ...points, label: translateText("Legacy") }}
      reset={reset}
    />
  );
}

/** All legacies; a tap tells about one, and lets the player learn it. */
export function LegacyTiles() {
  return (
    <div className={`${styles.tiles} ${styles.legacies}`}>
      {allLegacies.map(({ id }) => (
        <PerkTile key={id} perk={id} onTap={() => openCard("PerkDetailPopup", id)} />
      ))}
    </div>
  );
}
