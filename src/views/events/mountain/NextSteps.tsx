/*
 * Decides what stands below the board during a climb, and turns taps into calls to the
 * expedition's rules. It is one of three things: the perks of a peak, the row of triangles to move
 * to, or the choices of the event on the current triangle. The components keep no state of their
 * own; they read the game through useGame, and what a tap changes there decides what is drawn
 * next. An event takes two taps, a choice and then OK once there is a result.
 */
import type { TriangleKey } from "../../../content/events/mountain/types";
import { healthSkill } from "../../../content/progression/ids";
import { gearRegionTotals } from "../../../player/fight/effectiveEnemyStats";
import { skillDisplayName } from "../../../player/levels/skills";
import {
  mountainBoard,
  mountainChoices,
  mountainEventKind,
  mountainEventTitle,
} from "../../../rules/events/mountain/mountainChoices";
import {
  chooseEnergyPerk,
  chooseHealthPerk,
  chooseRevealPerk,
  confirmTriangleResult,
  currentTriangle,
  isPerkOffered,
  isReadyToMove,
  moveCandidates,
  moveToTriangle,
  playMountainChoice,
  triangleResult,
} from "../../../rules/events/mountain/mountainExpedition";
import { coldDamagePerMove } from "../../../rules/events/mountain/mountainStrength";
import { triangleOf } from "../../../rules/events/mountain/triangles";
import { translateText } from "../../../text/translate";
import { IconTextButton } from "../../../ui/buttons/IconTextButton";
import { nextStep } from "../../../ui/buttons/nextStep";
import { Picture } from "../../../ui/pictures/Picture";
import { useGame } from "../../../ui/useGame";
import { ChoiceCards } from "../ChoiceCards";
import { currentTriangleText } from "./CurrentTrianglePanel";
import { triangleText } from "./MountainBoard";
import styles from "./NextSteps.module.css";

interface NextStepsProps {
  readonly current: TriangleKey | undefined;
  readonly peakIndex: number;
  readonly isNewPeak: boolean;
}

/** What the player can do now: choose a perk, go on, or deal with an event. */
export function NextSteps({ current, peakIndex, isNewPeak }: NextStepsProps) {
  const isOffered = useGame(isPerkOffered);
  const isReady = useGame(isReadyToMove);
  // Perks go before everything else: while they are offered, neither moves nor event choices are
  // drawn, even if a move is ready.
  if (isOffered) return <PeakPerkChoice peakIndex={peakIndex} isNew={isNewPeak} />;
  // Without a current triangle there is no event to deal with, so the moves are shown although
  // nothing is reported ready. Past this test the triangle is surely defined, as EventChoices
  // needs.
  return isReady || !current ? <MoveRow /> : <EventChoices triangle={current} />;
}

/**
 * The amounts 3, 10 and 15 are only text here and aren't passed to the rules, so changing them
 * alters what the player reads and not what a perk gives. A peak that isn't new yields undefined
 * for data-new, which leaves the attribute out; false would be written as text and still match a
 * selector for the attribute.
 */
function PeakPerkChoice({ peakIndex, isNew }: { readonly peakIndex: number; readonly isNew: boolean }) {
  return (
    <div className={styles.perks} data-new={isNew || undefined} {...nextStep(translateText("Perks"))}>
      <div className={styles.row}>
        <PerkButton
          label={translateText("Reveal 3 Spaces")}
          picture="reveal_triangle.png"
          text="+3"
          onTap={chooseRevealPerk}
        />
        <PerkButton
          label={translateText("Gain 10 {}", skillDisplayName(healthSkill))}
          picture="hp_icon.png"
          text="+10"
          onTap={chooseHealthPerk}
        />
        <PerkButton
          label={translateText("Gain 15 Energy")}
          picture="energy.png"
          text="+15"
          onTap={chooseEnergyPerk}
        />
      </div>
      <ColdDamageExplanation peakIndex={peakIndex} />
    </div>
  );
}

interface PerkButtonProps {
  /**
   * Spoken in place of the short text, since "+3" alone doesn't say what is gained.
   */
  readonly label: string;
  readonly picture: string;
  readonly text: string;
  readonly onTap: () => void;
}

function PerkButton({ label, picture, text, onTap }: PerkButtonProps) {
  return (
    <button type="button" className={styles.perk} aria-label={label} onClick={onTap}>
      <Picture name={picture} className={styles.perkPicture} />
      {text}
    </button>
  );
}

/** Why a move costs what it costs. */
function ColdDamageExplanation({ peakIndex }: { readonly peakIndex: number }) {
  const cost = useGame(coldDamagePerMove);
  // Half of the gear's mountain total, cut towards zero: 7 gives 3. At index 2 the row then reads
  // 4 + 3 - 3. The cost beside it comes from the rules and isn't added up from these terms, so a
  // change to the formula has to be made here and in the label too.
  const score = useGame(() => Math.trunc(gearRegionTotals().mountain / 2));
  const label = translateText(
    "Cold Damage per Move: {}. Calculated as: 4 + the peak number - mountain score / 2",
    cost,
  );
  return (
    <div className={styles.cold} role="img" aria-label={label}>
      4 +
      <Picture name="triangle.png" className={styles.sign} />
      {peakIndex + 1} -
      <span className={styles.half}>
        <Picture name="mountain_icon.png" className={styles.sign} />
      </span>
      {score}
      {"  ➜  "}
      <Picture name="hp_icon.png" className={styles.sign} />
      <span className={styles.loss}>-{cost}</span>
    </div>
  );
}

/** Where the next move begins, and what came of the last one. */
function spokenPlace() {
  // Runs inside useGame and so fetches the current triangle itself. While there is none, the name
  // of the event stands in for a place.
  const current = currentTriangle();
  if (!current) return translateText("Mountain Expedition");
  const title = mountainEventTitle(triangleOf(current).event.kind);
  return currentTriangleText(current, title, triangleResult(current));
}

function MoveRow() {
  const candidates = useGame(moveCandidates);
  const place = useGame(spokenPlace);
  return (
    <div className={styles.row} {...nextStep(place)}>
      {candidates.map((key) => (
        <MountainMoveTile key={key} triangle={key} />
      ))}
    </div>
  );
}

function MountainMoveTile({ triangle }: { readonly triangle: TriangleKey }) {
  const { isRevealed, isResolved, event, result } = useGame(() => ({
    ...triangleOf(triangle),
    result: triangleResult(triangle),
  }));
  // An unrevealed triangle has no kind here, so its label says "Unknown" and its picture is the
  // question mark. The spoken text gives away no more than the visible one.
  const kind = isRevealed ? mountainEventKind(event.kind) : undefined;
  // A resolved triangle without a result counts as failed and gets the cross; only "passed" gets
  // the checkmark. An unresolved one gets no sign, whatever its result says.
  const settled = isResolved ? (result ?? "failed") : undefined;
  return (
    <button
      type="button"
      className={styles.move}
      aria-label={triangleText(
        triangle,
        kind ? mountainEventTitle(kind.id) : translateText("Unknown"),
        settled,
      )}
      onClick={() => moveToTriangle(triangle)}
    >
      <span className={styles.key}>
        {triangle}
        {settled && (
          <Picture name={settled === "passed" ? "checkmark.png" : "pixel_x.png"} className={styles.result} />
        )}
      </span>
      <Picture name={kind?.picture ?? "question_mark.png"} className={styles.event} />
    </button>
  );
}

function EventChoices({ triangle }: { readonly triangle: TriangleKey }) {
  const choices = useGame(() => mountainChoices(triangleOf(triangle).event));
  const played = useGame(() => triangleOf(triangle).played?.choice);
  // As long as this is empty, the OK button is left out, so a result can't be confirmed before
  // there is one. The cards stay on screen beside it, with the played choice and the result handed
  // to them.
  const result = useGame(() => triangleResult(triangle));
  const title = useGame(() => mountainEventTitle(triangleOf(triangle).event.kind));
  return (
    <div className={styles.choices} {...nextStep(title)}>
      <div className={styles.cards}>
        <ChoiceCards
          board={mountainBoard}
          choices={choices}
          played={played}
          result={result}
          onChoose={playMountainChoice}
        />
      </div>
      {result && (
        <IconTextButton
          className={styles.ok}
          text={translateText("  OK  ")}
          textColour="#dddddd"
          colour="#1b79c7"
          fontSize={20}
          onTap={confirmTriangleResult}
        />
      )}
    </div>
  );
}
