/*
 * Shows the offered item beside the cores it yields, with buttons below them that change the
 * amount. The panel reads the choice, the amount and the display mode once and hands them down as
 * props, so the parts agree within one render. The components keep no state of their own: taps go
 * to toggleOfferingChooser and changeNumToOffer, and the panel reads its values back through
 * useGame.
 */
import type { CSSProperties } from "react";
import { numToOffer, offeringCoreYield } from "../../player/activity/offerings";
import { countItemInInventory } from "../../player/bags/bags";
import { pictureOfItem } from "../../player/knowledge/itemPictures";
import { skillForId } from "../../player/levels/skills";
import { CostInventorySwitcher } from "../../recipes/views/CostInventorySwitcher";
import { RecipeAmountList } from "../../recipes/views/RecipeAmountList";
import { nameOfItem } from "../../records/itemNames";
import { showMessage } from "../../state/notices";
import { formatAbbreviatedCount } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { LabeledIconButton } from "../../ui/buttons/LabeledIconButton";
import { useLongPress } from "../../ui/buttons/useLongPress";
import { legibleColour } from "../../ui/legibleColour";
import { Picture } from "../../ui/pictures/Picture";
import { useGame } from "../../ui/useGame";
import { changeNumToOffer, toggleOfferingChooser } from "../page/chooseOffering";
import { getShowingInventory } from "../page/openStationPage";
import { selectedOffering } from "../page/shownRecipes";
import type { Station } from "../types";
import styles from "./OfferingPanel.module.css";

/** What is offered for cores, how many at a time, and what that yields. */
export function OfferingPanel({ station }: { readonly station: Station }) {
  const offered = useGame(selectedOffering);
  const amount = useGame(numToOffer);
  // Worked out from the two values read just above, as an item and count pair, so it must stay
  // below them. One offering can yield several kinds of cores, hence a list.
  const cores = useGame(() => offeringCoreYield([offered, amount]));
  const showingInventory = useGame(getShowingInventory);
  // The grey stands in when the skill isn't found or has no colour. It goes through legibleColour
  // too, so the children get a string in every case.
  const colour = legibleColour(skillForId(station.skill)?.colour ?? "#444444");
  return (
    <div className={styles.panel}>
      <div className={styles.amounts}>
        <OfferingBox offered={offered} amount={amount} showingInventory={showingInventory} colour={colour} />
        <CostInventorySwitcher showingInventory={showingInventory} colour={colour} />
        <RecipeAmountList
          amounts={cores}
          showingInventory={showingInventory}
          colour={colour}
          prefix="+"
          isReagentList={false}
        />
      </div>
      <div className={styles.steps}>
        <StepButton step={1} amount={amount} colour={colour} />
        <span className={styles.amount}>
          <span aria-hidden>x{amount}</span>
          <span className="only-spoken">{translateText("{} items offered per action", amount)}</span>
        </span>
        <StepButton step={-1} amount={amount} colour={colour} />
      </div>
    </div>
  );
}

interface OfferingBoxProps {
  readonly offered: number;
  readonly amount: number;
  readonly showingInventory: boolean;
  readonly colour: string;
}

function OfferingBox({ offered, amount, showingInventory, colour }: OfferingBoxProps) {
  // Compared with the amount whichever number is shown. With 3 held and 5 per action the button is
  // marked data-lacking; with 5 held the comparison is false and becomes undefined, so that React
  // leaves the attribute out instead of writing "false".
  const held = useGame(() => countItemInInventory(offered));
  const name = nameOfItem(offered);
  const longPress = useLongPress(() => showMessage(name));
  // With 3 held and 5 per action this takes the 3 in inventory mode, shown after an "x", and
  // otherwise the 5, shown after a "-". The spoken sentence below has to switch on the same flag
  // to fit the number.
  const count = formatAbbreviatedCount(showingInventory ? held : amount);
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
      <Picture name={pictureOfItem(offered)} className={styles.picture} />
      {showingInventory ? "x" : "-"} {count}
    </button>
  );
}

interface StepButtonProps {
  readonly step: 1 | -1;
  readonly amount: number;
  readonly colour: string;
}

/** A long press goes all the way. */
function StepButton({ step, amount, colour }: StepButtonProps) {
  const text =
    step > 0
      ? "Increment amount offered. Currently offering {} at a time"
      : "Decrement amount offered. Currently offering {} at a time";
  // A tap passes on 1 or -1, a long press 10 or -10. No limit is applied here.
  return (
    <LabeledIconButton
      sign={step > 0 ? "plus" : "minus"}
      label={translateText(text, amount)}
      colour={colour}
      signColour="#ffffff"
      scale={0.8}
      signScale={0.6}
      margins={[0, 0]}
      onTap={() => changeNumToOffer(step)}
      onLongPress={() => changeNumToOffer(step * 10)}
    />
  );
}
