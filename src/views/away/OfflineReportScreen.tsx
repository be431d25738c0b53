/*
 * Shows what the player gained while away: new levels, experience and items, each appearing at its
 * own moment. The gains are read from the report rules and given to arrivalTimes in two groups,
 * and the resulting times are passed down to the rows, which appear, shine or count up by them.
 * The order on the screen differs from the order of arrival: levels stand at the top but belong to
 * the later group. Tips follow below the gains if there is room.
 */
import { type CSSProperties, type ReactNode, useEffect } from "react";
import type { SkillId } from "../../content/progression/types";
import { skillDisplayName, skillForId } from "../../player/levels/skills";
import { closeOfflineReport } from "../../rules/away/offlineProgress";
import {
  hasRoomForTips,
  isRareReportedItem,
  reportColour,
  reportColourOfItem,
  reportedItems,
  reportedLevels,
  reportedXp,
  timeOfflineText,
  toggleTimeOfflineInSeconds,
} from "../../rules/away/offlineReport";
import { showRandomTip, toggleTipsOnOfflineProgressScreen } from "../../rules/help/tips";
import { getShowTipsOnOfflineProgressScreen } from "../../state/values";
import { formatAbbreviatedCount } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { IconTextButton } from "../../ui/buttons/IconTextButton";
import { LabeledIconButton } from "../../ui/buttons/LabeledIconButton";
import { CountingNumber } from "../../ui/CountingNumber";
import { arrivalTimes } from "../../ui/celebration/arrivalTimes";
import { TileShine } from "../../ui/celebration/Celebration";
import { Gain, Gains, GainsHead, ItemGain } from "../../ui/celebration/Gains";
import { useArrival } from "../../ui/celebration/useArrival";
import { legibleColour } from "../../ui/legibleColour";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { Picture } from "../../ui/pictures/Picture";
import { useGame } from "../../ui/useGame";
import { TipsView } from "../help/TipsView";
import styles from "./OfflineReportScreen.module.css";

/**
 * What the time away has brought, one after the other, the best last. A tap beside its buttons shows all at once,
 * the next one closes it.
 */
export function OfflineReportScreen() {
  const levels = useGame(reportedLevels);
  const xp = useGame(reportedXp);
  const items = useGame(reportedItems);
  // Holds the very entries of the items list, not copies, because the checks with includes below
  // compare by identity. Of [[a, 5], [b, 1]] with only b rare, this keeps the second pair, and the
  // first one goes among the ordinary gains.
  const finds = items.filter(([item]) => isRareReportedItem(item));
  // The first list holds the everyday gains, experience before items; the second holds the
  // highlights, new levels before rare finds. Each entry goes into exactly one list, so a find
  // isn't given a second time as an ordinary item.
  const times = arrivalTimes(
    [...xp, ...items.filter((gain) => !finds.includes(gain))],
    [...levels, ...finds],
  );
  // Rows ask timeOf with the same entry objects that went into the lists above. The backdrop tap
  // calls end first: a truthy answer means that the tap has been used up, and a falsy one lets the
  // same tap close the report.
  const { timeOf, end } = useArrival(times);
  const title = translateText("Time Offline");
  // The empty list ties this to the mounting of the report, so re-rendering while gains arrive
  // doesn't swap the tip.
  useEffect(showRandomTip, []);
  return (
    <HelpOverlayFrame
      label={title}
      backdropColour="#101010"
      onBackdropTap={() => end() || closeOfflineReport()}
      passTapsThrough
    >
      <GainsHead>
        <button type="button" className={styles.header} onClick={toggleTimeOfflineInSeconds}>
          <span className={styles.title}>{title}</span>
          <span className={styles.time}>{useGame(timeOfflineText)}</span>
        </button>
      </GainsHead>
      <Gains>
        {levels.map((entry) => {
          // The whole entry is kept beside its two parts, since timeOf is asked with the entry
          // itself.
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
          <ItemGain
            key={entry[0]}
            item={entry[0]}
            count={entry[1]}
            tileColour={reportColourOfItem(entry[0])}
            isFind={finds.includes(entry)}
            arrivesAfter={timeOf(entry)}
            levelGlow
          />
        ))}
      </Gains>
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

interface SkillRowProps {
  readonly skill: SkillId;
  /**
   * Adds the level shine to the row; rows for experience leave it out.
   */
  readonly isNewLevel?: boolean;
  /**
   * Milliseconds until the row appears, or undefined if there is nothing to wait for. The shine
   * then starts at 0, and experience is written out without counting up.
   */
  readonly arrivesAfter: number | undefined;
  readonly children: ReactNode;
}

function SkillRow({ skill, isNewLevel = false, arrivesAfter, children }: SkillRowProps) {
  // The skill's report colour goes through legibleColour first and reaches the style sheet as a
  // custom property.
  const colour = { "--colour": legibleColour(reportColour(skill)) } as CSSProperties;
  return (
    <Gain className={styles.skill} style={colour} arrivesAfter={arrivesAfter}>
      <span className={styles.sign}>
        <Picture
          name={skillForId(skill)?.iconFile ?? ""}
          label={skillDisplayName(skill)}
          className={styles.icon}
        />
      </span>
      <span className={styles.figure}>{children}</span>
      {isNewLevel && <TileShine success="level" skill={skill} afterMillis={arrivesAfter ?? 0} />}
    </Gain>
  );
}

/** Readers are told the whole at once, while the eye sees it grow. */
function XpGain({ xp, countsUpAfter }: { readonly xp: number; readonly countsUpAfter: number | undefined }) {
  // Formats both the final amount and the numbers in between, so that the sign and the
  // abbreviation stay alike while counting. The test below is against undefined and not for
  // truthiness, because a delay of 0 still has to count up.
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

/** Advice for those who like it, where the report leaves room. */
function Tips() {
  // Read before the check for room, so that both hooks run in the same order on each render.
  // Without room neither the tip nor its switch is shown; with room and tips turned off, the
  // switch remains as the way to turn them on again.
  const isShown = useGame(getShowTipsOnOfflineProgressScreen);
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
