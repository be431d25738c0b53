/*
 * Tells the player that there is no default mail app and offers a link to help. The backdrop and
 * the button share one way to close the card.
 */
import { linkAddress, openLinkOrFail } from "../../rules/settings/links";
import { closeCard } from "../../state/pages/pages";
import { translateText } from "../../text/translate";
import { IconTextButton } from "../../ui/buttons/IconTextButton";
import { HelpCard } from "../../ui/overlays/HelpCard";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import styles from "./MailErrorOverlay.module.css";
import { TextLink } from "./TextLink";

/** Tells why no mail could be written, and where to read about it. */
export function MailErrorOverlay() {
  const close = () => closeCard("MailErrorOverlay");
  const title = translateText("Error");
  // Can be missing, and then the link is left out. The address is its own link text, in full,
  // unlike in the credits, where long ones are cut.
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
