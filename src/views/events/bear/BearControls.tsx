/*
 * Two small controls for the bear game: a button that shows whether one or two play and leaves the
 * asking to its caller, and a counter of the bear's moves that changes colour as they add up. Both
 * follow the game through useGame.
 */
import { getBearGame } from "../../../rules/events/bear/bearPlay";
import { getNumBearGamePlayers } from "../../../rules/events/bear/numBearGamePlayers";
import { tones } from "../../../text/colours";
import { translateText } from "../../../text/translate";
import { LabeledIconButton } from "../../../ui/buttons/LabeledIconButton";
import { Sign } from "../../../ui/pictures/Sign";
import { useGame } from "../../../ui/useGame";
import styles from "./BearGameScreen.module.css";

export function PlayersButton({ onTap }: { readonly onTap: () => void }) {
  const isAlone = useGame(getNumBearGamePlayers) === 1;
  return (
    <LabeledIconButton
      label={translateText("Change number of players")}
      sign={isAlone ? "player" : "twoPlayers"}
      margins={[0, 0]}
      onTap={onTap}
    />
  );
}

function colourOfMoves(moves: number) {
  // The higher limit must be tested first. A count of 36 fails it and gets the fair tone, 39 and
  // more get the bad one, and 34 stays grey.
  if (moves >= 39) return tones.bad;
  return moves >= 35 ? tones.fair : "#dddddd";
}

export function BearMoves() {
  const moves = useGame(() => getBearGame().bearMoves);
  return (
    <span
      className={styles.moves}
      style={{ color: colourOfMoves(moves) }}
      role="img"
      aria-label={translateText("Bear Moves: {}", moves)}
    >
      <Sign name="moves" />
      {moves}
    </span>
  );
}
