import type { CSSProperties, ReactNode } from "react";
import { itemForId } from "../../../catalogue/itemLookup";
import { getItemDisplayName } from "../../../catalogue/itemNames";
import { sasquatchFur } from "../../../content/items/ids";
import { questChallengerApproaches } from "../../../content/town/quests/ids";
import { letterTexts } from "../../../content/town/quests/letters";
import { getItemImageFile } from "../../../player/knowledge/itemPictures";
import { isQuestCompleted } from "../../../player/knowledge/questProgress";
import { isQuestRewardLost, reclaimQuestReward } from "../../../rules/town/quests/completeQuest";
import {
  questRequirementChips,
  questUnlockText,
  type RequirementChip,
} from "../../../rules/town/quests/questChips";
import { isQuestGoalMet, questForId } from "../../../rules/town/quests/quests";
import { showMessage } from "../../../state/notices";
import { openItemCard } from "../../../state/pages/openItemCard";
import { openCard } from "../../../state/pages/pages";
import { tones } from "../../../text/colours";
import { formatNumberForLocale } from "../../../text/formatNumbers";
import { translateText } from "../../../text/translate";
import { LockableImage } from "../../../ui/pictures/LockableImage";
import { Picture } from "../../../ui/pictures/Picture";
import { VectorImage } from "../../../ui/pictures/VectorImage";
import { useGame } from "../../../ui/useGame";
import styles from "./QuestChips.module.css";

const greyOfCompleted = "#a8a8a8";

function progressColour({ reached, needed }: NonNullable<RequirementChip["count"]>) {
  if (reached >= needed) return tones.good;
  return 2 * reached >= needed ? tones.fair : tones.bad;
}

/** The letter that the quest asks for, once the player has it to read. */
function readableLetter(quest: number) {
  const first = questForId(quest)?.requiredItems?.[0]?.[0];
  const isInHand = isQuestCompleted(quest) || isQuestGoalMet(quest);
  return isInHand ? letterTexts.find(({ item }) => item === first)?.item : undefined;
}

function tellMore({ about }: RequirementChip, quest: number) {
  const letter = readableLetter(quest);
  if (!about) return;
  if ("destination" in about) openCard("DestinationPopup", about.destination);
  else if (letter !== undefined) openCard("LetterOverlay", letter);
  else openItemCard(about.item, { offerGoToLocation: about.item !== sasquatchFur });
}

/** What the quest asks for, with how much of it is done. */
export function QuestRequirements({ quest }: { readonly quest: number }) {
  const chips = useGame(() => questRequirementChips(quest));
  const isCompleted = useGame(() => isQuestCompleted(quest));
  const colourOf = (count: NonNullable<RequirementChip["count"]>) => {
    if (quest === questChallengerApproaches) return undefined;
    return isCompleted ? greyOfCompleted : progressColour(count);
  };
  return (
    <div className={styles.chips}>
      {chips.map((chip) => {
        const { count, image, vector, name } = chip;
        return (
          <Chip
            key={`${image} ${name}`}
            label={name}
            text={count && `${formatNumberForLocale(count.reached)}/${formatNumberForLocale(count.needed)}`}
            colour={count && colourOf(count)}
            onTap={chip.about && (() => tellMore(chip, quest))}
          >
            <LockableImage locked={chip.isMissing ?? false}>
              {vector ? (
                <span className={styles.round}>
                  <VectorImage name={vector} />
                </span>
              ) : (
                <Picture name={image} className={styles.picture} />
              )}
            </LockableImage>
          </Chip>
        );
      })}
    </div>
  );
}

/** What the quest pays; a piece that is one of a kind can be had again when it is lost. */
export function QuestRewards({ quest: id }: { readonly quest: number }) {
  const isCompleted = useGame(() => isQuestCompleted(id));
  const quest = questForId(id);
  const lost = useGame(() =>
    (quest?.rewardItems ?? []).map(([item]) => item).filter((item) => isQuestRewardLost(id, item)),
  );
  if (!quest) return null;
  const colour = isCompleted ? greyOfCompleted : undefined;
  return (
    <div className={`${styles.chips} ${styles.rewards}`}>
      <RewardChip
        image="explorers_mark.png"
        name={translateText("Explorer's Mark")}
        count={quest.explorersMarks}
        colour={colour}
      />
      {quest.rewardItems?.map(([item, count]) => {
        const definition = itemForId(item);
        return (
          definition && (
            <RewardChip
              key={item}
              image={getItemImageFile(definition)}
              name={getItemDisplayName(definition)}
              count={count}
              colour={colour}
              onTap={lost.includes(item) ? () => reclaimQuestReward(id, item) : undefined}
            />
          )
        );
      })}
      {quest.unlockNoticeImage && (
        <RewardChip image={quest.unlockNoticeImage} name={questUnlockText(id)} count={1} />
      )}
    </div>
  );
}

interface RewardChipProps {
  readonly image: string;
  readonly name: string;
  readonly count: number;
  readonly colour?: string;
  /** Without one the chip tells its name. */
  readonly onTap?: () => void;
}

function RewardChip({ image, name, count, colour, onTap }: RewardChipProps) {
  return (
    <Chip
      label={name}
      text={`+${count}`}
      colour={colour}
      glows={onTap !== undefined}
      onTap={onTap ?? (() => showMessage(name, { image }))}
    >
      <Picture name={image} className={styles.picture} />
    </Chip>
  );
}

interface ChipProps {
  readonly label: string;
  readonly text?: string;
  readonly colour?: string;
  readonly glows?: boolean;
  /** Nothing is to be told about a chip without one. */
  readonly onTap?: () => void;
  readonly children: ReactNode;
}

function Chip({ label, text, colour, glows, onTap, children }: ChipProps) {
  const look = {
    className: styles.chip,
    style: { color: colour } as CSSProperties,
    "data-glows": glows || undefined,
  };
  const content = (
    <>
      {children}
      <span className="only-spoken">{label} </span>
      {text}
    </>
  );
  return onTap ? (
    <button type="button" {...look} onClick={onTap}>
      {content}
    </button>
  ) : (
    <span {...look}>{content}</span>
  );
}
