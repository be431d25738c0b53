/*
 * Lists the credits, each with its names and a link that opens its address. The list is marked as
 * English and as not to be translated, so that names and addresses stay as they are in any
 * language.
 */
import { credits } from "../../content/settings/credits";
import { openLinkOrFail } from "../../rules/settings/links";
import { closeCard } from "../../state/pages/pages";
import { translateText } from "../../text/translate";
import { HelpCard } from "../../ui/overlays/HelpCard";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import styles from "./CreditsScreen.module.css";
import { TextLink } from "./TextLink";

const longestAddress = 30;

/**
 * Cuts only what is shown; the tap still opens the whole address. An address of 30 characters
 * stays as it is, while one of 31 becomes its first 30 and three dots, 33 in all.
 */
function shortened(address: string) {
  return address.length > longestAddress ? `${address.slice(0, longestAddress)}...` : address;
}

/** Whose works the game is made with. */
export function CreditsScreen() {
  const title = translateText("Attributions");
  return (
    <HelpOverlayFrame label={title} onBackdropTap={() => closeCard("CreditsScreen")}>
      <HelpCard dark title={title} className={styles.card}>
        <ul className={styles.list} lang="en" translate="no">
          {credits.map(({ names, address }) => (
            <li key={names}>
              {names}
              <div className={styles.address}>
                <TextLink onTap={() => openLinkOrFail(address)}>{shortened(address)}</TextLink>
              </div>
            </li>
          ))}
        </ul>
      </HelpCard>
    </HelpOverlayFrame>
  );
}
