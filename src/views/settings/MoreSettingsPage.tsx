/*
 * Builds the page from a table of entries, each with a sign, two texts and what a tap does. Below
 * them come the switch for the assistive mode, which reads and writes the game's values, and a
 * line with the version and some links. The table holds English texts that are translated only
 * when a button is drawn, so it can be made before the language is known.
 */
import { appVersion } from "../../device/build";
import { exportSave, importSaveFromPicker } from "../../rules/saves/saveFiles";
import { linkAddress, openLink, openSupportMail } from "../../rules/settings/links";
import { closeCard, openCard } from "../../state/pages/pages";
import { getAssistiveMode, setAssistiveMode } from "../../state/values";
import { translateText } from "../../text/translate";
import { oneTapAtATime } from "../../ui/buttons/secondTaps";
import { ToggleSwitch } from "../../ui/buttons/ToggleSwitch";
import { fittingSize } from "../../ui/fittingSize";
import { HelpCard } from "../../ui/overlays/HelpCard";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { Sign } from "../../ui/pictures/Sign";
import type { SignName } from "../../ui/pictures/signs";
import { useGame } from "../../ui/useGame";
import styles from "./MoreSettingsPage.module.css";
import { TextLink } from "./TextLink";

interface Entry {
  readonly sign: SignName;
  /**
   * In English, translated by EntryButton. It is also the React key, so no two entries may share a
   * title.
   */
  readonly title: string;
  readonly subtitle: string;
  /**
   * The result is dropped, so an entry may return a promise or nothing.
   */
  readonly onTap: () => unknown;
}

/**
 * Kept apart from the others because it is offered only where a support address is known.
 */
const mailEntry: Entry = {
  sign: "mail",
  title: "Contact Us",
  subtitle: "Just an email away",
  onTap: openSupportMail,
};

/**
 * Shown from top to bottom in this order.
 */
const entries: readonly Entry[] = [
  {
    sign: "language",
    title: "Language",
    subtitle: "Change the language",
    onTap: () => openCard("LanguageDialog"),
  },
  {
    sign: "exportFile",
    title: "Export Data",
    subtitle: "Save your progress",
    onTap: () => exportSave(),
  },
  {
    sign: "importFile",
    title: "Import Data",
    subtitle: "Restore your progress",
    onTap: importSaveFromPicker,
  },
  {
    sign: "code",
    title: "Show QR Code",
    subtitle: "It's a secret",
    onTap: () => openCard("GiftReceivePanel"),
  },
  {
    sign: "backups",
    title: "Backup Saves",
    subtitle: "Just in case",
    onTap: () => openCard("SaveFilesScreen"),
  },
];

/** What concerns the app and the saves rather than play, and what there is to know about the game. */
export function MoreSettingsPage() {
  // With a support address the mail entry comes first and makes six entries; without one the five
  // others remain.
  const shown = linkAddress("support") ? [mailEntry, ...entries] : entries;
  // Translated ahead of the markup because the two texts are needed twice: for the links, and to
  // work out a font size for the line they stand in.
  const [terms, privacy] = [translateText("Terms of Service"), translateText("Privacy Policy")];
  return (
    <HelpOverlayFrame
      label={translateText("More Settings")}
      onBackdropTap={() => closeCard("MoreSettingsPage")}
    >
      <HelpCard dark className={styles.card}>
        {shown.map((entry) => (
          <EntryButton key={entry.title} {...entry} />
        ))}
        <AssistiveModeSwitch />
        <div className={styles.about} style={{ fontSize: fittingSize(13, 40, terms, privacy) }}>
          <span>{translateText("Version: {}", appVersion)}</span>
          <TextLink onTap={() => openCard("CreditsScreen")}>{translateText("Attributions")}</TextLink>
          <TextLink onTap={() => openLink("terms")}>{terms}</TextLink>
          <TextLink onTap={() => openLink("privacy")}>{privacy}</TextLink>
        </div>
      </HelpCard>
    </HelpOverlayFrame>
  );
}

/**
 * Calls onTap without the click event, so functions that stand directly in the table, such as
 * importSaveFromPicker, get no argument by accident.
 */
function EntryButton({ sign, title, subtitle, onTap }: Entry) {
  // Joined for the screen reader into one label, in English "Language - Change the language",
  // which replaces the content of the button when it is read aloud.
  const [name, hint] = [translateText(title), translateText(subtitle)];
  return (
    <button
      type="button"
      className={styles.entry}
      aria-label={`${name} - ${hint}`}
      onClick={() => onTap()}
      {...oneTapAtATime}
    >
      <span className={styles.tile}>
        <Sign name={sign} />
      </span>
      <span className={styles.words}>
        <b>{name}</b>
        <span>{hint}</span>
      </span>
    </button>
  );
}

/** A page can't find out whether it is read aloud. */
function AssistiveModeSwitch() {
  // Name and hint appear twice, joined as the label of the switch and again beside it for the eye.
  // The visible pair is hidden from screen readers, which would otherwise read it a second time.
  const name = translateText("Assistive Mode");
  const hint = translateText("For screen readers");
  return (
    <div className={styles.setting}>
      <ToggleSwitch
        label={`${name} - ${hint}`}
        value={useGame(getAssistiveMode)}
        onChanged={setAssistiveMode}
      />
      <span className={styles.words} aria-hidden>
        <b>{name}</b>
        <span>{hint}</span>
      </span>
    </div>
  );
}
