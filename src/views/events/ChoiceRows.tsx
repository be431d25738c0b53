/*
 * Provides the small picture-and-number rows that describe a choice, for whatever card or guide
 * wants to show them. Each row puts its drawing under one spoken label built by the matching text
 * function, so sight and speech draw on the same data. Changes to what the player owns all pass
 * through ChangeAmount, while rows about coins compare or multiply numbers and colour them by
 * whether they help the player.
 */
import type { RaisedBar, SeasonalEventId } from "../../content/events/types";
import {
  alwaysText,
  type ChoiceChange,
  type ChoiceDetails,
  type CoinRow,
  changeColour,
  changeText,
  coinRowTextWithTotal,
  failText,
  passText,
  raiseBarText,
  tallyText,
} from "../../rules/events/eventChoices";
import { percentText } from "../../text/formatNumbers";
import { Picture } from "../../ui/pictures/Picture";
import styles from "./ChoiceRows.module.css";
import { coinPicture } from "./eventColours";

/** Red for what is worse than it would be without team, levels and luck, green for what is better. */
function comparedClass(better: number) {
  // Equal values get no class and so keep the ordinary text colour.
  if (better === 0) return undefined;
  return better > 0 ? styles.more : styles.fewer;
}

interface TallyRowProps {
  readonly event: SeasonalEventId;
  readonly details: Pick<ChoiceDetails, "heads" | "coins" | "baseHeads" | "baseCoins">;
}

/** How many heads pass, of how many coins. */
export function TallyRow({ event, details }: TallyRowProps) {
  // The two differences run in opposite directions because fewer heads needed is good, but more
  // coins is good. Heads 2 against a base of 3 gives 1, and coins 5 against a base of 4 also gives
  // 1: both show as better.
  const { heads, coins, baseHeads, baseCoins } = details;
  return (
    <span className={styles.row} role="img" aria-label={tallyText(details)}>
      <Picture name={coinPicture(event, true)} className={styles.picture} />
      <span>
        <span className={comparedClass(baseHeads - heads)}>{heads}</span>
        {" ∕ "}
        <span className={comparedClass(coins - baseCoins)}>{coins}</span>
      </span>
      <Picture name={coinPicture(event, false)} className={styles.picture} />
    </span>
  );
}

/** What passing brings, and what failing costs. */
export function OutcomeSummary({ pass, fail }: Pick<ChoiceDetails, "pass" | "fail">) {
  // With nothing to gain or lose, no empty frame is left on the card.
  if (pass.length + fail.length === 0) return null;
  return (
    <span className={styles.outcome}>
      {pass.map((change) => (
        <ResultLine key={change.name} mark="checkmark.png" text={passText(change)} change={change} />
      ))}
      {fail.map((change) => (
        <ResultLine key={change.name} mark="pixel_x.png" text={failText(change)} change={change} />
      ))}
    </span>
  );
}

interface ResultLineProps {
  readonly mark: string;
  readonly text: string;
  readonly change: ChoiceChange;
}

/**
 * The mark tells passing from failing by sight; the spoken label has to carry that difference in
 * words, so it is passed in ready-made.
 */
function ResultLine({ mark, text, change }: ResultLineProps) {
  return (
    <span className={styles.result} role="img" aria-label={text}>
      <span className={styles.mark}>
        <Picture name={mark} className={styles.picture} />
      </span>
      <ChangeAmount change={change} />
    </span>
  );
}

function ChangeAmount({ change }: { readonly change: ChoiceChange }) {
  return (
    <span className={styles.row}>
      <Picture name={change.picture} className={styles.picture} />
      <span style={{ color: changeColour(change) }}>{changeText(change)}</span>
    </span>
  );
}

/** What comes whatever the toss. */
export function AlwaysRow({ change }: { readonly change: ChoiceChange }) {
  return (
    <span className={styles.row} role="img" aria-label={alwaysText(change)}>
      <ChangeAmount change={change} />
    </span>
  );
}

/** Why a choice gets more coins. */
export function TokenBonusRow({ row }: { readonly row: CoinRow }) {
  const { picture, unitCount, ownedUnits, coinsPerUnit } = row;
  // Owning 2 units at 3 coins each shows "2 x 3" and "+6". A total of 0 still shows as "+0", but
  // without the colour for a gain. The unit count is tested against undefined, so a count of 0
  // would be drawn too.
  const total = ownedUnits * coinsPerUnit;
  return (
    <span className={styles.row} role="img" aria-label={coinRowTextWithTotal(row)}>
      <span className={styles.unit}>
        <Picture name={picture} className={styles.picture} />
        {unitCount !== undefined && <span className={styles.unitCount}>{unitCount}</span>}
      </span>
      <span>
        {ownedUnits} x {coinsPerUnit}
      </span>
      <span className={total > 0 ? styles.more : undefined}>+{total}</span>
    </span>
  );
}

/** What a hidden flip may have made harder. */
export function RaiseBarRow({
  event,
  raise,
}: {
  readonly event: SeasonalEventId;
  readonly raise: RaisedBar;
}) {
  // The added heads take the class for worse values although the number goes up, since needing
  // more heads makes the toss harder.
  return (
    <span className={styles.row} role="img" aria-label={raiseBarText(raise)}>
      <span className={styles.fewer}>+{raise.heads}</span>
      <Picture name={coinPicture(event, true)} className={styles.picture} />
      <span>{percentText(raise.percent)}</span>
    </span>
  );
}
