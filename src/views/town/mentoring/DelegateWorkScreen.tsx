/*
 * Leads the player through three steps in one panel: pick a mentee, pick a recipe of that mentee's
 * skill, then set the number of work orders. The step on show follows from two state values alone:
 * no mentee, a mentee without a recipe, or both. Each choice has to pass a refusal check from the
 * rules before it is stored and the next step appears. Going back clears the latest choice, and
 * from the first step it closes the card.
 */
import { type ReactNode, useState } from "react";
import { nameOfItem } from "../../../catalogue/itemNames";
import { recipeProduct } from "../../../catalogue/recipeLookup";
import type { ItemId } from "../../../content/items/types";
import type { SkillId } from "../../../content/progression/types";
import type { RecipeDefinition } from "../../../content/recipes/types";
import type { MenteeDefinition } from "../../../content/town/mentoring/types";
import { pickCategory } from "../../../player/activity/pickedCategories";
import { pictureOfItem } from "../../../player/knowledge/itemPictures";
import { skillDisplayName, skillForId } from "../../../player/levels/skills";
import { learnWhatWasMet } from "../../../rules/skills/page/openStationPage";
import { refuseLockedRecipe } from "../../../rules/skills/page/recipeChooser";
import {
  recipesToOrder,
  shownWorkOrderCategory,
  stationOfSkill,
  workOrderCategories,
} from "../../../rules/skills/page/workOrderMenu";
import { menteesForWork, refuseBusyMentee } from "../../../rules/town/mentoring/delegateWork";
import { remainingWorkOrderMillis } from "../../../rules/town/mentoring/workOrders";
import { closeCard } from "../../../state/pages/pages";
import { formatDurationShort } from "../../../text/formatDurations";
import { translateText } from "../../../text/translate";
import { LabeledIconButton } from "../../../ui/buttons/LabeledIconButton";
import { fittingSize } from "../../../ui/fittingSize";
import { HelpOverlayFrame } from "../../../ui/overlays/HelpOverlayFrame";
import { greyedOut, LockableImage } from "../../../ui/pictures/LockableImage";
import { MenteeStars } from "../../../ui/pictures/MenteeStars";
import { Picture } from "../../../ui/pictures/Picture";
import { Sign } from "../../../ui/pictures/Sign";
import { useClock } from "../../../ui/useClock";
import { useGame } from "../../../ui/useGame";
import { RecipeChooser, RecipeTiles } from "../../recipes/RecipeChooser";
import styles from "./DelegateWorkScreen.module.css";
import { WorkOrderDetail } from "./WorkOrderDetail";

/**
 * Ends the whole card, both when the player goes back from the first step and when WorkOrderDetail
 * reports that the work has started.
 */
const close = () => closeCard("DelegateWorkScreen");

/** Sends a mentee to work: who, what, and for how long, one after the other on the same panel. */
export function DelegateWorkScreen() {
  const [mentee, setMentee] = useState<MenteeDefinition>();
  // A recipe is set only while a mentee is chosen, and it belongs to that mentee's skill.
  const [recipe, setRecipe] = useState<RecipeDefinition>();
  // The recipe has to be cleared before the mentee. If the mentee went first, the recipe would
  // stay behind, and the next mentee picked would land straight in the detail step with a recipe
  // chosen for somebody else. A tap on the backdrop takes this same way, so it goes back one step
  // and does not close the card at once.
  const goBack = () => {
    if (recipe) setRecipe(undefined);
    else if (mentee) setMentee(undefined);
    else close();
  };
  const choose = (one: MenteeDefinition) => {
    // A refused mentee leaves the state untouched, so the list stays on show.
    if (refuseBusyMentee(one.id)) return;
    // Runs before the mentee is stored, and so before the recipe step is drawn for this skill. A
    // skill without a station passes undefined.
    learnWhatWasMet(stationOfSkill(one.skill)?.id);
    setMentee(one);
  };
  // The early returns stand below both useState calls, as hooks must run in the same order on
  // every render. They also narrow the types: past the second one, mentee and recipe are both
  // known to be set.
  if (!mentee) {
    return (
      <Panel title={translateText("Delegate Work")} onBack={goBack}>
        <Mentees onChoose={choose} />
      </Panel>
    );
  }
  if (!recipe) {
    return (
      <Panel title={translateText("Select Work Order")} mentee={mentee} onBack={goBack}>
        <WorkOrderChooser skill={mentee.skill} onChoose={setRecipe} />
      </Panel>
    );
  }
  const title = translateText("Make {}", nameOfItem(recipeProduct(recipe)));
  return (
    <Panel title={title} mentee={mentee} onBack={goBack}>
      <WorkOrderDetail mentee={mentee} recipe={recipe} onStarted={close} />
    </Panel>
  );
}

/**
 * The mentee is left out on the first step. The corner of the header is still rendered then, just
 * empty, so the header keeps its three parts.
 */
interface PanelProps {
  readonly title: string;
  readonly mentee?: MenteeDefinition;
  readonly onBack: () => void;
  readonly children: ReactNode;
}

/** Each step takes the place of the one before; the way back and the mentee stay where they are. */
function Panel({ title, mentee, onBack, children }: PanelProps) {
  return (
    <HelpOverlayFrame label={title} onBackdropTap={onBack}>
      <div className={styles.panel}>
        <header className={styles.header}>
          <LabeledIconButton sign="back" label={translateText("Go back")} margins={[0, 0]} onTap={onBack} />
          <h2 className={styles.title}>{title}</h2>
          <span className={styles.corner}>{mentee && <Portrait mentee={mentee} />}</span>
        </header>
        <div className={styles.content}>{children}</div>
      </div>
    </HelpOverlayFrame>
  );
}

/**
 * The stars take the colour of the mentee's skill, or a dark grey if the skill is not found.
 */
function Portrait({ mentee: { id, skill } }: { readonly mentee: MenteeDefinition }) {
  return (
    <span className={styles.portrait}>
      <Picture name={pictureOfItem(id)} className={styles.face} />
      <span className={styles.stars}>
        <MenteeStars mentee={id} colour={skillForId(skill)?.colour ?? "#444444"} />
      </span>
    </span>
  );
}

function Mentees({ onChoose }: { readonly onChoose: (mentee: MenteeDefinition) => void }) {
  const mentees = useGame(menteesForWork);
  // All names go into one measurement, so the tiles share a single font size instead of each
  // having its own.
  const names = mentees.map(({ id }) => nameOfItem(id));
  return (
    <div className={styles.mentees} style={{ fontSize: fittingSize(14, 23, ...names) }}>
      {mentees.map((mentee) => (
        <MenteeTile key={mentee.id} mentee={mentee} onTap={() => onChoose(mentee)} />
      ))}
    </div>
  );
}

/** How long a mentee still works; "FULL" while the bags have no room for what they have made. */
function timeLeftText(mentee: ItemId) {
  // Three cases: undefined means there is no work order and gives an empty text, a positive rest
  // gives the duration, and zero or less gives "FULL". MenteeTile relies on the empty text as the
  // mark of a free mentee and greys out the tile for any other.
  const left = remainingWorkOrderMillis(mentee);
  if (left === undefined) return "";
  return left > 0 ? formatDurationShort(left) : translateText("FULL¦bags");
}

function MenteeTile({ mentee, onTap }: { readonly mentee: MenteeDefinition; readonly onTap: () => void }) {
  const timeLeft = useClock(() => timeLeftText(mentee.id));
  // The text alone can't tell work from full bags, as both are non-empty, so this asks again for
  // the time left. A rest of 5000 gives true, while 0 and undefined give false.
  const isWorking = useGame(() => (remainingWorkOrderMillis(mentee.id) ?? 0) > 0);
  // The wording "{} remaining" fits a duration but not "FULL", which is therefore spoken as it is.
  // For a free mentee the third entry is empty and is filtered out below, leaving a label of two
  // lines.
  const spoken = [
    nameOfItem(mentee.id),
    skillDisplayName(mentee.skill),
    isWorking ? translateText("{} remaining", timeLeft) : timeLeft,
  ];
  // The button is not disabled while the tile is greyed out. The tap still arrives at the choose
  // function of the screen, where refuseBusyMentee decides.
  return (
    <button
      type="button"
      className={styles.mentee}
      aria-label={greyedOut(spoken.filter(Boolean).join("\n"), timeLeft !== "")}
      onClick={onTap}
    >
      <LockableImage locked={timeLeft !== ""} isLabelled>
        <Portrait mentee={mentee} />
      </LockableImage>
      <span className={styles.about} aria-hidden>
        {nameOfItem(mentee.id)}
        <Sign
          name={skillForId(mentee.skill)?.sign ?? "skills"}
          size="calc(2.4 * var(--h))"
          className={styles.skill}
        />
        {timeLeft && <b className={styles.timeLeft}>{timeLeft}</b>}
      </span>
    </button>
  );
}

interface WorkOrderChooserProps {
  readonly skill: SkillId;
  readonly onChoose: (recipe: RecipeDefinition) => void;
}

/**
 * Connects the shared recipe chooser to work orders. The picked category is not held in this
 * component: pickCategory receives it under the id of the skill's station, with -1 in its place if
 * there is none, and the category on show is read from the game through shownWorkOrderCategory.
 */
function WorkOrderChooser({ skill, onChoose }: WorkOrderChooserProps) {
  const recipes = useGame(() => recipesToOrder(skill));
  const categories = useGame(() => workOrderCategories(skill));
  const shown = useGame(() => shownWorkOrderCategory(skill)?.id);
  return (
    <RecipeChooser
      skill={skill}
      categories={categories}
      shownCategory={shown}
      onPickCategory={(category) => pickCategory(stationOfSkill(skill)?.id ?? -1, category)}
    >
      <RecipeTiles
        skill={skill}
        recipes={recipes}
        onChoose={(recipe) => {
          // A locked recipe goes no further than refuseLockedRecipe. Any other is stored by the
          // screen, which moves the panel on to the detail step.
          if (!refuseLockedRecipe(skill, recipe)) onChoose(recipe);
        }}
      />
    </RecipeChooser>
  );
}
