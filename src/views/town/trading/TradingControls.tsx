/*
 * Builds the bar of buttons that steer the trading page. TradingControls decides which buttons the
 * player has unlocked, and each button reads its own setting through useGame. Taps go to functions
 * of the trading rules, so no setting is kept here, and a button shows whatever the rules report
 * next.
 */
import { dugoutSlot } from "../../../content/inventory/ids";
import { gatheringSkill } from "../../../content/progression/ids";
import { areDugoutsUnlocked } from "../../../player/gear/dugouts";
import { skillForId } from "../../../player/levels/skills";
import { equipmentSlotImage } from "../../../rules/inventory/powerItems";
import { onUseDugoutLongPress, onUseDugoutTap } from "../../../rules/town/trading/dugoutTrips";
import { isBuying } from "../../../rules/town/trading/tradeSelection";
import {
  changeTradeOrder,
  defaultAmountText,
  hasAdvancedTrading,
  switchDefaultAmount,
  switchTradeMode,
  tradeOrder,
} from "../../../rules/town/trading/tradingPage";
import { openCard } from "../../../state/pages/pages";
import { getPrefersToBuyAll } from "../../../state/values";
import { translateText } from "../../../text/translate";
import { LabeledIconButton } from "../../../ui/buttons/LabeledIconButton";
import { does } from "../../../ui/buttons/secondTaps";
import { legibleColour } from "../../../ui/legibleColour";
import { Picture } from "../../../ui/pictures/Picture";
import { Sign } from "../../../ui/pictures/Sign";
import { useGame } from "../../../ui/useGame";
import styles from "./TradingControls.module.css";

/**
 * A function, so the skill is looked up at each draw and not once when the module loads. Grey
 * stands in if the skill isn't found or has no colour, and legibleColour is applied to either.
 */
const gatheringColour = () => legibleColour(skillForId(gatheringSkill)?.colour ?? "#444444");

/** The buttons at the foot of the page. */
export function TradingControls() {
  // Unlocked dugouts bring two buttons, the address book at the start and the dugout at the end.
  // Advanced trading brings the order and the default amount. The mode switch between them depends
  // on neither.
  const hasDugouts = useGame(areDugoutsUnlocked);
  const isAdvanced = useGame(hasAdvancedTrading);
  return (
    <div className={styles.bar}>
      {hasDugouts && (
        <LabeledIconButton
          sign="addresses"
          label={translateText("Open address book")}
          pressedColour={gatheringColour()}
          margins={[0, 0]}
          onTap={() => openCard("DugoutCollectionScreen")}
        />
      )}
      {isAdvanced && <OrderButton />}
      <ModeSwitch />
      {isAdvanced && <DefaultAmountButton />}
      {hasDugouts && <DugoutButton />}
    </div>
  );
}

function OrderButton() {
  const order = useGame(tradeOrder);
  const buying = useGame(isBuying);
  // The keys are the very texts tradeOrder returns, which also serve as the texts to translate for
  // the label. A new order therefore needs an entry here as well. Sorting by cost has a sign for
  // each mode: up when buying, down when selling.
  const signs = {
    "default sort": "sortByKind",
    "sort by item cost": buying ? "sortUp" : "sortDown",
    "sort by name": "sortByName",
  } as const;
  return (
    <LabeledIconButton
      sign={signs[order]}
      label={translateText("Change sort method. Current method. {}", translateText(order))}
      pressedColour={gatheringColour()}
      margins={[0, 0]}
      onTap={changeTradeOrder}
    />
  );
}

/** Says in which mode the page is: green buys, red sells. */
function ModeSwitch() {
  // The sign and the word tell the present mode, while does gets the opposite one, which a tap
  // leads to. When buying, data-selling is undefined and so left off the element, which lets the
  // styles test for its mere presence.
  const buying = useGame(isBuying);
  return (
    <button
      type="button"
      className={styles.mode}
      data-selling={!buying || undefined}
      aria-label={translateText("Switch between buying and selling")}
      onClick={switchTradeMode}
      {...does(buying ? "sell" : "buy")}
    >
      <Sign name={buying ? "buying" : "selling"} size="calc(4 * var(--h))" />
      <span aria-hidden>{translateText(buying ? "buying" : "selling")}</span>
    </button>
  );
}

function DefaultAmountButton() {
  // The preference picks the sign; the wording of the setting in the label comes separately from
  // the rules.
  const prefersAll = useGame(getPrefersToBuyAll);
  const setting = useGame(defaultAmountText);
  return (
    <LabeledIconButton
      sign={prefersAll ? "all" : "single"}
      label={translateText("Set default buy amount. Current setting. {}", setting)}
      pressedColour={gatheringColour()}
      margins={[0, 0]}
      onTap={switchDefaultAmount}
    />
  );
}

function DugoutButton() {
  // Reads the picture from the equipment slot, not from a fixed item. A tap and a long press have
  // handlers of their own in the dugout rules.
  const picture = useGame(() => equipmentSlotImage(dugoutSlot));
  return (
    <LabeledIconButton
      label={translateText("Use a dugout")}
      pressedColour={gatheringColour()}
      margins={[0, 0]}
      onTap={onUseDugoutTap}
      onLongPress={onUseDugoutLongPress}
    >
      <Picture name={picture} className={styles.dugout} />
    </LabeledIconButton>
  );
}
