/*
 * Draws the teachings as a tree of tiles, with a line from each prerequisite to the teaching that
 * needs it. The tiles and the ends of the lines both take their places from placeOf, so the two
 * layers stay matched as long as that function is the one source of positions. A tap on a tile
 * opens PerkDetailPopup for that teaching; the tile itself spends nothing. The reset button merely
 * raises a question, and the reset runs when that is confirmed.
 */
import { type CSSProperties, useState } from "react";
import { itemForId } from "../../catalogue/itemLookup";
import { nameOfItem } from "../../catalogue/itemNames";
import { rareShell } from "../../content/items/ids";
import { allTeachingsList, teachingTreeRows } from "../../content/progression/teachings";
import { getItemImageFile } from "../../player/knowledge/itemPictures";
import { unspentExplorersMarks } from "../../player/knowledge/questProgress";
import {
  arePrerequisitesComplete,
  isPerkComplete,
  perkForId,
  perkLevel,
  perkLevelCount,
} from "../../player/levels/perks";
import { costToResetTeachings, resetTeachings } from "../../rules/progression/teachings";
import { closeCard, openCard } from "../../state/pages/pages";
import { translateText } from "../../text/translate";
import { LabeledIconButton } from "../../ui/buttons/LabeledIconButton";
import { ConfirmCancelDialog } from "../../ui/overlays/ConfirmCancelDialog";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { LockableImage } from "../../ui/pictures/LockableImage";
import { Picture } from "../../ui/pictures/Picture";
import { VectorImage } from "../../ui/pictures/VectorImage";
import { useGame } from "../../ui/useGame";
import styles from "./TeachingsView.module.css";
import { usePerkGround } from "./usePerkGround";

function close() {
  closeCard("TeachingsView");
}

/** The tree of teachings, on which the player spends Explorer's Marks. */
export function TeachingsView() {
  // The question is kept in the view's own state and isn't a card of its own, so it disappears
  // together with the view.
  const [isAsking, setAsking] = useState(false);
  return (
    <HelpOverlayFrame
      label={translateText("Teachings")}
      backdropColour="rgb(0 0 0 / 85%)"
      onBackdropTap={close}
      extraLayers={isAsking && <ResetQuestion onClose={() => setAsking(false)} />}
    >
      <div className={styles.bar}>
        <LabeledIconButton
          label={translateText("Go Back")}
          sign="back"
          signColour="var(--closing)"
          margins={[0, 0]}
          onTap={close}
        />
        <ResetButton onTap={() => setAsking(true)} />
      </div>
      <div className={styles.panel}>
        <h2 className={styles.title}>{translateText("Teachings")}</h2>
        <UnspentMarks />
        <div className={styles.tree} style={{ "--rows": teachingTreeRows.length } as CSSProperties}>
          <Lines />
          {allTeachingsList.map(({ id }) => (
            <TeachingTile key={id} teaching={id} />
          ))}
        </div>
      </div>
    </HelpOverlayFrame>
  );
}

function ResetButton({ onTap }: { readonly onTap: () => void }) {
  const cost = useGame(costToResetTeachings);
  const shell = itemForId(rareShell);
  // The label speaks the cost and the item's name in full. The picture and the short "x 3" beside
  // it are hidden from screen readers, so that the price isn't read out twice.
  return (
    <span className={styles.reset}>
      <LabeledIconButton
        label={translateText("Reset Teachings. Cost: {} {}", cost, nameOfItem(rareShell))}
        sign="reset"
        signColour="#e69f00"
        margins={[0, 0]}
        onTap={onTap}
      />
      <span className={styles.cost} aria-hidden>
        <Picture name={shell ? getItemImageFile(shell) : ""} className={styles.shell} />
        {`x ${cost}`}
      </span>
    </span>
  );
}

function ResetQuestion({ onClose }: { readonly onClose: () => void }) {
  const cost = useGame(costToResetTeachings);
  const shell = nameOfItem(rareShell);
  // The singular is used for exactly 1; a cost of 0 or 2 takes the text with the plural s.
  return (
    <ConfirmCancelDialog
      title={
        cost === 1
          ? translateText("Reset Teachings for a cost of {} {}?", cost, shell)
          : translateText("Reset Teachings for a cost of {} {}s?", cost, shell)
      }
      // Whoever can't pay is told so, and asked on.
      onConfirm={async () => {
        if (resetTeachings()) onClose();
      }}
      onCancel={onClose}
    />
  );
}

function UnspentMarks() {
  const marks = useGame(unspentExplorersMarks);
  // At zero the condition yields false, which React doesn't draw, so the visible number vanishes
  // while the paragraph stays and the spoken text still names the 0.
  return (
    <p className={styles.unspent}>
      <span className="only-spoken">{translateText("Unspent Explorers Marks: {}", marks)}</span>
      <span aria-hidden>{marks > 0 && `+${marks}`}</span>
    </p>
  );
}

/** How far a row of so many tiles stands to the right, and its tiles from one another, in percent of the width. */
const rowPlaces: { readonly [tiles: number]: readonly [first: number, step: number] } = {
  3: [9, 27],
  4: [9, 18],
  5: [0, 18],
};
/**
 * The width of the drawing, in the units of rowPlaces. A row of five fills it exactly: it starts
 * at 0, takes four steps of 18, and the last tile adds its own 18, which makes 90.
 */
const treeWidth = 90;
/**
 * Half of a tile's width of 18; it leads from the left edge of a tile to its middle. A change of
 * the tile's width has to be made here and in rowPlaces together.
 */
const halfTile = 9;

/** The middle of a teaching's tile: across in percent of the frame's width, down in rows. */
function placeOf(teaching: number) {
  // Every teaching must stand in one of the rows. For one that doesn't, the row is -1, the list of
  // tiles is empty, and the division by its length below gives no usable place.
  const row = teachingTreeRows.findIndex((tiles) => tiles.includes(teaching));
  const tiles = teachingTreeRows[row] ?? [];
  // A row length without an entry in the table starts at 0 and shares out the width evenly: two
  // tiles would stand 45 apart.
  const [first, step] = rowPlaces[tiles.length] ?? [0, treeWidth / tiles.length];
  // The third tile in a row of four lies at 9 + 2 * 18 + 9 = 54. Rows count from 0, so in the
  // second row y is 1 + 0.5 = 1.5, the middle of that row.
  return { x: first + tiles.indexOf(teaching) * step + halfTile, y: row + 0.5 };
}

/** They lead from each teaching to those that it opens, and shine once it is complete. */
function Lines() {
  // The state of the prerequisite alone decides whether a line shines. A line can therefore shine
  // although the teaching at its end still waits for another prerequisite.
  const complete = useGame(() => allTeachingsList.map(({ id }) => id).filter(isPerkComplete));
  // Makes one line for each pair, so a teaching with two prerequisites gets two lines and one
  // without prerequisites gets none.
  const lines = allTeachingsList.flatMap(({ id, prerequisites = [] }) =>
    prerequisites.map((needed) => ({ from: needed, to: id })),
  );
  // The viewBox uses the units of placeOf: 90 across, and one for each row down. With
  // preserveAspectRatio at "none" both directions stretch separately to fill the frame; otherwise
  // the units would stay square and the lines could miss the tiles.
  return (
    <svg
      className={styles.lines}
      viewBox={`0 0 ${treeWidth} ${teachingTreeRows.length}`}
      preserveAspectRatio="none"
      aria-hidden="true"
    >
      {lines.map(({ from, to }) => {
        const [start, end] = [placeOf(from), placeOf(to)];
        return (
          <line
            key={`${from} ${to}`}
            className={complete.includes(from) ? styles.shining : undefined}
            x1={start.x}
            y1={start.y}
            x2={end.x}
            y2={end.y}
          />
        );
      })}
    </svg>
  );
}

function TeachingTile({ teaching: id }: { readonly teaching: number }) {
  const { level, isOpen } = useGame(() => ({ level: perkLevel(id), isOpen: arePrerequisitesComplete(id) }));
  const background = usePerkGround(id);
  const perk = perkForId(id);
  // This return has to stay below the hooks, because React needs the same hooks in the same order
  // at each render.
  if (!perk) return null;
  const { x, y } = placeOf(id);
  const count = perkLevelCount(id);
  const needed = perk.prerequisites?.map((other) => translateText(perkForId(other)?.title ?? "")) ?? [];
  // The parts of the spoken label are joined with spaces: the title, then for instance "Progress 1
  // of 3", then the prerequisites by their titles. A teaching without prerequisites leaves the
  // last part out.
  const spoken = [translateText(perk.title), translateText("Progress {} of {}", level, count)];
  if (needed.length > 0) spoken.push(translateText("Prerequisites: {}", needed.join(", ")));
  return (
    <span className={styles.place} style={{ "--x": x, "--y": y } as CSSProperties}>
      <LockableImage locked={!isOpen}>
        <button
          type="button"
          className={styles.tile}
          style={{ backgroundColor: background }}
          aria-label={spoken.join(" ")}
          onClick={() => openCard("PerkDetailPopup", id)}
        >
          <VectorImage name={perk.iconKey} className={styles.image} />
          <span className={styles.levels}>{`${level} / ${count}`}</span>
        </button>
      </LockableImage>
    </span>
  );
}
