import type { ComponentProps, ReactNode } from "react";
import { translateText } from "../../text/translate";
import { IconTextButton } from "../buttons/IconTextButton";
import { HelpCard } from "./HelpCard";
import styles from "./HelpOverlay.module.css";
import { HelpOverlayFrame } from "./HelpOverlayFrame";

interface HelpOverlayProps extends Pick<ComponentProps<typeof HelpOverlayFrame>, "pointsTo"> {
  /** What a screen reader calls the overlay. */
  readonly label: string;
  /** What stands on the card. */
  readonly children: ReactNode;
  /** Puts the card in the frame of what comes once in a run. */
  readonly special?: boolean;
  /** Marks the help as seen, if need be, and closes it. */
  readonly onOk: () => void;
  /** Closes it without a word, so that it comes back; without it, only the button closes it. */
  readonly onBackdropTap?: () => void;
}

/** The card with which the game explains something, and the button below it that the player answers with. */
export function HelpOverlay(props: HelpOverlayProps) {
  const { label, children, special, onOk, onBackdropTap, pointsTo } = props;
  return (
    <HelpOverlayFrame label={label} onBackdropTap={onBackdropTap} pointsTo={pointsTo}>
      <HelpCard special={special}>{children}</HelpCard>
      <IconTextButton className={styles.ok} text={translateText("  OK  ")} fontSize={20} onTap={onOk} />
    </HelpOverlayFrame>
  );
}
