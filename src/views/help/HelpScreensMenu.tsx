/*
 * Lists the helps that can be read again, with the tips below them. A tap on an entry opens its
 * card without closing this menu, and a tap beside the panel closes the menu by its own card name.
 */
import { closeCard, openCard } from "../../state/pages/pages";
import { translateText } from "../../text/translate";
import { IconTextButton } from "../../ui/buttons/IconTextButton";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import styles from "./HelpScreensMenu.module.css";
import { TipsView } from "./TipsView";

/** Each help that the player can read again, by the card that it opens; closed, it leads back to this list. */
const entries = [
  ["Combat Levels", "CombatLevelOverlay"],
  ["Teachings", "TeachingsHelpOverlay"],
  ["Passive Progress", "PassiveProgressOverlay"],
  ["Inventory", "MakeMoreBagsOverlay"],
  ["Stats Screen", "StatsScreenHelpOverlay"],
  ["Box Help", "BoxHelpOverlay"],
  ["Combat Tokens", "CombatTokenHelpOverlay"],
] as const;

/**
 * The buttons follow the order of the entries. There, "as const" keeps each card's name as a
 * literal type, and the name is also the key, so a card should stand in the list only once.
 */
export function HelpScreensMenu() {
  const title = translateText("Help Screens");
  return (
    <HelpOverlayFrame label={title} onBackdropTap={() => closeCard("HelpScreensMenu")}>
      <div className={styles.panel}>
        <h1 className={styles.title}>{title}</h1>
        {entries.map(([name, card]) => (
          <IconTextButton
            key={card}
            text={translateText(name)}
            fontSize={16}
            className={styles.entry}
            onTap={() => openCard(card)}
          />
        ))}
      </div>
      <TipsView />
    </HelpOverlayFrame>
  );
}
