/*
 * Shows one quest with its dialogue, its requirements and its rewards, and below them the buttons
 * for as long as it is not completed. Everything is looked up from the quest's id, and completion
 * and readiness are read through useGame so that the card can follow the game. Handing in goes
 * through completeQuest, and the card closes only when that reports success.
 */
import { questTasks } from "../../../content/town/quests/dialogues";
import { isQuestCompleted } from "../../../player/knowledge/questProgress";
import { completeQuest } from "../../../rules/town/quests/completeQuest";
import { isQuestReady, questForId } from "../../../rules/town/quests/quests";
import { questGiverName } from "../../../rules/town/quests/questTexts";
import { closeCard } from "../../../state/pages/pages";
import { tones } from "../../../text/colours";
import { translateText } from "../../../text/translate";
import { LabeledIconButton } from "../../../ui/buttons/LabeledIconButton";
import { HelpOverlayFrame } from "../../../ui/overlays/HelpOverlayFrame";
import { LockableImage } from "../../../ui/pictures/LockableImage";
import { Picture } from "../../../ui/pictures/Picture";
import { useGame } from "../../../ui/useGame";
import styles from "./JournalEntryView.module.css";
import { QuestRequirements, QuestRewards } from "./QuestChips";
import { QuestDialogue } from "./QuestDialogue";

function close() {
  closeCard("JournalEntryView");
}

/** What a villager asks for and pays, and the button that hands it in. */
export function JournalEntryView({ subject: id }: { readonly subject: number }) {
  const quest = questForId(id);
  // Has to stand above the early return, since hooks must run in the same order on every render,
  // even for an id without a quest.
  const isCompleted = useGame(() => isQuestCompleted(id));
  // An id that no quest belongs to draws nothing at all.
  if (!quest) return null;
  const title = translateText(quest.title);
  // Gathers the signs of the quest's tasks for the frame to point to. Numbers are dropped and
  // lists are flattened by one level, so signs of "a", 4 and ["b", "c"] would give "a", "b", "c".
  // A quest without tasks gives an empty list.
  const signs = questTasks[id]?.flatMap(({ sign }) => (typeof sign === "number" ? [] : sign)) ?? [];
  // The frame gets close along with the signs. The attribute data-open is present only while the
  // quest is open, as undefined leaves it out.
  return (
    <HelpOverlayFrame label={title} onBackdropTap={close} pointsTo={{ signs, close }}>
      <article className={styles.entry} data-open={!isCompleted || undefined}>
        <header className={styles.header}>
          <h2 className={styles.title}>{title}</h2>
          <Picture name={quest.faceImage} label={questGiverName(quest.faceImage)} className={styles.face} />
        </header>
        <QuestDialogue quest={id} />
        <div className={styles.terms}>
          <QuestRequirements quest={id} />
          <QuestRewards quest={id} />
        </div>
      </article>
      {!isCompleted && <EntryButtons quest={id} />}
    </HelpOverlayFrame>
  );
}

function EntryButtons({ quest }: { readonly quest: number }) {
  // Drives two cues at once: the lock over the tick and its glow.
  const isReady = useGame(() => isQuestReady(quest));
  return (
    <div className={styles.buttons}>
      <LabeledIconButton
        label={translateText("Cancel")}
        sign="cross"
        signColour="var(--closing)"
        margins={[0, 0]}
        onTap={close}
      />
      <LockableImage locked={!isReady}>
        <LabeledIconButton
          label={translateText("Complete Journal Entry")}
          sign="tick"
          signColour={tones.good}
          glowColour={isReady ? tones.good : undefined}
          margins={[0, 0]}
          onTap={() => {
            // A refused completion leaves the card open, so the player can still see what is asked
            // for.
            if (completeQuest(quest)) close();
          }}
        />
      </LockableImage>
    </div>
  );
}
