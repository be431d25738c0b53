import { memo } from "react";
import {
  alchemySkill,
  carpentrySkill,
  communitySkill,
  cookingSkill,
  craftingSkill,
  enchantingSkill,
  fishingSkill,
  gatheringSkill,
  miningSkill,
  smithingSkill,
  woodcuttingSkill,
} from "../../content/progression/ids";
import type { SkillId } from "../../content/progression/types";
import { questWelcomeHome } from "../../content/town/quests/ids";
import { isQuestCompleted } from "../../player/knowledge/questProgress";
import { currentTutorialStep, isTutorialUnderWay } from "../../player/knowledge/tutorialStep";
import { isSkillUnlocked, nonCombatSkillForId } from "../../player/levels/skills";
import { isSkillAtWork, pressSkill } from "../../rules/navigation/navigation";
import { cookingGlow, homesteadGlow, journalGlow, tradingIsNew } from "../../rules/pages/navigationGlows";
import { isTradingUnlocked } from "../../rules/town/trading/tradePrices";
import { setPlacesMenuOpen } from "../../state/pages/pages";
import { selectPage } from "../../state/pages/selectPage";
import { tones } from "../../text/colours";
import { formattingLocale, translateText } from "../../text/translate";
import { LabeledIconButton } from "../../ui/buttons/LabeledIconButton";
import { tintOnTile } from "../../ui/legibleColour";
import { GuideTarget } from "../../ui/overlays/GuideTarget";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { useGame } from "../../ui/useGame";
import styles from "./PlacesMenu.module.css";
import { SeasonalEventsBar } from "./SeasonalEventsBar";

/** A skill, and how large its sign is drawn. */
type SkillEntry = readonly [skill: SkillId, signScale: number];

const lateSkills: readonly SkillEntry[] = [
  [carpentrySkill, 0.85],
  [enchantingSkill, 0.85],
  [communitySkill, 1],
];

const earlySkills: readonly (readonly SkillEntry[])[] = [
  [
    [craftingSkill, 0.9],
    [smithingSkill, 1],
    [cookingSkill, 0.9],
    [alchemySkill, 0.9],
  ],
  [
    [woodcuttingSkill, 1],
    [miningSkill, 1],
    [fishingSkill, 1],
    [gatheringSkill, 0.75],
  ],
];

/** Six of them stand side by side, whatever the shape of the phone. */
const side = "min(calc(6.25 * var(--h)), calc(15.2 * var(--w)))";
const place = { width: side, height: side, margins: [0, 0] } as const;

const hasHomestead = () => isQuestCompleted(questWelcomeHome);
const hasLateSkills = () => lateSkills.some(([skill]) => isSkillUnlocked(skill));

interface PlacesMenuProps {
  /** Keeps it drawn, so that it opens at once. */
  readonly isClosed: boolean;
}

/** The map of all skills and places, above the button that opens it. */
export function PlacesMenu({ isClosed }: PlacesMenuProps) {
  return (
    <HelpOverlayFrame
      label={translateText("Skills Menu")}
      onBackdropTap={() => setPlacesMenuOpen(false)}
      spaceBelow={10}
      isClosed={isClosed}
    >
      <Places locale={formattingLocale()} />
    </HelpOverlayFrame>
  );
}

interface PlacesProps {
  /** Draws them anew in another language. */
  readonly locale: string;
}

/** `memo`: opening and closing the menu doesn't draw them again. */
const Places = memo(function Places(_: PlacesProps) {
  const home = useGame(hasHomestead);
  const late = useGame(hasLateSkills);
  return (
    <>
      <SeasonalEventsBar />
      <div className={styles.menu}>
        <JournalButton />
        <div className={styles.skills}>
          {(home || late) && (
            <div className={styles.row}>
              <span className={styles.cell}>{home && <HomesteadButton />}</span>
              {lateSkills.map((entry) => (
                <SkillButton key={entry[0]} entry={entry} />
              ))}
            </div>
          )}
          {earlySkills.map((row) => (
            <div key={row[0]?.[0]} className={styles.row}>
              {row.map((entry) => (
                <SkillButton key={entry[0]} entry={entry} />
              ))}
            </div>
          ))}
        </div>
        <TradingButton />
      </div>
    </>
  );
});

function SkillButton({ entry: [id, signScale] }: { readonly entry: SkillEntry }) {
  const isUnlocked = useGame(() => isSkillUnlocked(id));
  const isAtWork = useGame(() => isSkillAtWork(id));
  // The first lesson asks for one skill; the others wait until it is over.
  const isBarred = useGame(() => currentTutorialStep() === "select_crafting_skill" && id !== craftingSkill);
  const hint = useGame(() => (id === cookingSkill ? cookingGlow() : undefined));
  const skill = nonCombatSkillForId(id);
  if (!skill || !isUnlocked) return <span className={styles.cell} />;
  const button = (
    <LabeledIconButton
      {...place}
      sign={skill.sign}
      signScale={signScale}
      label={translateText(skill.name)}
      signColour={tintOnTile(skill.colour)}
      pressedColour={skill.colour}
      selected={isAtWork}
      glowColour={isAtWork ? skill.colour : hint}
      onTap={() => pressSkill(skill.page)}
    />
  );
  return (
    <span className={styles.cell} inert={isBarred}>
      {id === craftingSkill ? <GuideTarget step="select_crafting_skill">{button}</GuideTarget> : button}
    </span>
  );
}

function HomesteadButton() {
  return (
    <LabeledIconButton
      {...place}
      sign="homestead"
      signScale={0.85}
      label={translateText("Homestead")}
      pressedColour="#400b62"
      glowColour={useGame(homesteadGlow)}
      onTap={() => selectPage("home")}
    />
  );
}

function JournalButton() {
  const glow = useGame(journalGlow);
  if (useGame(isTutorialUnderWay)) return <span />;
  return (
    <span className={styles.side}>
      <LabeledIconButton
        {...place}
        sign="journal"
        label={translateText("Journal")}
        glowColour={glow}
        onTap={() => selectPage("journal")}
      />
    </span>
  );
}

function TradingButton() {
  const isNew = useGame(tradingIsNew);
  if (!useGame(isTradingUnlocked)) return <span />;
  return (
    <span className={styles.side}>
      <LabeledIconButton
        {...place}
        sign="trading"
        label={translateText("Trading")}
        glowColour={isNew ? tones.hint : undefined}
        onTap={() => selectPage("trading")}
      />
    </span>
  );
}
