/*
 * Puts the bear game's screen together from board, controls, the talking portrait and the game
 * over card. The number of players decides the top: alone there is a header and Emily, while two
 * players get a heading that is just spoken. Assistive mode swaps the corner controls for a
 * toolbar. Either way a wish to change the number of players opens the same question, and its
 * answer goes to updateNumPlayers.
 */
import { useState } from "react";
import { emilyAfterWins } from "../../../content/events/bear/emilyLines";
import { isExpeditionsEchoOpen } from "../../../player/activity/echoPreparation";
import {
  bearRewardRemainingMillis,
  showRewardTimeNotice,
  updateNumPlayers,
} from "../../../rules/events/bear/bearPlay";
import { emilyLine } from "../../../rules/events/bear/emily";
import { getNumBearGamePlayers } from "../../../rules/events/bear/numBearGamePlayers";
import { openScreenHelp } from "../../../rules/help/openScreenHelp";
import { getAssistiveMode } from "../../../state/values";
import { formatDurationCompact, formatDurationWords } from "../../../text/formatDurations";
import { translateText } from "../../../text/translate";
import { PageHeader } from "../../../ui/bars/PageHeader";
import { ConfirmCancelDialog } from "../../../ui/overlays/ConfirmCancelDialog";
import { DialogueLine } from "../../../ui/pictures/DialogueLine";
import { useClock } from "../../../ui/useClock";
import { useGame } from "../../../ui/useGame";
import { BearBoard } from "./BearBoard";
import { BearMoves, PlayersButton } from "./BearControls";
import { BearGameOver } from "./BearGameOver";
import styles from "./BearGameScreen.module.css";
import { BearToolbar } from "./BearToolbar";

/** An old board game: three hunters against a bear, alone or with a friend beside the phone. */
export function BearGameScreen() {
  // Whether the question about the number of players is open; the game itself lives outside the
  // component.
  const [isAsking, setAsking] = useState(false);
  const isAlone = useGame(getNumBearGamePlayers) === 1;
  const isAssistive = useGame(getAssistiveMode);
  // Both hooks must run on every render, which holds here because the hook call stands before the
  // && and isAlone was read above.
  const leavesRoom = useGame(isExpeditionsEchoOpen) && !isAlone;
  const ask = () => setAsking(true);
  return (
    <div className={styles.screen} data-leaves-room={leavesRoom || undefined}>
      {isAlone ? (
        <PageHeader
          title={translateText("Bear Game")}
          colour="#442700"
          hasBoard
          onHelp={() => openScreenHelp("bear_game")}
        />
      ) : (
        <h1 className="only-spoken">{translateText("Bear Game")}</h1>
      )}
      {isAlone && <Emily />}
      {isAssistive && <BearToolbar onChangePlayers={ask} />}
      <div className={styles.table}>
        {!isAssistive && (
          <div className={styles.corners}>
            <PlayersButton onTap={ask} />
            <BearMoves />
          </div>
        )}
        <BearBoard />
      </div>
      {isAsking && <PlayersQuestion onClose={() => setAsking(false)} />}
      <BearGameOver />
    </div>
  );
}

/**
 * Measured in characters, not in drawn width; of equally long lines the first is kept. There must
 * be at least one line, as reduce without a starting value throws on an empty list.
 */
const longestLine = emilyAfterWins
  .flat()
  .reduce((longest, line) => (line.length > longest.length ? line : longest));

const rewardTime = () => {
  const remaining = bearRewardRemainingMillis();
  // No time left means no caption, rather than a duration of zero. Otherwise assistive mode gets
  // words and everybody else the short form.
  if (remaining === 0) return "";
  return getAssistiveMode() ? formatDurationWords(remaining) : formatDurationCompact(remaining);
};

/** Her box has room for her longest line, so that the board never moves. */
function Emily() {
  // Drawn twice below: an invisible copy with the longest line and a placeholder subtitle gives
  // the box its size, and the visible one carries this line and the remaining time.
  const line = useClock(emilyLine);
  const caption = useClock(rewardTime);
  const portrait = { speaker: "Emily", faceImage: "face_emily.png", glowColour: "#f4d068" };
  return (
    <button type="button" className={styles.emily} onClick={showRewardTimeNotice}>
      <span className={styles.room} aria-hidden>
        <DialogueLine {...portrait} line={longestLine} subtitle="0" />
      </span>
      <span className={styles.said}>
        <DialogueLine {...portrait} line={line} subtitle={caption} />
      </span>
    </button>
  );
}

function PlayersQuestion({ onClose }: { readonly onClose: () => void }) {
  // The question offers the other number: alone it asks about two players and confirming passes 2,
  // otherwise it asks about one and passes 1.
  const isAlone = useGame(getNumBearGamePlayers) === 1;
  return (
    <ConfirmCancelDialog
      title={translateText(isAlone ? "Reset game for two players?" : "Reset game for one player?")}
      onConfirm={() => {
        // Closes the question before the number changes, since its title follows that number and
        // would otherwise turn into the opposite question.
        onClose();
        updateNumPlayers(isAlone ? 2 : 1);
      }}
      onCancel={onClose}
    />
  );
}
