import type { ReactNode } from "react";
import { type FirstHelpName, finishHelp } from "../../rules/help/firstHelps";
import { closeCard } from "../../state/pages/pages";
import { HelpOverlay } from "../../ui/overlays/HelpOverlay";
import styles from "./helpTexts.module.css";

interface FirstHelpProps {
  /** The name by which it was opened. */
  readonly card: FirstHelpName;
  /** What a screen reader calls it. */
  readonly label: string;
  /** Only the button closes it. */
  readonly mustBeAnswered?: boolean;
  readonly children: ReactNode;
}

/** A help that comes by itself until the player has answered it once; a tap beside it only puts it off. */
export function FirstHelp({ card, label, mustBeAnswered = false, children }: FirstHelpProps) {
  return (
    <HelpOverlay
      label={label}
      onOk={() => finishHelp(card)}
      onBackdropTap={mustBeAnswered ? undefined : () => closeCard(card)}
    >
      <div className={styles.card}>{children}</div>
    </HelpOverlay>
  );
}
