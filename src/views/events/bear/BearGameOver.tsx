/*
 * Announces the winner once the bear game is over. BearGameOver waits a moment before it shows
 * WinnerCard, and WinnerCard reads the finished game to choose title, figures and whether to
 * celebrate. A tap on the backdrop calls closeBearGameOver.
 */
import { useEffect, useState } from "react";
import { device } from "../../../device/device";
import { hasBearWon, isBearGameOver } from "../../../rules/events/bear/bearGame";
import { closeBearGameOver, getBearGame } from "../../../rules/events/bear/bearPlay";
import { getNumBearGamePlayers } from "../../../rules/events/bear/numBearGamePlayers";
import { translateText } from "../../../text/translate";
import { Rays } from "../../../ui/celebration/Rays";
import { HelpOverlayFrame } from "../../../ui/overlays/HelpOverlayFrame";
import { VectorImage } from "../../../ui/pictures/VectorImage";
import { useGame } from "../../../ui/useGame";
import styles from "./BearGameOver.module.css";

/** The last move is seen before the card covers it. */
const lookMillis = 1100;

export function BearGameOver() {
  const isOver = useGame(() => isBearGameOver(getBearGame()));
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    // What the timer call returns becomes the effect's cleanup, so a game that is reset, or a
    // screen that is left, within the wait doesn't bring up the card later.
    if (isOver) return device.timers.after(lookMillis, () => setShown(true));
    // Makes the next game's end wait again instead of showing its card at once.
    setShown(false);
  }, [isOver]);
  // Both are needed: isShown is still true in the render right after a reset, until the effect has
  // run.
  return isOver && isShown && <WinnerCard />;
}

function WinnerCard() {
  const { bearMoves } = useGame(getBearGame);
  // Decides title, figures and the line with the number of moves, which appears just when the
  // hunters won.
  const bearHasWon = useGame(() => hasBearWon(getBearGame()));
  // Of two players, one always wins.
  const isVictory = useGame(getNumBearGamePlayers) === 2 || !bearHasWon;
  const title = translateText(bearHasWon ? "Bear Victory" : "Hunter Victory");
  return (
    <HelpOverlayFrame label={title} onBackdropTap={closeBearGameOver} passTapsThrough>
      <div className={styles.card} data-victory={isVictory || undefined}>
        <div className={styles.winners}>
          {isVictory && <Rays className={styles.rays} />}
          {(bearHasWon ? ["bear.svg"] : ["hunter.svg", "hunter.svg", "hunter.svg"]).map((name, index) => (
            <span key={index} className={styles.winner} data-bear={bearHasWon || undefined}>
              <VectorImage name={name} size="100%" />
            </span>
          ))}
        </div>
        <h2 className={styles.title}>{title}</h2>
        {!bearHasWon && (
          <p className={styles.moves}>
            {translateText("Bear captured in:")}
            <b>{translateText("{} moves", bearMoves)}</b>
          </p>
        )}
      </div>
    </HelpOverlayFrame>
  );
}
