import { useState } from "react";
import { dueCards } from "../rules/pages/dueCards";
import type { CardName } from "../state/pages/cards";
import { cardKey, closeCard, getOpenCards, isAnythingOpen } from "../state/pages/pages";
import { useGame } from "../ui/useGame";
import { NamedView } from "./NamedView";

function nextDueCard() {
  return dueCards().at(0);
}

/** What lies over everything else: what the game tells by itself, and on top of it what the player has opened. */
export function Cards() {
  return (
    <>
      <ToldCard />
      <OpenCards />
    </>
  );
}

/** Over these the navigation bar stays in use, as over a page. */
const cardsUnderBar: readonly CardName[] = ["DropTableView", "SeasonalEventsScreen"];

export function OpenCards({ areUnderBar = false }) {
  return useGame(getOpenCards)
    .filter(({ name }) => cardsUnderBar.includes(name) === areUnderBar)
    .map((card) => <NamedView key={cardKey(card)} call={card} onClose={() => closeCard(card.name)} />);
}

/** Waits until nothing else is open; once shown, it stays under what is opened from it. */
function ToldCard() {
  const due = useGame(nextDueCard);
  const isBusy = useGame(isAnythingOpen);
  const [shown, setShown] = useState<string>();
  const key = due && cardKey(due);
  if (!isBusy && shown !== key) setShown(key);
  return due && shown === key ? <NamedView key={key} call={due} onClose={() => closeCard(due.name)} /> : null;
}
