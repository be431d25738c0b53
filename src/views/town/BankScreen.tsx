/*
 * Lets the player pick one kind of bar to earn daily interest and shows what that pick would
 * bring. The choice lives in BankScreen's own state while tiles are tapped, and the interest line
 * follows it at once. Only the OK button hands it to confirmBankChoice; a tap on the backdrop
 * closes the card without doing so. Each tile works out for itself whether the smithing level
 * opens its bar.
 */
import { type CSSProperties, useState } from "react";
import { nameOfItem } from "../../catalogue/itemNames";
import { barItems } from "../../content/items/itemSets";
import type { ItemId } from "../../content/items/types";
import { communitySkill, smithingSkill } from "../../content/progression/ids";
import { infrastructureBank } from "../../content/town/ids";
import { countItemInInventory } from "../../player/bags/bags";
import { pictureOfItem } from "../../player/knowledge/itemPictures";
import { resourceUnlockLevel } from "../../player/knowledge/requiredLevels";
import { effectiveSkillLevel } from "../../player/levels/effectiveSkillLevel";
import { skillForId } from "../../player/levels/skills";
import {
  bankInterestFor,
  bankInterestRate,
  bankMaxInterestBars,
  chosenBankBar,
  confirmBankChoice,
} from "../../rules/town/bank";
import { awaitedCommunityLevel } from "../../rules/town/infrastructure";
import { showMessage } from "../../state/notices";
import { closeCard } from "../../state/pages/pages";
import { contrastingShade } from "../../text/colours";
import {
  formatAbbreviatedCount,
  formatNumberForLocale,
  fractionAsPercentText,
} from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { IconTextButton } from "../../ui/buttons/IconTextButton";
import { CountingNumber } from "../../ui/CountingNumber";
import { HelpCard } from "../../ui/overlays/HelpCard";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { Picture } from "../../ui/pictures/Picture";
import { Sign } from "../../ui/pictures/Sign";
import { useGame } from "../../ui/useGame";
import styles from "./BankScreen.module.css";

/** The bank, which adds to one kind of bar each day. */
export function BankScreen() {
  // chosenBankBar supplies the starting choice only; later taps change this state alone. Tapping
  // the chosen bar again sets it to undefined, and OK then confirms having no bar chosen.
  const [chosen, setChosen] = useState(chosenBankBar);
  const rate = useGame(bankInterestRate);
  const most = useGame(bankMaxInterestBars);
  // Without a choice the interest is 0, and bankInterestFor is not asked.
  const interest = useGame(() => (chosen === undefined ? 0 : bankInterestFor(chosen)));
  // Undefined means there is no level to wait for, and the line about it is left out.
  const awaited = useGame(() => awaitedCommunityLevel(infrastructureBank));
  return (
    <HelpOverlayFrame label={translateText("Bank")} onBackdropTap={() => closeCard("BankScreen")}>
      <HelpCard dark className={styles.card}>
        <h2 className={styles.title}>{translateText("Bank")}</h2>
        <p className={styles.text}>{translateText("Earn {}% interest on:", fractionAsPercentText(rate))}</p>
        {awaited !== undefined && (
          <p className={styles.awaited}>{translateText("unlocked at level {}", awaited)}</p>
        )}
        <div className={styles.bars}>
          {barItems.map((bar) => (
            <BarTile
              key={bar}
              bar={bar}
              isChosen={bar === chosen}
              onTap={() => setChosen(bar === chosen ? undefined : bar)}
            />
          ))}
        </div>
        <p className={styles.most}>{translateText("(max {} bars)", formatNumberForLocale(most))}</p>
        <p className={styles.text}>
          <CountingNumber value={interest} format={interestText} />
        </p>
      </HelpCard>
      <IconTextButton
        className={styles.ok}
        text={translateText("  OK  ")}
        fontSize={20}
        onTap={() => confirmBankChoice(chosen)}
      />
    </HelpOverlayFrame>
  );
}

/**
 * The singular is used for exactly 1, so 0 reads as "0 bars". The count is formatted first, then
 * set into the bar phrase, which in turn fills the sentence.
 */
function interestText(bars: number) {
  const count = formatNumberForLocale(bars);
  return translateText(
    "Daily Interest:  {}",
    bars === 1 ? translateText("{} bar", count) : translateText("{} bars", count),
  );
}

interface BarTileProps {
  readonly bar: ItemId;
  readonly isChosen: boolean;
  readonly onTap: () => void;
}

/**
 * A locked tile stays a working button: instead of choosing the bar, a tap shows the level it
 * needs. Disabling it would lose that message.
 */
function BarTile({ bar, isChosen, onTap }: BarTileProps) {
  const held = useGame(() => formatAbbreviatedCount(countItemInInventory(bar)));
  const level = useGame(() => resourceUnlockLevel(bar));
  // Reaching the level is enough: with a required level of 20, 19 is locked and 20 is open.
  const isOpen = useGame(() => effectiveSkillLevel(smithingSkill) >= level);
  const colour = contrastingShade(skillForId(communitySkill)?.colour ?? "#444444");
  const state = translateText(isChosen ? "Selected¦bar" : "Not selected¦bar");
  // Spoken as part of the label, which replaces the button's visible content for screen readers; a
  // bare number or a lock would not explain itself there.
  const stock = isOpen
    ? translateText("{} in inventory", held)
    : translateText("unlocked at level {}", level);
  return (
    <button
      type="button"
      className={styles.bar}
      style={{ "--glow": colour } as CSSProperties}
      aria-label={`${nameOfItem(bar)}\n${state}. ${stock}`}
      aria-pressed={isChosen}
      onClick={isOpen ? onTap : () => showMessage(translateText("unlocked at level {}", level))}
    >
      {isOpen ? (
        <>
          <Picture name={pictureOfItem(bar)} className={styles.picture} />
          {held}
        </>
      ) : (
        <>
          <Sign name="lock" size="calc(4.5 * var(--h))" />
          {level}
        </>
      )}
    </button>
  );
}
