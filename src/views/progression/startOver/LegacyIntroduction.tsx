/*
 * Explains legacies in a card with a moving picture, above one button whose role depends on
 * startOverAvailable. While that is false, the button says OK and closes the card; once it is
 * true, the button leads into starting over. The backdrop closes the card in both cases, so the
 * player can always decline.
 */
import { openStartOver, startOverAvailable } from "../../../rules/progression/startOver/startOverFlow";
import { closeCard } from "../../../state/pages/pages";
import { translateText } from "../../../text/translate";
import { IconTextButton } from "../../../ui/buttons/IconTextButton";
import { HelpCard } from "../../../ui/overlays/HelpCard";
import { HelpOverlayFrame } from "../../../ui/overlays/HelpOverlayFrame";
import { PictureFrames } from "../../../ui/pictures/PictureFrames";
import { useGame } from "../../../ui/useGame";
import styles from "./LegacyIntroduction.module.css";

/**
 * Gives the names fountain0.png to fountain5.png. The numbers must match the picture files, and
 * their order is the order of the frames.
 */
const fountain = [0, 1, 2, 3, 4, 5].map((frame) => `fountain${frame}.png`);

function close() {
  closeCard("LegacyIntroduction");
}

/** Tells what comes after the end, and leads there once all skills are at their last level. */
export function LegacyIntroduction() {
  // When this is true, the button runs openStartOver alone; close isn't called here on that path.
  const canStartOver = useGame(startOverAvailable);
  const title = translateText("Start a Legacy!");
  return (
    <HelpOverlayFrame label={title} onBackdropTap={close}>
      <HelpCard className={styles.card} special>
        <PictureFrames pictures={fountain} order="round" stepMillis={250} className={styles.fountain} />
        <h2 className={styles.title}>{title}</h2>
        <p className={styles.text}>
          {translateText(
            "Legacies provide powerful bonuses and allow the game to continue after the end\n\nAchieve level 99 in all skills to unlock Legacy upgrades",
          )}
        </p>
      </HelpCard>
      {canStartOver ? (
        <IconTextButton
          className={`${styles.button} ${styles.playAgain}`}
          text={translateText("Play Again?")}
          fontSize={20}
          onTap={openStartOver}
        />
      ) : (
        <IconTextButton
          className={styles.button}
          text={translateText("  OK  ")}
          fontSize={20}
          onTap={close}
        />
      )}
    </HelpOverlayFrame>
  );
}
