import { useLayoutEffect, useRef, useState } from "react";
import { isTutorialUnderWay } from "../../../player/knowledge/tutorialStep";
import { openScreenHelp } from "../../../rules/help/openScreenHelp";
import {
  inShownOrder,
  isLastQuestCompleted,
  lastCompletedQuest,
  selectJournalQuests,
} from "../../../rules/town/quests/journal";
import { openCard } from "../../../state/pages/pages";
import { formattingLocale, translateText } from "../../../text/translate";
import { PageHeader } from "../../../ui/bars/PageHeader";
import { useGrowingList } from "../../../ui/listInParts";
import { HighlightFrame } from "../../../ui/overlays/HighlightFrame";
import { Sign } from "../../../ui/pictures/Sign";
import { sameContent } from "../../../ui/sameContent";
import { useGame } from "../../../ui/useGame";
import { JournalHeaderRow } from "./JournalHeaderRow";
import styles from "./JournalPage.module.css";
import { QuestTile } from "./QuestTile";

/** What the villagers ask for, and the ways to what the player has learned. */
export function JournalPage() {
  const isLed = useGame(isTutorialUnderWay);
  return (
    <div className={styles.page}>
      <PageHeader
        title={translateText("Journal")}
        onHelp={isLed ? undefined : () => openScreenHelp("journal")}
      />
      <JournalHeaderRow />
      <QuestList />
    </div>
  );
}

/** While the page is open, a quest that is handed in stays where it is. */
function useQuests() {
  const quests = useGame(selectJournalQuests);
  const [shown, setShown] = useState(quests);
  const inOrder = inShownOrder(shown, quests);
  if (!sameContent(shown, inOrder)) setShown(inOrder);
  return inOrder;
}

/** So many tiles fill a screen, with some to spare. */
const tilesInSight = 9;

/** Opens at the last quest that is done, with those to do right below. */
function QuestList() {
  const quests = useQuests();
  const [start] = useState(() => quests.findIndex(({ id }) => id === lastCompletedQuest()));
  // The tiles in sight are there at once, those above and below follow while the player looks.
  const around = useGrowingList(1, 4, quests.length);
  const isDrawn = (place: number) => place >= start - around && place < start + tilesInSight + around;
  const hasLegacy = useGame(isLastQuestCompleted);
  const list = useRef<HTMLUListElement>(null);
  useLayoutEffect(() => {
    const tile = list.current?.children[start];
    if (!list.current || !(tile instanceof HTMLElement)) return;
    list.current.scrollTop = tile.offsetTop - list.current.clientHeight / 10;
  }, [start]);
  return (
    <ul className={styles.quests} ref={list}>
      {quests.map(({ id, stage, isNews }, place) => (
        <li key={id} className={styles.quest}>
          {isDrawn(place) && (
            <QuestTile quest={id} stage={stage} isNews={isNews} locale={formattingLocale()} />
          )}
        </li>
      ))}
      {hasLegacy && (
        <li>
          <HighlightFrame width={90}>
            <button type="button" className={styles.legacy} onClick={() => openCard("LegacyIntroduction")}>
              <Sign name="legacy" />
              {translateText("Legacy")}
              <Sign name="legacy" />
            </button>
          </HighlightFrame>
        </li>
      )}
    </ul>
  );
}
