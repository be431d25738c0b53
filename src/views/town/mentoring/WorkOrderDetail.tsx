/*
 * Lets the player set how many work orders to spend on a recipe and starts the work. The number of
 * orders is the one piece of state; the duration, the amounts used and gained, and the limits of
 * the buttons are all worked out from it by the rules on each render. The figures on screen are
 * hidden from screen readers, which get full sentences in their place. On OK, startWorkOrder
 * decides, and the parent is told only if it agrees.
 */
import { type CSSProperties, useState } from "react";
import { nameOfItem } from "../../../catalogue/itemNames";
import { workOrder } from "../../../content/items/ids";
import type { ItemAmount } from "../../../content/items/types";
import type { RecipeDefinition } from "../../../content/recipes/types";
import type { MenteeDefinition } from "../../../content/town/mentoring/types";
import { pictureOfItem } from "../../../player/knowledge/itemPictures";
import { getRecipeInputs, getRecipeOutputs } from "../../../player/knowledge/recipeAmounts";
import { menteeStarLevel } from "../../../player/levels/menteeStars";
import { skillForId } from "../../../player/levels/skills";
import {
  canRaiseWorkOrders,
  startWorkOrder,
  steppedWorkOrders,
  workOrderDurationText,
  workOrderDurationWords,
  workOrderRuns,
} from "../../../rules/town/mentoring/delegateWork";
import { mostWorkOrders } from "../../../rules/town/mentoring/workOrders";
import { contrastingShade } from "../../../text/colours";
import { formatAbbreviatedCount } from "../../../text/formatNumbers";
import { joinTexts, translateText } from "../../../text/translate";
import { AmountButtons } from "../../../ui/buttons/AmountButtons";
import { IconTextButton } from "../../../ui/buttons/IconTextButton";
import { legibleColour } from "../../../ui/legibleColour";
import { LockableImage } from "../../../ui/pictures/LockableImage";
import { Picture } from "../../../ui/pictures/Picture";
import { Sign } from "../../../ui/pictures/Sign";
import { useGame } from "../../../ui/useGame";
import styles from "./WorkOrderDetail.module.css";

interface WorkOrderDetailProps {
  readonly mentee: MenteeDefinition;
  readonly recipe: RecipeDefinition;
  /**
   * Called once startWorkOrder has reported success. DelegateWorkScreen closes its card on it.
   */
  readonly onStarted: () => void;
}

/** How many orders the work shall take, what it uses up and what comes of it. */
export function WorkOrderDetail({ mentee, recipe, onStarted }: WorkOrderDetailProps) {
  // One order is both the start and the least, as the buttons for lowering are off unless the
  // count is above 1.
  const [orders, setOrders] = useState(1);
  // The star level passed here is 0, not the mentee's own, so stars don't help to unlock the OK
  // button. A result of 1 run opens it, a result of 0 greys it out. Balance asks the same function
  // with the real level, so its figures can differ from this test.
  const isWorthIt = useGame(() => workOrderRuns(orders, recipe, 0) >= 1);
  // The upper limit depends on the recipe and the mentee as well as on the count, so it is left to
  // the rules.
  const canRaise = useGame(() => canRaiseWorkOrders(orders, recipe, mentee.id));
  // Each of the four buttons sends a step, and steppedWorkOrders turns it and the present count
  // into the new one. Nothing here clamps the result, so keeping it in range is the task of that
  // function.
  return (
    <div className={styles.detail}>
      <Balance mentee={mentee} recipe={recipe} orders={orders} />
      <AmountButtons
        labels={{
          fewest: translateText("Decrement work orders to 1"),
          less: translateText("Decrement work orders by 1"),
          more: translateText("Increment work orders by 1"),
          most: translateText("Increment work orders to maximum"),
        }}
        canLower={orders > 1}
        canRaise={canRaise}
        onStep={(step) => setOrders(steppedWorkOrders(step, orders, recipe, mentee.id))}
      >
        <Orders count={orders} />
      </AmountButtons>
      <LockableImage locked={!isWorthIt}>
        <IconTextButton
          className={styles.ok}
          text={translateText("  OK  ")}
          fontSize={20}
          onTap={() => {
            // If the start fails, the panel stays open with the chosen count unchanged.
            if (startWorkOrder(orders, recipe, mentee.id)) onStarted();
          }}
        />
      </LockableImage>
    </div>
  );
}

/**
 * Shows the count as a cost, with a minus sign. The note with the maximum appears once the count
 * reaches mostWorkOrders; its span is rendered below that too, but empty.
 */
function Orders({ count }: { readonly count: number }) {
  return (
    <span className={styles.orders}>
      <span className="only-spoken">{translateText("Work orders to use: {}", count)}</span>
      <span className={styles.used} aria-hidden>
        <Picture name={pictureOfItem(workOrder)} className={styles.picture} />-{formatAbbreviatedCount(count)}
      </span>
      <span className={styles.most} aria-hidden>
        {count >= mostWorkOrders && translateText("(max {})", mostWorkOrders)}
      </span>
    </span>
  );
}

/**
 * Balance only displays, so it does without the callback and takes the count instead.
 */
interface BalanceProps extends Omit<WorkOrderDetailProps, "onStarted"> {
  readonly orders: number;
}

/**
 * Meant for the spoken sentence, so the counts are written out in full, while the visible figures
 * are abbreviated.
 */
function amountsText(amounts: readonly ItemAmount[]) {
  return joinTexts(amounts.map(([item, count]) => `${count} ${nameOfItem(item)}`));
}

/** What the mentee takes along and what they bring back. */
function Balance({ mentee, recipe, orders }: BalanceProps) {
  // Here the mentee's real star level counts, unlike in the check for the OK button.
  const runs = useGame(() => workOrderRuns(orders, recipe, menteeStarLevel(mentee.id)));
  const inputs = useGame(() => getRecipeInputs(recipe));
  // Only the first product of the recipe is shown and spoken, and a recipe without products gives
  // an empty list.
  const outputs = useGame(() => getRecipeOutputs(recipe).slice(0, 1));
  // Scales the amounts of a single run to the whole work: 2 of an item per run and 15 runs make
  // 30. With 0 runs the entries stay in the list with a count of 0.
  const times = (amounts: readonly ItemAmount[]) =>
    amounts.map(([item, count]): ItemAmount => [item, count * runs]);
  const colour = skillForId(mentee.skill)?.colour ?? "#444444";
  // The cast is needed because CSSProperties does not know custom properties such as --colour. For
  // data-none, undefined leaves the attribute out, whereas React would write false as the text
  // "false", and a style that asks for the mere presence of the attribute would still match.
  return (
    <div
      className={styles.balance}
      style={{ "--colour": legibleColour(colour), "--shade": contrastingShade(colour) } as CSSProperties}
    >
      <span className="only-spoken">
        {translateText(
          "Duration {}\nResources to be used: {}\nResources to be gained: {}",
          workOrderDurationWords(orders),
          inputs.length === 0 ? translateText("none¦resources") : amountsText(times(inputs)),
          amountsText(times(outputs)),
        )}
      </span>
      <span className={styles.duration} aria-hidden>
        <Picture name="stopwatch.png" className={styles.picture} />
        {workOrderDurationText(orders)}
      </span>
      <span className={styles.inputs} data-none={runs === 0 || undefined} aria-hidden>
        {times(inputs).map(([item, count]) => (
          <span key={item} className={styles.input}>
            <Picture name={pictureOfItem(item)} className={styles.small} /> -{formatAbbreviatedCount(count)}
          </span>
        ))}
      </span>
      <span className={styles.arrow} aria-hidden>
        <Sign name="arrow" size="calc(4 * var(--h))" />
      </span>
      {times(outputs).map(([item, count]) => (
        <span key={item} className={styles.output} aria-hidden>
          <Picture name={pictureOfItem(item)} className={styles.picture} />x {formatAbbreviatedCount(count)}
        </span>
      ))}
    </div>
  );
}
