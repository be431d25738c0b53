/*
 * Offers a button that opens the outfits on a tap and saves the worn gear on a long press, with a
 * small hint beside it that explains the long press. Without any outfits neither is drawn.
 */
import { currentOutfit, outfitCount, saveOutfit } from "../../../rules/inventory/outfits";
import { showMessage } from "../../../state/notices";
import { openCard } from "../../../state/pages/pages";
import { getAssistiveMode } from "../../../state/values";
import { translateText } from "../../../text/translate";
import { LabeledIconButton } from "../../../ui/buttons/LabeledIconButton";
import { Sign } from "../../../ui/pictures/Sign";
import { useGame } from "../../../ui/useGame";
import styles from "./OutfitsButton.module.css";

/** Opens the saved outfits, and saves what is worn as the current one. */
export function OutfitsButton() {
  // Outfits are counted from 0 inside the game and from 1 for the player, so outfit 0 is shown as
  // 1.
  const number = useGame(currentOutfit) + 1;
  const count = useGame(outfitCount);
  const isAssistive = useGame(getAssistiveMode);
  // Has to stay below the hooks, which must run on every render even when nothing is drawn.
  if (count < 1) return null;
  const hint = translateText("long-tap to save outfit");
  return (
    <>
      <LabeledIconButton
        label={translateText("Open Outfits Menu\nLong-press to save outfit #{}", number)}
        sign="wear"
        cornerLabel={String(number)}
        margins={[0, 0]}
        onTap={() => openCard("OutfitsPanel")}
        onLongPress={saveOutfit}
      />
      {!isAssistive && (
        <button type="button" className={styles.hint} aria-label={hint} onClick={() => showMessage(hint)}>
          <Sign name="save" size="calc(2.6 * var(--h))" />
        </button>
      )}
    </>
  );
}
