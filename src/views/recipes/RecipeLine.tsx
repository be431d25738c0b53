import type { ReactNode } from "react";
import { onCostInventoryTap } from "../../rules/skills/page/stationPage";
import { Sign } from "../../ui/pictures/Sign";
import styles from "./RecipeLine.module.css";

interface RecipeLineProps {
  /** In the player's language already; none of what is still a secret. */
  readonly name: string | false;
  readonly takes?: ReactNode;
  readonly makes: ReactNode;
}

/** What work takes and what it makes, in one line of sight. A tap beside them changes what the numbers of both tell. */
export function RecipeLine({ name, takes, makes }: RecipeLineProps) {
  return (
    // biome-ignore lint/a11y: the switcher at the foot of the page does the same for everybody else
    <div
      className={styles.recipe}
      onClick={({ target }) => {
        if (takes && !(target as Element).closest("button")) onCostInventoryTap();
      }}
    >
      <span className={styles.name}>{name}</span>
      <div className={styles.line}>
        {takes}
        {takes && <Sign name="arrow" className={styles.arrow} />}
        {makes}
      </div>
    </div>
  );
}
