/*
 * Presents the result of an echo run as three figures that count up in turn. EchoRunEndOverlay
 * reads the defeated enemies and the ethereals from the game and derives the earned share. Each
 * Figure holds back its count until its own entrance animation has ended, except the first, which
 * starts at once. Backdrop and button share one handler, so both ways out close the run alike.
 */
import { type CSSProperties, useEffect, useState } from "react";
import { etherealsEarnedInRun } from "../../rules/echo/echoProgress";
import { closeEchoRunEndOverlay } from "../../rules/echo/echoRun";
import {
  getBestExpeditionsEchoEnemyIndex,
  getExpeditionsEchoEnemyIndex,
  getNumExpeditionsEchoEthereals,
} from "../../state/values";
import { formatAbbreviatedCount } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { IconTextButton } from "../../ui/buttons/IconTextButton";
import { CountingNumber } from "../../ui/CountingNumber";
import { HelpCard } from "../../ui/overlays/HelpCard";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { useGame } from "../../ui/useGame";
import styles from "./EchoCards.module.css";
import { EchoTitle } from "./EchoTitle";

/** How far the player has come. Its answer also ends the run. */
export function EchoRunEndOverlay() {
  // The enemy index doubles as the number of defeated enemies, so it is shown without any
  // conversion.
  const defeated = useGame(getExpeditionsEchoEnemyIndex);
  const total = useGame(getNumExpeditionsEchoEthereals);
  // A run that equals the best index shines too, not just one that beats it: 12 against 12 is
  // true, 11 against 12 is false.
  const isBest = useGame(() => getExpeditionsEchoEnemyIndex() >= getBestExpeditionsEchoEnemyIndex());
  const name = translateText("Expedition's Echo");
  // The function takes the index of the last defeated enemy, one less than their number: after 5
  // enemies it gets 4, and after none it gets -1. The total already contains these ethereals, so
  // its figure begins at total minus earned. With 120 in total and 30 earned it counts from 90 to
  // 120.
  const earned = etherealsEarnedInRun(defeated - 1);
  return (
    <HelpOverlayFrame label={name} onBackdropTap={closeEchoRunEndOverlay}>
      <HelpCard className={styles.heading}>
        <EchoTitle ruled />
        <p className={styles.question}>{translateText("How far did you make it?")}</p>
      </HelpCard>
      <HelpCard className={styles.figures}>
        <Figure
          label={translateText("Enemies\nDefeated")}
          colour="#5c003c"
          value={defeated}
          shines={isBest}
        />
        <Figure label={translateText("Ethereals\nEarned")} colour="#510278" value={earned} place={1} />
        <Figure
          label={translateText("Total\nEthereals")}
          colour="#001381"
          value={total}
          from={total - earned}
          place={2}
        />
      </HelpCard>
      <IconTextButton
        className={styles.ok}
        text={translateText("  OK  ")}
        fontSize={20}
        onTap={closeEchoRunEndOverlay}
      />
    </HelpOverlayFrame>
  );
}

/**
 * A figure with just a label, a colour and a value counts from 0, starts at once and doesn't
 * shine.
 */
interface FigureProps {
  readonly label: string;
  readonly colour: string;
  readonly value: number;
  /** Where it begins to count. */
  readonly from?: number;
  /** The figures count up one after the other. */
  readonly place?: number;
  readonly shines?: boolean;
}

/**
 * The place goes to the stylesheet as a custom property and also decides here whether the figure
 * has to wait. A place above 0 therefore needs an entrance animation in CSS: without an
 * animationend event the number would stay at its starting value.
 */
function Figure({ label, colour, value, from = 0, place = 0, shines = false }: FigureProps) {
  // The first render shows the starting value, and the real one follows from the effect, which
  // gives CountingNumber a change to count through.
  const [shown, setShown] = useState(from);
  const [isDue, setDue] = useState(place === 0);
  // Once due, a figure stays due, and a value that changes later is passed on as well. A change of
  // the starting value after mounting has no effect, since useState reads it only once.
  useEffect(() => {
    if (isDue) setShown(value);
  }, [isDue, value]);
  return (
    <div
      className={styles.figure}
      style={{ "--place": place } as CSSProperties}
      onAnimationEnd={() => setDue(true)}
    >
      <span className={styles.label} style={{ background: colour }}>
        {label}
      </span>
      <b className={styles.value} data-shines={shines || undefined}>
        <CountingNumber value={shown} format={formatAbbreviatedCount} />
      </b>
    </div>
  );
}
