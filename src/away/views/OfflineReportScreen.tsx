/*
 * Draws the overlay that lists the levels, xp and items gained while away. The three lists are
 * read from the game and handed together to `arrivalTimes`, which gives each entry its delay; rows
 * pass that delay on to the style sheet, the counting numbers and the shine. Whether the arrival
 * has been cut short is the only state held here. Once it has, every delay becomes undefined and
 * the rows show their final state.
 */
import { type CSSProperties, type ReactNode, useEffect, useState } from "react";
import { device } from "../../device/device";
import { showRandomTip, toggleTipsOnOfflineProgressScreen } from "../../help/tips";
import { TipsView } from "../../help/views/TipsView";
import { skillDisplayName, skillForId } from "../../player/levels/skills";
import { getShowTipsOnOfflineProgressScreen } from "../../state/values";
import { formatAbbreviatedCount } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { IconTextButton } from "../../ui/buttons/IconTextButton";
import { LabeledIconButton } from "../../ui/buttons/LabeledIconButton";
import { CountingNumber } from "../../ui/CountingNumber";
import { TileShine } from "../../ui/celebration/Celebration";
import { Rays } from "../../ui/celebration/Rays";
import { legibleColour } from "../../ui/legibleColour";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { ItemCountChip } from "../../ui/pictures/ItemCountChip";
import { Picture } from "../../ui/pictures/Picture";
import { useGame } from "../../ui/useGame";
import { closeOfflineReport } from "../offlineProgress";
import {
  arrivalTimes,
  hasRoomForTips,
  isReportedFind,
  reportColour,
  reportColourOfItem,
  reportedItems,
  reportedLevels,
  reportedXp,
  timeOfflineText,
  toggleTimeOfflineInSeconds,
} from "../offlineReport";
import styles from "./OfflineReportScreen.module.css";

/**
 * Only decides what a tap on the backdrop means: before this many milliseconds it ends the
 * arrival, afterwards it closes the report. The delays of the rows come from `arrivalTimes`.
 */
const arrivalMillis = 1000;

/**
 * What the time away has brought, one after the other, the best last. A tap beside its buttons shows all at once,
 * the next one closes it.
 */
export function OfflineReportScreen() {
  const levels = useGame(reportedLevels);
  const xp = useGame(reportedXp);
  const items = useGame(reportedItems);
  const arrival = useArrival();
  const times = arrivalTimes({ levels, xp, items });
  // The entry itself is the key, so rows must hand in the very entries that went into
  // `arrivalTimes`, not copies of them.
  const timeOf = (entry: object) => (arrival.isOver ? undefined : times.get(entry));
  const title = translateText("Time Offline");
  // The empty list runs this once per opening; without it each redraw would pick another tip while
  // one is being read.
  useEffect(showRandomTip, []);
  return (
    <HelpOverlayFrame
      label={title}
      backdropColour="#101010"
      onBackdropTap={() => arrival.end() || closeOfflineReport()}
      passTapsThrough
    >
      <div className={styles.top}>
        <Rays className={styles.dawn} />
        <button type="button" className={styles.header} onClick={toggleTimeOfflineInSeconds}>
          <span className={styles.title}>{title}</span>
          <span className={styles.time}>{useGame(timeOfflineText)}</span>
        </button>
      </div>
      <ul className={styles.gains}>
        {levels.map((entry) => {
          // The entry is kept whole beside its parts because `timeOf` needs it as the key.
          const [skill, level] = entry;
          return (
            <SkillRow key={`level ${skill}`} skill={skill} arrivesAfter={timeOf(entry)} isNewLevel>
              <Picture name="up_arrow.png" className={styles.arrow} />
              <span className="only-spoken">{translateText("Level {}", level)}</span>
              <b className={styles.level} aria-hidden>
                {level}
              </b>
            </SkillRow>
          );
        })}
        {xp.map((entry) => (
          <SkillRow key={`xp ${entry[0]}`} skill={entry[0]} arrivesAfter={timeOf(entry)}>
            <XpGain xp={entry[1]} countsUpAfter={timeOf(entry)} />
          </SkillRow>
        ))}
        {items.map((entry) => (
          <ItemRow key={entry[0]} item={entry[0]} count={entry[1]} arrivesAfter={timeOf(entry)} />
        ))}
      </ul>
      <Tips />
      <IconTextButton
        className={styles.ok}
        text={translateText("  OK  ")}
        fontSize={20}
        onTap={closeOfflineReport}
      />
    </HelpOverlayFrame>
  );
}

/** The first second, in which the gains arrive. */
function useArrival() {
  // The function form reads the clock at the first drawing only, so later redraws don't start the
  // second anew.
  const [began] = useState(() => device.clock.now());
  // Players who ask for reduced motion start with the arrival over: nothing is delayed, and the
  // first tap already closes the report.
  const [isOver, setOver] = useState(() => matchMedia("(prefers-reduced-motion: reduce)").matches);
  /** Whether something was still to arrive. */
  const end = () => {
    // A tap after 400 ms finds 400 < 1000, so it shows everything and returns true, which keeps
    // the caller's `||` from closing. A tap after 1200 ms returns false, and the report closes.
    const isUnderWay = !isOver && device.clock.now() < began + arrivalMillis;
    if (isUnderWay) setOver(true);
    return isUnderWay;
  };
  // No timer sets `isOver`: without a tap it stays false after the second has passed, and the rows
  // keep their delays.
  return { isOver, end };
}

interface Arriving {
  /** In milliseconds; nothing once it is there. */
  readonly arrivesAfter: number | undefined;
}

/**
 * A delay of 0 is a real arrival, hence the comparison with undefined instead of a test for truth.
 * The empty string still writes the attribute, while undefined leaves it out, so styles can select
 * rows by its presence.
 */
function arriving(afterMillis: number | undefined) {
  return {
    "data-arrives": afterMillis === undefined ? undefined : "",
    style: { "--after": `${afterMillis}ms` } as CSSProperties,
  };
}

interface SkillRowProps extends Arriving {
  readonly skill: number;
  readonly isNewLevel?: boolean;
  readonly children: ReactNode;
}

/**
 * Serves new levels and xp alike; the children are the figure beside the icon, and only a new
 * level gets the shine.
 */
function SkillRow({ skill, isNewLevel = false, arrivesAfter, children }: SkillRowProps) {
  // The style is taken out to be merged with the colour. Left in the rest, which is spread after
  // `style`, it would replace the merged one and the colour would be lost.
  const { style, ...arrival } = arriving(arrivesAfter);
  const colour = { "--colour": legibleColour(reportColour(skill)) } as CSSProperties;
  return (
    <li className={styles.skill} style={{ ...style, ...colour }} {...arrival}>
      <span className={styles.sign}>
        <Picture
          name={skillForId(skill)?.iconFile ?? ""}
          label={skillDisplayName(skill)}
          className={styles.icon}
        />
      </span>
      <span className={styles.figure}>{children}</span>
      {isNewLevel && <TileShine success="level" skill={skill} afterMillis={arrivesAfter ?? 0} />}
    </li>
  );
}

/** Readers are told the whole at once, while the eye sees it grow. */
function XpGain({ xp, countsUpAfter }: { readonly xp: number; readonly countsUpAfter: number | undefined }) {
  // One format for the still, the spoken and the counting number, so that all end on the same
  // text. When a tap ends the arrival midway, the counting branch gives way to the still one and
  // the full amount stands there at once.
  const text = (shown: number) => `+${formatAbbreviatedCount(shown)}`;
  return (
    <>
      {countsUpAfter === undefined ? (
        <span>{text(xp)}</span>
      ) : (
        <>
          <span className="only-spoken">{text(xp)}</span>
          <span aria-hidden>
            <CountingNumber value={xp} from={0} afterMillis={countsUpAfter} format={text} />
          </span>
        </>
      )}{" "}
      <span className={styles.unit}>{translateText("xp")}</span>
    </>
  );
}

interface ItemRowProps extends Arriving {
  readonly item: number;
  readonly count: number;
}

/**
 * The row has no style of its own, so the result of `arriving` can be spread whole, unlike in
 * `SkillRow`. The same delay starts the row, its count and its shine.
 */
function ItemRow({ item, count, arrivesAfter }: ItemRowProps) {
  return (
    <li className={styles.item} {...arriving(arrivesAfter)}>
      <ItemCountChip
        item={item}
        count={count}
        tileColour={reportColourOfItem(item)}
        width="calc(30 * var(--w))"
        countsUpAfter={arrivesAfter}
        abbreviateCount
        levelGlow
      />
      {isReportedFind(item) && <TileShine success="find" afterMillis={arrivesAfter ?? 0} />}
    </li>
  );
}

/** Advice for those who like it, where the report leaves room. */
function Tips() {
  const isShown = useGame(getShowTipsOnOfflineProgressScreen);
  // Both values are read before the first return, since React needs the same hooks in the same
  // order at each drawing. Lack of room outweighs the setting: then not even the button to turn
  // tips on appears.
  if (!useGame(hasRoomForTips)) return null;
  if (isShown) return <TipsView showToggle />;
  return (
    <LabeledIconButton
      sign="hidden"
      signColour="#aaaaaa"
      label={translateText("toggle showing tips, currently set to {}", translateText("off"))}
      scale={0.8}
      onTap={toggleTipsOnOfflineProgressScreen}
    />
  );
}
