/*
 * Shows a coin toss as it unfolds, and its verdict. The roll already holds every coin, so this
 * view decides nothing: it reads from the watched toss how many coins to reveal and whether the
 * toss is over. Until then a skip button covers the coins and calls finishToss, and the verdict
 * stays a question mark.
 */
import { type CSSProperties, useMemo } from "react";
import type { SeasonalEventId } from "../../content/events/types";
import {
  type CoinRoll,
  finishToss,
  isCoinRollPassed,
  rollResultText,
  watchedToss,
} from "../../rules/events/coinToss";
import { seasonalEventForId } from "../../rules/events/seasonalEvents";
import { contrastingShade } from "../../text/colours";
import { translateText } from "../../text/translate";
import { Picture } from "../../ui/pictures/Picture";
import { useGame } from "../../ui/useGame";
import { coinPlaces } from "./coinPlaces";
import { coinPicture, eventColours } from "./eventColours";
import styles from "./RollResultView.module.css";

interface RollResultViewProps {
  readonly event: SeasonalEventId;
  /** What was tossed; the coins that have dropped so far show. */
  readonly roll: CoinRoll;
  /** Gives the coins their places. */
  readonly seed: number;
}

function frameColours(event: SeasonalEventId) {
  // An event with its own frame colour gets a border shade derived from it; the others fall back
  // to two of the event's general colours.
  const frame = seasonalEventForId(event).tossedCoins?.frame;
  if (frame) return [frame, contrastingShade(frame)];
  const { guide, colour } = eventColours(event);
  return [guide, colour];
}

/** The toss of a choice: coin after coin drops, then the verdict falls. A tap shows the rest at once. */
export function RollResultView({ event, roll, seed }: RollResultViewProps) {
  const { length } = roll.coins;
  // When no toss is being watched, all coins count as shown and the toss as over, so an earlier
  // roll appears complete at once with its verdict.
  const shown = useGame(() => watchedToss(event)?.shownCoins ?? length);
  const isOver = useGame(() => watchedToss(event)?.isOver ?? true);
  // All places are worked out up front from the full length and kept while length and seed stay
  // the same. Revealing one more coin just lengthens the slice, so those already lying there do
  // not move: with 5 coins and 3 shown, places 0 to 2 are drawn.
  const places = useMemo(() => coinPlaces(length, seed), [length, seed]);
  // Kept undefined during the toss so that neither the mark nor the spoken text gives the result
  // away early.
  const isPassed = isOver ? isCoinRollPassed(roll) : undefined;
  const [frame, border] = frameColours(event);
  const mark = isPassed === undefined ? "question_mark.png" : isPassed ? "checkmark.png" : "pixel_x.png";
  return (
    <div className={styles.view} style={{ "--frame": frame, "--border": border } as CSSProperties}>
      <div className={styles.area}>
        <div className={styles.coins}>
          {places.slice(0, shown).map(([x, y], index) => (
            <span
              key={`${x} ${y}`}
              className={styles.coin}
              style={{ left: `${100 * x}%`, top: `${100 * y}%` }}
            >
              <Picture name={coinPicture(event, roll.coins[index] ?? false)} className={styles.face} />
            </span>
          ))}
        </div>
        {!isOver && (
          <button
            type="button"
            className={styles.skip}
            aria-label={translateText("Show the result")}
            onClick={() => finishToss(event)}
          />
        )}
      </div>
      <div className={styles.verdict} role="img" aria-label={rollResultText(isPassed)}>
        <Picture key={mark} name={mark} className={styles.mark} />
      </div>
    </div>
  );
}
