/*
 * Shows a card with the cause of the failure, a help link if there is one, and a button; the
 * button and the backdrop close it alike.
 */
import { translateText } from "../../text/translate";
import { HelpCard } from "../../ui/HelpCard";
import { HelpOverlayFrame } from "../../ui/HelpOverlayFrame";
import { IconTextButton } from "../../ui/IconTextButton";
import { linkAddress, openLinkOrFail } from "../links";
import { closeCard } from "../pages";
import styles from "./MailErrorOverlay.module.css";
import { TextLink } from "./TextLink";

/** Tells why no mail could be written, and where to read about it. */
export function MailErrorOverlay() {
  // closeCard finds cards by name, so this must match the name under which the card was opened.
  const close = () => closeCard("MailErrorOverlay");
  const title = translateText("Error");
  // Without an address the link is left out, and the card still works.
  const help = linkAddress("mailHelp");
  return (
    <HelpOverlayFrame label={title} onBackdropTap={close}>
      <HelpCard dark title={title}>
        <p className={styles.cause}>{translateText("default mail app not available")}</p>
        {help && <TextLink onTap={() => openLinkOrFail(help)}>{help}</TextLink>}
        <IconTextButton className={styles.ok} text={translateText("  OK  ")} onTap={close} />
      </HelpCard>
    </HelpOverlayFrame>
  );
}
