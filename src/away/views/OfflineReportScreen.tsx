import { type CSSProperties, type ReactNode, useEffect } from "react";
import { showRandomTip, toggleTipsOnOfflineProgressScreen } from "../../help/tips";
import { TipsView } from "../../help/views/TipsView";
import { skillDisplayName, skillForId } from "../../player/levels/skills";
import { getShowTipsOnOfflineProgressScreen } from "../../state/values";
import { formatAbbreviatedCount } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { IconTextButton } from "../../ui/buttons/IconTextButton";
import { LabeledIconButton } from "../../ui/buttons/LabeledIconButton";
import { legibleColour } from "../../ui/legibleColour";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { ItemCountChip } from "../../ui/pictures/ItemCountChip";
import { Picture } from "../../ui/pictures/Picture";
import { useGame } from "../../ui/useGame";
import { closeOfflineReport } from "../offlineProgress";
import {
  hasRoomForTips,
  reportColour,
  reportColourOfItem,
  reportedItems,
  reportedLevels,
  reportedXp,
  timeOfflineText,
  toggleTimeOfflineInSeconds,
} from "../offlineReport";
import styles from "./OfflineReportScreen.module.css";

/** What the time away has brought; a tap beside its buttons closes it. */
export function OfflineReportScreen() {
  const levels = useGame(reportedLevels);
  const xp = useGame(reportedXp);
  const items = useGame(reportedItems);
  const title = translateText("Time Offline");
  useEffect(showRandomTip, []);
  return (
    <HelpOverlayFrame
      label={title}
      backdropColour="rgb(0 0 0 / 82%)"
      onBackdropTap={closeOfflineReport}
      passTapsThrough
    >
      <button type="button" className={styles.header} onClick={toggleTimeOfflineInSeconds}>
        <span className={styles.title}>{title}</span>
        <span className={styles.time}>{useGame(timeOfflineText)}</span>
      </button>
      <ul className={styles.gains}>
        {levels.map(([skill, level]) => (
          <SkillRow key={`level ${skill}`} skill={skill}>
            <Picture name="up_arrow.png" className={styles.arrow} />
            <span className="only-spoken">{translateText("Level {}", level)}</span>
            <b aria-hidden>{level}</b>
          </SkillRow>
        ))}
        {xp.map(([skill, gained]) => (
          <SkillRow key={`xp ${skill}`} skill={skill}>
            <span>+{formatAbbreviatedCount(gained)}</span>{" "}
            <span className={styles.unit}>{translateText("xp")}</span>
          </SkillRow>
        ))}
        {items.map(([item, count]) => (
          <li key={item}>
            <ItemCountChip
              item={item}
              count={count}
              tileColour={reportColourOfItem(item)}
              width="calc(30 * var(--w))"
              abbreviateCount
              levelGlow
            />
          </li>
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

function SkillRow({ skill, children }: { readonly skill: number; readonly children: ReactNode }) {
  return (
    <li className={styles.skill} style={{ "--colour": legibleColour(reportColour(skill)) } as CSSProperties}>
      <Picture
        name={skillForId(skill)?.iconFile ?? ""}
        label={skillDisplayName(skill)}
        className={styles.icon}
      />
      <span className={styles.figure}>{children}</span>
    </li>
  );
}

/** Advice for those who like it, where the report leaves room. */
function Tips() {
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
