/*
 * Shows every mentee with their stars and opens the discovery note of those who have reached
 * mostMenteeStars. Each tile works out for itself, through useGame, whether its mentee is that
 * far, and the same answer drives both the locked look and what a tap does. The chosen mentee's id
 * travels with openCard and is the subject that DiscoveryNoteOverlay draws.
 */
import { getItemDisplayName } from "../../../catalogue/itemNames";
import { allMentees } from "../../../content/town/mentoring/mentees";
import { getItemImageFile } from "../../../player/knowledge/itemPictures";
import { menteeStarLevel, mostMenteeStars } from "../../../player/levels/menteeStars";
import { skillForId } from "../../../player/levels/skills";
import { showMessage } from "../../../state/notices";
import { closeCard, openCard } from "../../../state/pages/pages";
import { translateText } from "../../../text/translate";
import { IconTextButton } from "../../../ui/buttons/IconTextButton";
import { HelpOverlayFrame } from "../../../ui/overlays/HelpOverlayFrame";
import { LockableImage } from "../../../ui/pictures/LockableImage";
import { MenteeStars } from "../../../ui/pictures/MenteeStars";
import { Picture } from "../../../ui/pictures/Picture";
import { useGame } from "../../../ui/useGame";
import styles from "./DiscoveriesScreen.module.css";

/**
 * Shared by the backdrop and the OK button, so both ways out do the same.
 */
function close() {
  closeCard("DiscoveriesScreen");
}

/** All mentees; whoever has earned all stars tells what they have found out. */
export function DiscoveriesScreen() {
  const title = translateText("Discoveries");
  return (
    <HelpOverlayFrame label={title} onBackdropTap={close} passTapsThrough>
      <div className={styles.panel}>
        <h2 className={styles.title}>{title}</h2>
        <div className={styles.mentees}>
          {allMentees.map((mentee) => (
            <MenteeTile key={mentee.id} mentee={mentee} />
          ))}
        </div>
      </div>
      <IconTextButton className={styles.ok} text={translateText("  OK  ")} fontSize={20} onTap={close} />
    </HelpOverlayFrame>
  );
}

/**
 * The type is taken from the entries of allMentees, so it follows that list when its shape
 * changes.
 */
function MenteeTile({ mentee }: { readonly mentee: (typeof allMentees)[number] }) {
  const isDone = useGame(() => menteeStarLevel(mentee.id) >= mostMenteeStars);
  // A locked tile still answers a tap, with a message in place of the note. The message spells out
  // level 5 while the check reads mostMenteeStars, so a change to that constant needs a new text
  // too.
  const open = () => {
    if (isDone) openCard("DiscoveryNoteOverlay", mentee.id);
    else showMessage(translateText("requires star level 5"));
  };
  return (
    <LockableImage locked={!isDone}>
      <button type="button" className={styles.mentee} onClick={open}>
        <Picture name={getItemImageFile(mentee)} label={getItemDisplayName(mentee)} className={styles.face} />
        <span className={styles.stars}>
          <MenteeStars mentee={mentee.id} colour={skillForId(mentee.skill)?.colour ?? "#444444"} />
        </span>
      </button>
    </LockableImage>
  );
}
