import { type CSSProperties, type ReactNode, useRef } from "react";
import type { AppState } from "../../content/pages";
import { woodcuttingSkill } from "../../content/progression/ids";
import { skillForId } from "../../player/levels/skills";
import {
  isBearGameUnlocked,
  openEchoScreen,
  openSettingsMenu,
  toggleMoreMenu,
} from "../../rules/navigation/navigation";
import { settingsAttention } from "../../rules/pages/navigationGlows";
import { getCurrentPage, getMoreMenuOpen, setMoreMenuOpen } from "../../state/pages/pages";
import { selectPage } from "../../state/pages/selectPage";
import {
  getHasSeenBearGameScreen,
  getHasSeenExpeditionsEchoHelp,
  getHasUnlockedExpeditionsEcho,
} from "../../state/values";
import { tones } from "../../text/colours";
import { translateText } from "../../text/translate";
import { LabeledIconButton } from "../../ui/buttons/LabeledIconButton";
import { useWayBack } from "../../ui/overlays/useWayBack";
import { Sign } from "../../ui/pictures/Sign";
import { VectorImage } from "../../ui/pictures/VectorImage";
import { useGame } from "../../ui/useGame";
import styles from "./MoreMenu.module.css";

interface Entry {
  readonly label: string;
  /** The page that it leads to, if it is one. */
  readonly page?: AppState;
  readonly content: ReactNode;
  readonly pressedColour?: string;
  readonly glow?: string;
  readonly onTap: () => void;
}

const leadsTo = (page: AppState) => ({ page, onTap: () => selectPage(page) });

const purple = "#bb33aa";

/** What the player can go to from here, from the bottom up. */
function useEntries(): readonly Entry[] {
  const attention = useGame(settingsAttention);
  const hasBearGame = useGame(isBearGameUnlocked);
  const knowsBearGame = useGame(getHasSeenBearGameScreen);
  const hasEcho = useGame(getHasUnlockedExpeditionsEcho);
  const knowsEcho = useGame(getHasSeenExpeditionsEchoHelp);
  const green = skillForId(woodcuttingSkill)?.colour;
  // Typed before it is filtered: so the list of texts finds the labels.
  const entries: readonly (Entry | false)[] = [
    { label: "Shop", content: sign("shop"), pressedColour: green, ...leadsTo("shop") },
    hasBearGame && {
      label: "Bear Game",
      content: <VectorImage name="grizzly-bear" size="calc(4 * var(--h))" />,
      pressedColour: purple,
      glow: knowsBearGame ? undefined : tones.good,
      ...leadsTo("bear_game"),
    },
    hasEcho && {
      label: "Expeditions Echo",
      content: <VectorImage name="skull" size="calc(4.25 * var(--h))" />,
      pressedColour: purple,
      glow: knowsEcho ? undefined : tones.news,
      onTap: () => openEchoScreen(),
    },
    {
      label: "Settings Menu",
      content: sign("settings"),
      pressedColour: green,
      glow: attention ? tones.news : undefined,
      onTap: openSettingsMenu,
    },
  ];
  return entries.filter((entry) => entry !== false);
}

function sign(name: "shop" | "settings") {
  return <Sign name={name} size="calc(4.5 * var(--h))" />;
}

/** The last button of the navigation bar, above which everything else slides up. */
export function MoreMenu() {
  const isOpen = useGame(getMoreMenuOpen);
  const page = useGame(getCurrentPage);
  const attention = useGame(settingsAttention);
  const entries = useEntries();
  const menu = useRef<HTMLDivElement>(null);
  useWayBack(menu, () => setMoreMenuOpen(false), isOpen);
  return (
    <div className={styles.menu} data-open={isOpen || undefined} ref={menu}>
      <div className={styles.toggle}>
        <LabeledIconButton
          label={translateText("Show More Options")}
          pressedColour="#f748a5"
          margins={[0, 0]}
          selected={entries.some((entry) => entry.page === page)}
          expanded={isOpen}
          glowColour={attention ? tones.news : undefined}
          onTap={toggleMoreMenu}
        >
          <Sign name="menu" size="calc(5 * var(--h))" className={styles.turning} />
        </LabeledIconButton>
      </div>
      <ul className={styles.entries} style={{ "--entries": entries.length } as CSSProperties} inert={!isOpen}>
        {entries.map(({ label, content, pressedColour, glow, onTap }, index) => (
          <li key={label} className={styles.entry} style={{ "--step": index + 1 } as CSSProperties}>
            <LabeledIconButton
              label={translateText(label)}
              pressedColour={pressedColour}
              margins={[0, 0]}
              glowColour={glow}
              onTap={onTap}
            >
              {content}
            </LabeledIconButton>
          </li>
        ))}
      </ul>
    </div>
  );
}
