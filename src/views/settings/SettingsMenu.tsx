/*
 * Lays out the settings menu from small parts. Those that depend on the game read their values
 * through useGame themselves, so the menu holds no state of its own. EndOfRun, OfferedGift and
 * Socials vanish when they have nothing to offer. The switches for sound act at once, while other
 * buttons open a further card, which may stand in for a switch, as with the music once there are
 * tracks to choose from.
 */
import { useEffect } from "react";
import { itemForId } from "../../catalogue/itemLookup";
import { vanguardsValorItem } from "../../content/items/ids";
import type { LinkName } from "../../device/links";
import { toggleMusic, toggleSoundEffects } from "../../rules/audio/music";
import { openStartOver, startOverAvailable } from "../../rules/progression/startOver/startOverFlow";
import { openFeedbackSheet } from "../../rules/settings/feedback";
import { linkAddress, openLink } from "../../rules/settings/links";
import {
  anyNotificationKindOn,
  isVanguardsValorOffered,
  readCloudSignInForSettings,
  savesGoToCloud,
} from "../../rules/settings/settings";
import { takeVanguardsValor } from "../../rules/shop/gift";
import { closeCard, openCard } from "../../state/pages/pages";
import {
  getFxVolumeOn,
  getMusicVolumeOn,
  getNumTimesRestartedGame,
  getUnlockedAudioTrackIds,
} from "../../state/values";
import { translateText } from "../../text/translate";
import { IconTextButton } from "../../ui/buttons/IconTextButton";
import { LabeledIconButton } from "../../ui/buttons/LabeledIconButton";
import { HelpCard } from "../../ui/overlays/HelpCard";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { Picture } from "../../ui/pictures/Picture";
import { Sign } from "../../ui/pictures/Sign";
import type { SignName } from "../../ui/pictures/signs";
import { useGame } from "../../ui/useGame";
import styles from "./SettingsMenu.module.css";
import { SettingsToggleButton } from "./SettingsToggleButton";

/**
 * 1.15 times 7 makes 8.05 times --h. It stays a CSS expression because only the browser knows the
 * value of the variable.
 */
const toggleEdge = "calc(1.15 * 7 * var(--h))";
/**
 * Spread into the icon buttons that share the panel with the toggles, so that all of them have the
 * same edge. The const assertion keeps the margins a pair instead of widening them to a list of
 * any length.
 */
const asLargeAsToggles = { width: toggleEdge, height: toggleEdge, margins: [0, 0] } as const;

/** Sound, help, saves and the ways out; a tap on anything but a control closes it. */
export function SettingsMenu() {
  // Started once on opening and not waited for, so the menu is there at once whatever the answer
  // takes.
  useEffect(() => {
    void readCloudSignInForSettings();
  }, []);
  return (
    <HelpOverlayFrame
      label={translateText("Settings Menu")}
      onBackdropTap={() => closeCard("SettingsMenu")}
      passTapsThrough
    >
      <EndOfRun />
      <OfferedGift />
      <HelpCard dark className={styles.panel}>
        <div className={styles.row}>
          <MusicButton />
          <SoundEffectsButton />
        </div>
        <div className={styles.row}>
          <LabeledIconButton
            {...asLargeAsToggles}
            sign="help"
            label={translateText("Help Popups")}
            onTap={() => openCard("HelpScreensMenu")}
          />
          <LabeledIconButton
            {...asLargeAsToggles}
            sign="moreSettings"
            label={translateText("More Settings")}
            onTap={() => openCard("MoreSettingsPage")}
          />
        </div>
        <Doors />
        <Socials />
      </HelpCard>
    </HelpOverlayFrame>
  );
}

function EndOfRun() {
  // Both values are read before the early return, since React needs the same hooks in the same
  // order at each render.
  const canStartOver = useGame(startOverAvailable);
  // The button is there from the first restart on: a count of 0 hides it, 1 shows it.
  const hasLegacy = useGame(getNumTimesRestartedGame) >= 1;
  // Leaves no empty row above the card when neither button applies.
  if (!canStartOver && !hasLegacy) return null;
  return (
    <div className={`${styles.row} ${styles.endOfRun}`}>
      {canStartOver && <IconTextButton text={translateText("Play Again?")} onTap={openStartOver} />}
      {hasLegacy && (
        <IconTextButton text={translateText("Legacy")} onTap={() => openCard("RunHistoryScreen")} />
      )}
    </div>
  );
}

function OfferedGift() {
  // The hook may stand inside the condition because it runs at each render; only what is returned
  // depends on it.
  if (!useGame(isVanguardsValorOffered)) return null;
  return (
    <button
      type="button"
      className={styles.gift}
      aria-label={translateText("add Vanguard's Valor to inventory")}
      onClick={takeVanguardsValor}
    >
      <Picture name={itemForId(vanguardsValorItem)?.imageFile ?? ""} className={styles.giftPicture} />
    </button>
  );
}

function MusicButton() {
  // The sign shows how things are and the label says what a tap will do: while music is on, the
  // sign is "music" and the label "Turn music off".
  const isOn = useGame(getMusicVolumeOn);
  // One unlocked track is enough to turn the button from a plain switch into the way to the
  // chooser. From then on its sign no longer tells whether music is on.
  const hasChoice = useGame(getUnlockedAudioTrackIds).length > 0;
  return hasChoice ? (
    <LabeledIconButton
      {...asLargeAsToggles}
      sign="music"
      label={translateText("Change Music")}
      onTap={() => openCard("MusicTrackChooser")}
    />
  ) : (
    <SettingsToggleButton
      sign={isOn ? "music" : "musicOff"}
      label={translateText(isOn ? "Turn music off" : "Turn music on")}
      on={isOn}
      onTap={toggleMusic}
    />
  );
}

function SoundEffectsButton() {
  // Follows the same rule as the music switch, sign for the present state and label for the next,
  // but has no chooser to give way to.
  const isOn = useGame(getFxVolumeOn);
  return (
    <SettingsToggleButton
      sign={isOn ? "sound" : "soundOff"}
      label={translateText(isOn ? "Turn sound effects off" : "Turn sound effects on")}
      on={isOn}
      onTap={toggleSoundEffects}
    />
  );
}

function Doors() {
  // One kind switched on is enough for the plain sign. The crossed state appears only when all are
  // off, and the door leads to the same page either way.
  const notifies = useGame(anyNotificationKindOn);
  // Changes the sign alone; the text, the spoken label and the card behind the door stay the same.
  const savesToCloud = useGame(savesGoToCloud);
  return (
    <div className={styles.doors}>
      <Door
        sign={notifies ? "notifications" : "notificationsOff"}
        text={translateText("Notifications")}
        onTap={() => openCard("NotificationSettingsPage")}
      />
      <Door
        sign={savesToCloud ? "toCloud" : "save"}
        text={translateText("Save Game")}
        label={translateText("Manage Game Saves")}
        onTap={() => openCard("SavedGamesScreen")}
      />
      <Door sign="feedback" text={translateText("Feedback")} onTap={openFeedbackSheet} />
    </div>
  );
}

interface DoorProps {
  readonly sign: SignName;
  readonly text: string;
  /**
   * Read aloud in place of the visible text, as with "Manage Game Saves" for the door that shows
   * "Save Game". When it is left out, the text itself is read.
   */
  readonly label?: string;
  readonly onTap: () => void;
}

function Door({ sign, text, label, onTap }: DoorProps) {
  return (
    <button type="button" className={styles.door} aria-label={label} onClick={onTap}>
      <Sign name={sign} size="calc(4 * var(--h))" />
      {text}
    </button>
  );
}

/**
 * The buttons appear in this order. The link name finds the address and is also the React key, so
 * it must not occur twice; the label is in English and translated when drawn.
 */
const communities: readonly (readonly [link: LinkName, sign: SignName, label: string, colour: string])[] = [
  ["chat", "chat", "Discord Link", "#5865f2"],
  ["posts", "posts", "Twitter Link", "#1a8cd8"],
  ["forum", "forum", "Reddit Link", "#d93900"],
];

function Socials() {
  // Keeps the communities that have an address. If chat and forum have one and posts has none, two
  // buttons are shown.
  const known = communities.filter(([link]) => linkAddress(link));
  // Otherwise the heading would stand above an empty row.
  if (known.length === 0) return null;
  return (
    <>
      <h2 className={styles.heading}>{translateText("Socials")}</h2>
      <div className={styles.row}>
        {known.map(([link, sign, label, colour]) => (
          <LabeledIconButton
            key={link}
            sign={sign}
            label={translateText(label)}
            colour={colour}
            onTap={() => openLink(link)}
          />
        ))}
      </div>
    </>
  );
}
