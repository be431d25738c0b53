/*
 * Shows one team member in a dialog: face, price in shells and perk. The subject carries ids of an
 * event and a member, which are looked up on each render, and a tap on the backdrop closes the
 * card.
 */
import { itemForId } from "../../catalogue/itemLookup";
import { rareShell } from "../../content/items/ids";
import { teamMemberForId, teamMemberPerkText } from "../../rules/events/teamMembers";
import type { CardSubjects } from "../../state/pages/cards";
import { closeCard } from "../../state/pages/pages";
import { translateText } from "../../text/translate";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { Picture } from "../../ui/pictures/Picture";
import styles from "./TeamMemberCard.module.css";

/** Who somebody of an event's team is, what they cost and what they do. */
export function TeamMemberCard({ subject }: { readonly subject: CardSubjects["TeamMemberCard"] }) {
  // Needs both ids, as the member is looked up within its event.
  const member = teamMemberForId(subject.event, subject.member);
  // An unknown member draws nothing at all, not even the frame, and the code below can rely on a
  // member being there.
  if (!member) return null;
  const name = translateText(member.name);
  return (
    <HelpOverlayFrame label={name} onBackdropTap={() => closeCard("TeamMemberCard")}>
      <div className={styles.card}>
        <div className={styles.person}>
          <Picture name={member.faceImage} className={styles.face} />
          <span className={styles.cost}>
            <Picture
              name={itemForId(rareShell)?.imageFile ?? ""}
              label={translateText(itemForId(rareShell)?.name ?? "")}
              className={styles.shell}
            />
            x {member.hireCost}
          </span>
        </div>
        <div className={styles.words}>
          <h2 className={styles.name}>{name}</h2>
          <p className={styles.perk}>
            <span aria-hidden>-</span>
            <span>{teamMemberPerkText(member)}</span>
          </p>
        </div>
      </div>
    </HelpOverlayFrame>
  );
}
