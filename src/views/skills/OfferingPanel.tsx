/*
 * Lays out the offering as a recipe line: on one side the offered item between a minus and a plus
 * button, on the other the cores to be gained. The panel reads the selected item, the amount and
 * the inventory switch, and hands them down. The buttons and the box change nothing themselves but
 * call changeNumToOffer and toggleOfferingChooser, and the new values come back through useGame.
 */
import type { CSSProperties } from "react";
import { nameOfItem } from "../../catalogue/itemNames";
import type { ItemId } from "../../content/items/types";
import type { Station } from "../../content/skills/types";
import { numToOffer, offeringCoreYield } from "../../player/activity/offerings";
import { countItemInInventory } from "../../player/bags/bags";
import { pictureOfItem } from "../../player/knowledge/itemPictures";
import { skillForId } from "../../player/levels/skills";
import { changeNumToOffer, toggleOfferingChooser } from "../../rules/skills/page/chooseOffering";
import { getShowingInventory } from "../../rules/skills/page/openStationPage";
import { selectedOffering } from "../../rules/skills/page/shownRecipes";
import { showMessage } from "../../state/notices";
import { formatAbbreviatedCount } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { LabeledIconButton } from "../../ui/buttons/LabeledIconButton";
import { useLongPress } from "../../ui/buttons/useLongPress";
import { legibleColour } from "../../ui/legibleColour";
import { Picture } from "../../ui/pictures/Picture";
import { UprightAmount } from "../../ui/pictures/UprightAmount";
import { useGame } from "../../ui/useGame";
import { RecipeAmountList } from "../recipes/RecipeAmountList";
import { RecipeLine } from "../recipes/RecipeLine";
import styles from "./OfferingPanel.module.css";

/** What is offered for cores, how many at a time, and what that yields. */
export function OfferingPanel({ station }: { readonly station: Station }) {
  const offered = useGame(selectedOffering);
  const amount = useGame(numToOffer);
  // The yield of the whole amount offered at a time, so it follows both the chosen item and the
  // step buttons. The tiles of the chooser ask for the yield of one.
  const cores = useGame(() => offeringCoreYield([offered, amount]));
  // Switches both sides of the line together: the offering box and the list of cores get the same
  // flag.
  const showingInventory = useGame(getShowingInventory);
  // Passed through legibleColour, with grey as the fallback for a skill that has no definition.
  const colour = legibleColour(skillForId(station.skill)?.colour ?? "#444444");
  return (
    <RecipeLine
      name={nameOfItem(offered)}
      takes={
        <>
          <StepButton step={-1} amount={amount} />
          <OfferingBox
            offered={offered}
            amount={amount}
            showingInventory={showingInventory}
            colour={colour}
          />
          <StepButton step={1} amount={amount} />
          <span className="only-spoken">{translateText("{} items offered per action", amount)}</span>
        </>
      }
      makes={
        <RecipeAmountList
          amounts={cores}
          showingInventory={showingInventory}
          colour={colour}
          prefix="+"
          isReagentList={false}
        />
      }
    />
  );
}

/**
 * The box reads only the number held for itself; the rest comes from the panel, so that it agrees
 * with the buttons and the cores beside it.
 */
interface OfferingBoxProps {
  readonly offered: ItemId;
  readonly amount: number;
  readonly showingInventory: boolean;
  readonly colour: string;
}

/**
 * A tap calls toggleOfferingChooser, and a long press shows the item's name as a message.
 */
function OfferingBox({ offered, amount, showingInventory, colour }: OfferingBoxProps) {
  // Read even while the inventory isn't showing, because data-lacking depends on it. Holding 2
  // with 3 to offer sets the mark; holding exactly 3 doesn't. The undefined makes React leave the
  // attribute out, where false would be written as text.
  const held = useGame(() => countItemInInventory(offered));
  const name = nameOfItem(offered);
  const longPress = useLongPress(() => showMessage(name));
  // With 25 held and 3 offered, the box shows x25 and the note -3 while the inventory is showing,
  // and otherwise just -3 without a note.
  const count = formatAbbreviatedCount(showingInventory ? held : amount);
  // Chosen by the same flag as the count, so the spoken sentence fits the number that follows it.
  const sentence = translateText(showingInventory ? "You have:" : "Offering how many per action:");
  return (
    <button
      type="button"
      className={styles.offering}
      style={{ "--colour": colour } as CSSProperties}
      data-lacking={held < amount || undefined}
      aria-label={`${translateText("Offering")}. ${name}. ${sentence} ${count}`}
      onClick={toggleOfferingChooser}
      {...longPress}
    >
      <UprightAmount
        picture={<Picture name={pictureOfItem(offered)} />}
        note={showingInventory ? `-${amount}` : undefined}
        prefix={showingInventory ? "x" : "-"}
        count={count}
      />
    </button>
  );
}

interface StepButtonProps {
  /**
   * The sign picks the icon, the wording and the look, and the value itself is the change that a
   * tap makes.
   */
  readonly step: 1 | -1;
  /**
   * The amount before the press, used just for the spoken label.
   */
  readonly amount: number;
}

/** A long press goes all the way. */
function StepButton({ step, amount }: StepButtonProps) {
  // Two whole sentences instead of one with an exchanged word, as each is a text of its own for
  // translateText.
  const text =
    step > 0
      ? "Increment amount offered. Currently offering {} at a time"
      : "Decrement amount offered. Currently offering {} at a time";
  // A tap asks for a change of 1 or -1, a long press for 10 or -10. The present amount isn't
  // looked at here, so keeping within the limits is left to changeNumToOffer.
  return (
    <LabeledIconButton
      sign={step > 0 ? "plus" : "minus"}
      label={translateText(text, amount)}
      does={step > 0 ? "more" : "less"}
      scale={0.8}
      signScale={0.6}
      margins={[0, 0]}
      onTap={() => changeNumToOffer(step)}
      onLongPress={() => changeNumToOffer(step * 10)}
    />
  );
}
