import { supportedLanguages } from "../../content/settings/languages";
import type { LanguageOption } from "../../content/settings/types";
import { awaitedLanguage, currentLanguage, selectLanguage } from "../../rules/settings/language";
import { translateText } from "../../text/translate";
import { IconTextButton } from "../../ui/buttons/IconTextButton";
import { useListInParts } from "../../ui/listInParts";
import { HelpCard } from "../../ui/overlays/HelpCard";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { Picture } from "../../ui/pictures/Picture";
import { useGame } from "../../ui/useGame";
import styles from "./LanguageChoice.module.css";

/** So many are in sight when the player is asked for the first time. */
const firstInSight = 18;

interface LanguageChoiceProps {
  /** Lets the player try one language after the other and go on with "OK"; else the first tap closes. */
  readonly currentLanguage?: LanguageOption;
  readonly onClose: () => void;
}

/** All languages, each under its flag. */
export function LanguageChoice({ currentLanguage: toChange, onClose }: LanguageChoiceProps) {
  const active = useGame(currentLanguage);
  const awaited = useGame(awaitedLanguage);
  const title = translateText(toChange ? "Change language?" : "Choose language:");
  const options = [active, ...supportedLanguages.filter((option) => option !== active)];
  // Each further kind of letters costs a slow phone time, and the first start waits for it.
  const { shown } = useListInParts(toChange ? firstInSight : options.length, options.length);
  const select = async (option: LanguageOption) => {
    await selectLanguage(option);
    // On a slow connection the tapped tile shows meanwhile that its language is on the way.
    if (!toChange && !awaitedLanguage()) onClose();
  };
  return (
    <HelpOverlayFrame
      label={title}
      backdropColour={toChange && "var(--page)"}
      onBackdropTap={toChange ? undefined : onClose}
    >
      <HelpCard className={styles.card}>
        <h2 className={styles.title}>{title}</h2>
        {toChange && (
          <p className={styles.current}>{translateText("Current language: {}", toChange.nativeName)}</p>
        )}
        <div className={styles.tiles}>
          {options.slice(0, shown).map((option) => (
            <button
              type="button"
              key={option.locale}
              className={styles.tile}
              lang={option.locale.replace("_", "-")}
              aria-current={option === active || undefined}
              aria-busy={option === awaited || undefined}
              onClick={() => select(option)}
            >
              <Picture name={option.flagImage} className={styles.flag} />
              <span className={styles.name} translate="no">
                {option.nativeName}
              </span>
            </button>
          ))}
        </div>
      </HelpCard>
      {toChange && (
        <IconTextButton className={styles.ok} text={translateText("  OK  ")} fontSize={20} onTap={onClose} />
      )}
    </HelpOverlayFrame>
  );
}
