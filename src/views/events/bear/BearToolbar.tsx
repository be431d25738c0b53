/*
 * Draws the row of buttons above the bear board, with most of them serving players who hear it.
 * Two are settings read through useGame, so a tap that stores the opposite value also redraws the
 * button's own label. Two others speak without changing the game: one reads a fixed description,
 * the other reads the pieces' places at the moment of the tap.
 */
import { bearSpaceLabel, getBearGame } from "../../../rules/events/bear/bearPlay";
import { announce, showMessage } from "../../../state/notices";
import {
  getPrefersGridLabelsForBearGame,
  getShowUnactionableSpaces,
  setPrefersGridLabelsForBearGame,
  setShowUnactionableSpaces,
} from "../../../state/values";
import { translateText } from "../../../text/translate";
import { LabeledIconButton } from "../../../ui/buttons/LabeledIconButton";
import { useGame } from "../../../ui/useGame";
import { BearMoves, PlayersButton } from "./BearControls";
import styles from "./BearToolbar.module.css";

const description =
  '\n\nThe board has 21 spaces arranged within a circle.\n\n    The center space is denoted with a "C" for center. From there, spaces will have a letter showing which direction they are from center and a number showing how far from center.\n\n    For example, the space "E2" is East of center and 2 spaces away. And the space "S1" would be South of center and 1 space away.\n\n    For spaces that aren\'t straight away in one direction they will have two letters\n\n    For example, the space "N3E" is 3 spaces North of center and towards the East.';

/**
 * Runs on tap and reads the game then, so the toolbar need not redraw when a piece moves.
 */
function tellPieces() {
  const { bear, hunters } = getBearGame();
  // The bear must stay first, as the sentence fills its gaps in order: one bear, then three
  // hunters. With the bear on 5 and hunters on 12, 3 and 7, the labels are those of 5, 3, 7 and
  // 12. toSorted copies, so the hunters in the game keep their order.
  const labels = [bear, ...hunters.toSorted((one, other) => one - other)].map(bearSpaceLabel);
  announce(
    translateText("The bear is in space {}, and the hunters are in spaces {}, {}, and {}.", ...labels),
  );
}

/** What helps players who hear the board. */
export function BearToolbar({ onChangePlayers }: { readonly onChangePlayers: () => void }) {
  const isGrid = useGame(getPrefersGridLabelsForBearGame);
  const showsAll = useGame(getShowUnactionableSpaces);
  // Takes the setting as an argument because the label names the present style and the message
  // after a tap names the coming one.
  const style = (grid: boolean) => translateText(grid ? "as a grid" : "from center");
  return (
    <div className={styles.toolbar}>
      <PlayersButton onTap={onChangePlayers} />
      <LabeledIconButton
        label={translateText("Change space labels. Current setting. {}", style(isGrid))}
        sign="squares"
        margins={[0, 0]}
        onTap={() => {
          setPrefersGridLabelsForBearGame(!isGrid);
          showMessage(translateText("Spaces now labeled {}", style(!isGrid)));
        }}
      />
      <LabeledIconButton
        label={translateText("Describe the board")}
        sign="help"
        margins={[0, 0]}
        onTap={() => announce(translateText(description))}
      />
      <LabeledIconButton
        label={translateText("Show Piece Locations")}
        sign="goThere"
        margins={[0, 0]}
        onTap={tellPieces}
      />
      <LabeledIconButton
        label={translateText(
          "Show unactionable spaces: {}\nTap to toggle.",
          translateText(showsAll ? "true" : "false"),
        )}
        sign={showsAll ? "shown" : "hidden"}
        margins={[0, 0]}
        onTap={() => setShowUnactionableSpaces(!showsAll)}
      />
      <BearMoves />
    </div>
  );
}
