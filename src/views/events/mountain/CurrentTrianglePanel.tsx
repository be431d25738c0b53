/*
 * Draws the panel for one triangle: its key, the event's picture and title, the result once there
 * is one, and the button that opens the event guide. With `lost` given, the event comes from that
 * climb's record before the live game, and both result and button are left out. Key, title and
 * roll summary are hidden from screen readers, which get the sentence of currentTriangleText
 * instead.
 */
import type { CSSProperties } from "react";
import { mountainExpeditionEvent } from "../../../content/events/ids";
import type { TriangleKey } from "../../../content/events/mountain/types";
import { countHeads } from "../../../rules/events/coinToss";
import { mountainEventKind, mountainEventTitle } from "../../../rules/events/mountain/mountainChoices";
import {
  currentRoll,
  type LostClimb,
  triangleResult,
  triangleResultText,
} from "../../../rules/events/mountain/mountainExpedition";
import { triangleOf, trianglePlace } from "../../../rules/events/mountain/triangles";
import { seasonalEventForId } from "../../../rules/events/seasonalEvents";
import { openCard } from "../../../state/pages/pages";
import { contrastingShade, darkenColor } from "../../../text/colours";
import { translateText } from "../../../text/translate";
import { fittingSize } from "../../../ui/fittingSize";
import { legibleColour } from "../../../ui/legibleColour";
import { Picture } from "../../../ui/pictures/Picture";
import { Sign } from "../../../ui/pictures/Sign";
import { useGame } from "../../../ui/useGame";
import styles from "./CurrentTrianglePanel.module.css";
import { mountainRowColours } from "./mountainColours";

interface CurrentTrianglePanelProps {
  readonly triangle: TriangleKey;
  readonly peakIndex: number;
  readonly lost?: LostClimb;
}

/**
 * The values fill the {} in this order. triangleResultText is called even while the result is
 * undefined, so it has to cope with that.
 */
export function currentTriangleText(triangle: TriangleKey, title: string, result?: "passed" | "failed") {
  return translateText(
    "Current Triangle: {}. Event: {}. Result: {}",
    triangle,
    title,
    triangleResultText(result),
  );
}

/** Where the team stands and what it has met there. */
export function CurrentTrianglePanel({ triangle, peakIndex, lost }: CurrentTrianglePanelProps) {
  // The record of a lost climb may lack this triangle; then the live triangle answers.
  const kind = useGame(() =>
    mountainEventKind((lost?.triangles[triangle] ?? triangleOf(triangle)).event.kind),
  );
  const result = useGame(() => (lost ? undefined : triangleResult(triangle)));
  // The first part of trianglePlace is the row, so triangles of one row share a colour; the grey
  // serves when the peak has no colour for that row.
  const rowColour = legibleColour(mountainRowColours(peakIndex)[trianglePlace(triangle)[0]] ?? "#444444");
  const title = kind ? mountainEventTitle(kind.id) : "";
  const look = {
    "--colour": rowColour,
    "--border": contrastingShade(rowColour),
    "--button": legibleColour(darkenColor(seasonalEventForId(mountainExpeditionEvent).colour, 50)),
  };
  const label = currentTriangleText(triangle, title, result);
  return (
    <div className={styles.panel} style={look as CSSProperties}>
      <span className="only-spoken">{label}</span>
      <span className={styles.key} aria-hidden>
        {triangle}
      </span>
      <Picture name={kind?.picture ?? ""} className={styles.picture} />
      <p
        className={styles.title}
        style={{ fontSize: `min(5 * var(--w), ${fittingSize(17, 23, title)})` }}
        aria-hidden
      >
        {title}
      </p>
      {result && <RollSummaryRow isPassed={result === "passed"} />}
      {!lost && (
        <button
          type="button"
          className={styles.guide}
          aria-label={translateText("Event Guide")}
          onClick={() => openCard("MountainEventGuide")}
        >
          <Sign name="guide" />
        </button>
      )}
    </div>
  );
}

function RollSummaryRow({ isPassed }: { readonly isPassed: boolean }) {
  // With 2 heads and 3 required this reads "2 / 3"; without a roll it shows dashes. The mark
  // beside it follows isPassed and doesn't compare these numbers again.
  const roll = useGame(currentRoll);
  return (
    <span className={styles.summary} aria-hidden>
      <Picture name="mountain_coin_heads.png" className={styles.coin} />
      {roll ? `${countHeads(roll)} / ${roll.requiredSuccesses}` : "- / -"}
      <Picture name={isPassed ? "checkmark.png" : "pixel_x.png"} className={styles.coin} />
    </span>
  );
}
