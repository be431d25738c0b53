/*
 * Draws the festival's board as buttons and sends taps on them to the rules. BloomBoard reads
 * flowers, valid moves, the player's box and the armed action, then gives each button its marks, a
 * spoken label and, a moment later, its pictures. A separate layer compares turns and stars with
 * those of the last render to show what a step has gained. The name, picture and sign helpers are
 * kept apart from the board, and the flower guide shares the signs.
 */
import { type CSSProperties, useDeferredValue, useState } from "react";
import { nameOfItem } from "../../../catalogue/itemNames";
import { pictureOfItem } from "../../../player/knowledge/itemPictures";
import {
  type BloomFlower,
  bloomBoxes,
  bloomFlowers,
  boxesInARow,
  flowerKind,
  isBlooming,
  isWilting,
  starValue,
} from "../../../rules/events/bloom/bloomBoard";
import {
  armedBloomAction,
  bloomValidMoves,
  isDoubled,
  onBloomBoxTap,
  starsBeforeDoubling,
  starsInBox,
} from "../../../rules/events/bloom/bloomFestival";
import { getCurrentBloomBoxId, getNumTurnsRemainingBloomFestival } from "../../../state/values";
import { translateText } from "../../../text/translate";
import { nextStep } from "../../../ui/buttons/nextStep";
import { LockableImage } from "../../../ui/pictures/LockableImage";
import { Picture } from "../../../ui/pictures/Picture";
import { useGame } from "../../../ui/useGame";
import styles from "./BloomBoard.module.css";

/** From the top to the bottom row, as the eye reads them. */
const shownBoxes = bloomBoxes.toSorted(
  (one, other) => Math.floor(other / boxesInARow) - Math.floor(one / boxesInARow) || one - other,
);

/** What stands before the days until a flower blooms, and before those for which it does. */
export const growingSign = "ready_in_icon.png";
export const bloomingSign = "blooms_for_icon.png";

/**
 * A kind tied to an item takes that item's name from the catalogue; a kind without one brings its
 * own, which still has to be translated.
 */
export function flowerName(kind: number) {
  const { item, name } = flowerKind(kind);
  return item === undefined ? translateText(name) : nameOfItem(item);
}

/**
 * Follows the same split as flowerName, so a flower's name and picture come from the same source.
 */
export function flowerPicture(kind: number) {
  const { item, picture } = flowerKind(kind);
  return item === undefined ? picture : pictureOfItem(item);
}

export function BloomBoard() {
  const flowers = useGame(bloomFlowers);
  const validMoves = useGame(bloomValidMoves);
  const current = useGame(getCurrentBloomBoxId);
  const action = useGame(armedBloomAction);
  // A free move still ends in a step, so the board keeps its marks for valid moves. With another
  // action armed a tap is not a step, and these marks go while data-action names the action.
  const changes = action === "freeMove" ? undefined : action;
  // The boxes answer the tap that leads here; what grows in them begins with the next frame.
  const isPlanted = useDeferredValue(true, false);
  // The marks on the boxes use "|| undefined" because React writes false into a data attribute as
  // the text "false", which a style that asks for the mere attribute would still match.
  return (
    <div className={styles.board} data-action={changes} {...nextStep(translateText("Bloom Festival"))}>
      {shownBoxes.map((box) => {
        // Undefined for an empty box. The flower is looked up by the box's id, not by its place in
        // shownBoxes, which runs in another order.
        const flower = flowers[box];
        const isValid = !changes && validMoves.includes(box);
        return (
          <button
            key={box}
            type="button"
            className={styles.box}
            data-current={box === current || undefined}
            data-valid={isValid || undefined}
            data-flower={flower !== undefined || undefined}
            data-wilts={(flower && isWilting(flower)) || undefined}
            aria-label={spokenBox(box, flower, { isValid, isCurrent: box === current })}
            onClick={() => onBloomBoxTap(box)}
          >
            {isPlanted && <BoxContent box={box} flower={flower} isCurrent={box === current} />}
          </button>
        );
      })}
      <FlyingStars />
    </div>
  );
}

interface BoxContentProps {
  readonly box: number;
  readonly flower: BloomFlower | undefined;
  readonly isCurrent: boolean;
}

function BoxContent({ box, flower, isCurrent }: BoxContentProps) {
  return (
    <>
      {flower ? (
        <Flower flower={flower} box={box} />
      ) : (
        <Picture name="question_mark.png" className={styles.empty} />
      )}
      {isCurrent && <Picture name="flower_picking_man.png" className={styles.player} />}
    </>
  );
}

/** What the last step has brought flies from its box to the sum. */
function FlyingStars() {
  // The box is the one the player stands on after the step, so the gain rises from where the
  // flower was picked.
  const turns = useGame(getNumTurnsRemainingBloomFestival);
  const stars = useGame(starsBeforeDoubling);
  const box = useGame(getCurrentBloomBoxId);
  const [last, setLast] = useState({ turns, stars, gained: 0 });
  // Setting state while rendering makes React render this component again at once. The condition
  // is needed: after the update both values match, and without it the renders would not end.
  if (last.turns !== turns || last.stars !== stars) {
    // A gain counts when turns fall in the same render. From 9 turns and 12 stars to 8 turns and
    // 17 stars, gained is 5. Stars that change while turns stand still, or a turn count that
    // rises, give 0.
    setLast({ turns, stars, gained: last.turns > turns ? stars - last.stars : 0 });
  }
  // Box 0 is a real box, so the test is for undefined and not for a falsy value.
  if (last.gained <= 0 || box === undefined) return null;
  const place = { "--column": box % boxesInARow, "--row": Math.floor(box / boxesInARow) } as CSSProperties;
  // The key is the turn count, so two steps with the same gain still get a new element each and
  // the flight can start afresh.
  return (
    <b key={turns} className={styles.flying} style={place} aria-hidden>
      {last.gained}★
    </b>
  );
}

function Flower({ flower, box }: { readonly flower: BloomFlower; readonly box: number }) {
  const blooms = isBlooming(flower);
  const stars = useGame(() => starsInBox(flower, box));
  // True when this box's stars exceed the flower's own value: 9 against 4 sets the mark, 4 against
  // 4 does not. It is set for growing flowers too, while their stars still read "?".
  const hasBonus = useGame(() => starsInBox(flower, box) > starValue(flower));
  const isTwice = useGame(() => isDoubled(flower));
  return (
    <>
      <LockableImage locked={isWilting(flower)} isLabelled>
        <Picture name={flowerPicture(flower.kind)} className={styles.flower} />
      </LockableImage>
      <span
        className={styles.days}
        data-blooms={blooms || undefined}
        data-wilts={isWilting(flower) || undefined}
      >
        <Picture name={blooms ? bloomingSign : growingSign} className={styles.mark} />
        {blooms ? `✕${flower.daysInBloom}` : flower.daysToBloom}
      </span>
      <span className={styles.stars} data-more={hasBonus || undefined}>
        {blooms ? `${stars}★` : "?"}
      </span>
      {isTwice && <span className={styles.twice}>x2</span>}
    </>
  );
}

function spokenBox(
  box: number,
  flower: BloomFlower | undefined,
  { isValid, isCurrent }: { readonly isValid: boolean; readonly isCurrent: boolean },
) {
  // Counts rows and columns from 1. With four boxes in a row, box 6 is in row 2 and column 3,
  // spoken as "2-3.". Row 1 is the one drawn last.
  const place = `${Math.floor(box / boxesInARow) + 1}-${(box % boxesInARow) + 1}.`;
  // The 0 for an empty box is never spoken, as the lines about stars need a flower.
  const stars = flower ? starsInBox(flower, box) : 0;
  // Parts that do not apply are false or undefined and are filtered out before joining. An empty
  // box 0 that can be entered gives "1-1.", "Valid move." and "Flower: Empty".
  return [
    place,
    isCurrent && translateText("Selected space."),
    isValid && translateText("Valid move."),
    flower && translateText(stars < 2 ? "{} star." : "{} stars.", stars),
    flower &&
      (isBlooming(flower)
        ? translateText("Blooming")
        : translateText("Days to Bloom: {}", flower.daysToBloom)),
    flower &&
      translateText(
        flower.daysInBloom === 1 ? "Will bloom for {} day." : "Will bloom for {} days.",
        flower.daysInBloom,
      ),
    translateText("Flower: {}", flower ? flowerName(flower.kind) : translateText("Empty")),
  ]
    .filter(Boolean)
    .join("\n");
}
