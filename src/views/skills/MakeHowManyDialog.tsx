import { type MouseEvent, type RefObject, useState } from "react";
import type { RecipeDefinition } from "../../content/recipes/types";
import { maxCraftableCount } from "../../player/activity/craftableCount";
import { showMessage } from "../../state/notices";
import { tones } from "../../text/colours";
import { formatAbbreviatedCount } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { LabeledIconButton } from "../../ui/buttons/LabeledIconButton";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { useGame } from "../../ui/useGame";
import styles from "./MakeHowManyDialog.module.css";

const amountRows: readonly (readonly number[])[] = [
  [1, 2, 5],
  [10, 25, 50],
  [100, 250, 500],
  [1000, 2500, 5000],
];

interface MakeHowManyDialogProps {
  /** What the station makes when it is started. */
  readonly recipe: RecipeDefinition;
  readonly onChoose: (amount: number) => void;
  /** The owner removes the dialog. */
  readonly onClose: () => void;
  /** The part of the page that tells what is made. */
  readonly above?: RefObject<HTMLElement | null>;
}

/** Asks how many of a recipe to make. */
export function MakeHowManyDialog({ recipe, onChoose, onClose, above }: MakeHowManyDialogProps) {
  const most = useGame(() => maxCraftableCount(recipe));
  // The phone's keyboard comes up then.
  const [isTyping, setIsTyping] = useState(false);
  const choose = (amount: number) => {
    onChoose(amount);
    onClose();
  };
  const title = translateText("Make how many?");
  return (
    <HelpOverlayFrame
      label={title}
      backdropColour="var(--menu-shade)"
      onBackdropTap={onClose}
      above={isTyping ? undefined : above}
      spaceBelow={isTyping ? 40 : 25}
    >
      <fieldset className={styles.box} onMouseDown={keepTyping}>
        <h2 className={styles.title}>{title}</h2>
        {amountRows.map((row) => (
          <AmountRow key={row[0]} amounts={row.filter((amount) => amount <= most)} onChoose={choose} />
        ))}
        <CustomAmount most={most} onChoose={choose} onTyping={setIsTyping} />
      </fieldset>
    </HelpOverlayFrame>
  );
}

/** A button that took the focus would lower the keyboard and with it the dialog, away from under the finger. */
function keepTyping(event: MouseEvent) {
  if (!(event.target instanceof HTMLInputElement)) event.preventDefault();
}

interface AmountRowProps {
  readonly amounts: readonly number[];
  readonly onChoose: (amount: number) => void;
}

function AmountRow({ amounts, onChoose }: AmountRowProps) {
  if (amounts.length === 0) return null;
  return (
    <div className={styles.row}>
      {amounts.map((amount) => (
        <LabeledIconButton
          key={amount}
          label={String(amount)}
          pressedColour="#e69f00"
          scale={1.1}
          onTap={() => onChoose(amount)}
        >
          <span style={{ fontSize: `calc(${textSizeOf(amount)} * var(--t))` }}>
            {formatAbbreviatedCount(amount)}
          </span>
        </LabeledIconButton>
      ))}
    </div>
  );
}

/** Long numbers are written smaller, so that all fit the same button. */
function textSizeOf(amount: number) {
  if (amount < 10) return 28;
  if (amount < 100) return 22;
  return amount < 1000 ? 16 : 12;
}

interface CustomAmountProps {
  readonly most: number;
  readonly onChoose: (amount: number) => void;
  readonly onTyping: (isTyping: boolean) => void;
}

function CustomAmount({ most, onChoose, onTyping }: CustomAmountProps) {
  const [entered, setEntered] = useState("");
  const confirm = () => {
    const amount = Number(entered);
    if (amount > most) showMessage(translateText("can't make that many"));
    else if (amount > 0) onChoose(amount);
    else showMessage(translateText("custom value must be > 0"));
  };
  return (
    <form
      className={styles.custom}
      onSubmit={(event) => {
        event.preventDefault();
        confirm();
      }}
    >
      <input
        className={styles.entry}
        type="text"
        inputMode="numeric"
        enterKeyHint="done"
        autoComplete="off"
        maxLength={9}
        placeholder={translateText("custom")}
        aria-label={translateText("custom")}
        value={entered}
        onFocus={() => onTyping(true)}
        onBlur={() => onTyping(false)}
        onChange={(event) => setEntered(event.target.value.replace(/\D/g, ""))}
      />
      <LabeledIconButton
        sign="tick"
        label={translateText("confirm entered value")}
        pressedColour={tones.good}
        margins={[0, 0]}
        onTap={confirm}
      />
    </form>
  );
}
