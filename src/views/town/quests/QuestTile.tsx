import { memo, useState } from "react";
import { type JournalQuest, selectQuest } from "../../../rules/town/quests/journal";
import { questRequirementIcons, questRequirementText } from "../../../rules/town/quests/questRequirements";
import { type QuestStage, questForId } from "../../../rules/town/quests/quests";
import { showMessage } from "../../../state/notices";
import { translateText } from "../../../text/translate";
import { Flash } from "../../../ui/celebration/Flash";
import { CaptionedImage } from "../../../ui/pictures/CaptionedImage";
import { LockableImage } from "../../../ui/pictures/LockableImage";
import { Sign } from "../../../ui/pictures/Sign";
import { useGame } from "../../../ui/useGame";
import styles from "./QuestTile.module.css";

interface QuestTileProps extends Omit<JournalQuest, "id"> {
  readonly quest: number;
  /** Draws it anew in another language. */
  readonly locale: string;
}

/** How long the tick of a quest that is handed in draws itself. */
const tickMillis = 350;

/** What waits to be handed in glows green, what the player hasn't read yellow. */
function glowOf(stage: QuestStage, isNews: boolean) {
  if (stage === "ready") return "ready";
  return isNews && stage !== "locked" ? "news" : undefined;
}

/** One quest of the journal's list. */
export const QuestTile = memo(function QuestTile({ quest: id, stage, isNews }: QuestTileProps) {
  const isCompleted = stage === "completed";
  const [wasCompleted] = useState(isCompleted);
  const isJustCompleted = isCompleted && !wasCompleted;
  const title = translateText(questForId(id)?.title ?? "");
  return (
    <div className={styles.quest} data-glow={glowOf(stage, isNews)}>
      {stage === "locked" ? (
        <LockedQuest quest={id} />
      ) : (
        <LockableImage locked={isCompleted}>
          <button type="button" className={styles.tile} onClick={() => selectQuest(id)}>
            {isJustCompleted ? (
              <DrawnTick />
            ) : (
              <Sign name={isCompleted ? "checked" : "unchecked"} className={styles.sign} />
            )}
            <span className={styles.title}>{title}</span>
            <span className="only-spoken">
              {" - "}
              {isCompleted ? translateText("completed¦quest") : translateText("available")}
            </span>
          </button>
        </LockableImage>
      )}
      {isJustCompleted && <span className={styles.shine} aria-hidden />}
      {isJustCompleted && <Flash afterMillis={tickMillis} />}
    </div>
  );
});

/** What covers the tick moves away from its beginning to its end. */
function DrawnTick() {
  return (
    <span className={styles.drawn}>
      <Sign name="checked" className={styles.sign} />
      <span className={styles.cover} />
    </span>
  );
}

function LockedQuest({ quest: id }: { readonly quest: number }) {
  const { icons, text } = useGame(() => ({
    icons: questRequirementIcons(id),
    text: questRequirementText(id),
  }));
  return (
    <LockableImage locked>
      <button
        type="button"
        className={styles.tile}
        aria-label={text}
        onClick={() => showMessage(translateText("requirements not met"))}
      >
        <Sign name="lock" className={styles.sign} />
        <span className={styles.requirements}>
          {icons.map(({ imageFile, caption, height = 5, secondImageFile }) => (
            <CaptionedImage
              key={`${imageFile} ${caption}`}
              picture={imageFile}
              caption={caption}
              size={height}
              secondPicture={secondImageFile}
              spoken=""
              noTap
            />
          ))}
        </span>
      </button>
    </LockableImage>
  );
}
