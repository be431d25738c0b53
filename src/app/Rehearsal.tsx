import { Activity, startTransition, useEffect, useRef, useState } from "react";
import type { AppState } from "../content/pages";
import { device } from "../device/device";
import { isSkillUnlocked, skillWithPage } from "../player/levels/skills";
import { seasonForId, seasonOfDate } from "../rules/events/seasons";
import { eventOfPage } from "../rules/navigation/pageTitle";
import { selectionOf } from "../rules/town/trading/tradeSelection";
import { listedTrades } from "../rules/town/trading/tradingPage";
import { keepPicturesOf } from "../ui/pictures/Picture";
import { fetchVectorShapes } from "../ui/pictures/vectorShapes";
import { ErrorBoundary } from "./ErrorBoundary";
import { fetchScreensAhead } from "./fetchScreensAhead";
import styles from "./GameScreen.module.css";
import { lateView } from "./lateView";
import { NamedView } from "./NamedView";
import { pageScreens } from "./screens";

const pauseMillis = 150;
/** Whoever taps comes first, and often taps again. */
const pauseAfterTapMillis = 2500;

/** How long the first page has for itself. */
export const restMillis = 800;

/** The pages in the order in which most players come to them. */
const pages: readonly AppState[] = [
  "woodcutting",
  "smithing",
  "combat",
  "trading",
  "journal",
  "inventory",
  "equipment",
  "community",
  "bloom_festival",
  "creek_to_coast",
  "mountain_expedition",
  "carpentry",
  "enchanting",
  "cooking",
  "gathering",
  "fishing",
  "mining",
  "crafting",
  "alchemy",
  "home",
  "bear_game",
];
const cards = ["SeasonalEventsScreen", "TeachingsView", "SkillsProgressOverlay", "SettingsMenu"] as const;

/** Trading draws it only over a row that was tapped. */
const TradePanel = lateView(async () => (await import("../views/town/trading/TradePanel")).TradePanel);

/** Lays out a view in a hidden `Activity`: its `display: none` would leave half of the work for later. */
function layOutHidden(view: HTMLElement) {
  view.style.removeProperty("display");
  // `getBoundingClientRect` of something inside makes the browser lay that out, though it can't be seen.
  view.firstElementChild?.getBoundingClientRect();
}

function isWithinReach(page: AppState) {
  const event = eventOfPage(page);
  if (event) return seasonForId(seasonOfDate()).event === event.id;
  const skill = skillWithPage(page);
  return !skill || isSkillUnlocked(skill.id);
}

function views() {
  const [trade] = listedTrades();
  return [
    ...pages.filter(isWithinReach).map((page) => {
      const Page = pageScreens[page];
      return (
        <ErrorBoundary key={page}>
          <Page />
        </ErrorBoundary>
      );
    }),
    <ErrorBoundary key="trade">{trade && <TradePanel selection={selectionOf(trade)} />}</ErrorBoundary>,
    ...cards.map((name) => <NamedView key={name} call={{ name }} onClose={() => {}} />),
  ];
}

/**
 * Fetches all screens, and draws what the player may open next out of sight, with pauses for taps: the first
 * drawing after a start takes a slow phone three times as long as later ones.
 */
export function Rehearsal() {
  const [waiting, setWaiting] = useState<ReturnType<typeof views>>([]);
  const stage = useRef<HTMLDivElement>(null);
  useEffect(() => {
    const begin = async () => {
      await Promise.allSettled([fetchScreensAhead(), TradePanel.fetch(), fetchVectorShapes()]);
      startTransition(() => setWaiting(views()));
    };
    return device.timers.after(restMillis, () => void begin());
  }, []);
  useEffect(() => {
    if (waiting.length === 0) return;
    const goOnAfter = (millis: number) =>
      device.timers.after(millis, () => {
        for (const view of stage.current?.children ?? []) {
          layOutHidden(view as HTMLElement);
          keepPicturesOf(view);
        }
        startTransition(() => setWaiting(waiting.slice(1)));
      });
    let stopWaiting = goOnAfter(pauseMillis);
    const yieldToTap = () => {
      stopWaiting();
      stopWaiting = goOnAfter(pauseAfterTapMillis);
    };
    window.addEventListener("pointerdown", yieldToTap, { capture: true });
    return () => {
      stopWaiting();
      window.removeEventListener("pointerdown", yieldToTap, { capture: true });
    };
  }, [waiting]);
  const [view] = waiting;
  return (
    view && (
      <div className={styles.rehearsal} ref={stage} inert>
        <Activity mode="hidden">{view}</Activity>
      </div>
    )
  );
}
