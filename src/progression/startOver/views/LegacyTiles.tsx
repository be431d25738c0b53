import type { ComponentProps } from "react";
import { spentLegacyPoints } from "../../../player/levels/perks";
import { openCard } from "../../../state/pages";
import { translateText } from "../../../text/translate";
import { useGame } from "../../../ui/useGame";
import { allLegacies } from "../../data/legacies";
import { completedRunCount } from "../../skillPoints";
import { PerkTile } from "../../views/PerkTile";
import { isStartingOver } from "../startOverSteps";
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
