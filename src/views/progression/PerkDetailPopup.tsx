/*
 * Shows one perk in a popup, with its level, its texts and, while another level can be learned,
 * the buttons to learn it or leave. The popup keeps no state of its own: a purchase goes to
 * buyTeachingLevel, and the figures are read from the game through useGame. canPerkBeLearned is
 * asked once and passed down, so the buttons and the bonus comparison go by the same answer. The
 * perk's family supplies the sign on the button and says whether bonuses are compared at all.
 */
import { nameOfItem } from "../../catalogue/itemNames";
import { perkForId, perkLevel, perkLevelCount } from "../../player/levels/perks";
import { buyTeachingLevel, canPerkBeLearned, familyOfPerk } from "../../rules/progression/perkPoints";
import { perkBonusTexts, perkDescriptionText, perkNoteText } from "../../rules/progression/perkTexts";
import { openItemCard } from "../../state/pages/openItemCard";
import { closeCard } from "../../state/pages/pages";
import { tones } from "../../text/colours";
import { translateText } from "../../text/translate";
import { LabeledIconButton } from "../../ui/buttons/LabeledIconButton";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { Sign } from "../../ui/pictures/Sign";
import { VectorImage } from "../../ui/pictures/VectorImage";
import { useGame } from "../../ui/useGame";
import styles from "./PerkDetailPopup.module.css";
import { usePerkGround } from "./usePerkGround";

/** All about a teaching, a legacy or a perk of the echo, and the button that learns one more level. */
export function PerkDetailPopup({ subject: id }: { readonly subject: number }) {
  const perk = perkForId(id);
  const canLearn = useGame(() => canPerkBeLearned(id));
  const background = usePerkGround(id);
  // Has to stay below the hooks, usePerkGround among them, because React needs the same hook calls
  // on each render. They therefore run for an unknown id too.
  if (!perk) return null;
  const close = () => closeCard("PerkDetailPopup");
  const title = translateText(perk.title);
  // A constant of its own keeps the check against undefined valid inside the onClick closure;
  // TypeScript drops that narrowing for a property such as perk.linkedItem.
  const { linkedItem } = perk;
  // The box for the buttons is drawn even when it stays empty. If nothing can be learned there is
  // no close button either, and a tap on the backdrop is the way out.
  return (
    <HelpOverlayFrame label={title} backdropColour="rgb(0 0 0 / 60%)" onBackdropTap={close}>
      <div className={styles.card} style={{ background }}>
        <h2 className={styles.title}>{title}</h2>
        <VectorImage name={perk.iconKey} className={styles.image} />
        <PerkFigures perk={id} canLearn={canLearn} />
        {linkedItem !== undefined && (
          <button
            type="button"
            className={styles.information}
            aria-label={nameOfItem(linkedItem)}
            onClick={() => openItemCard(linkedItem)}
          >
            <Sign name="information" />
          </button>
        )}
      </div>
      <div className={styles.buttons}>
        {canLearn && (
          <>
            <LabeledIconButton
              label={translateText("Close Teaching")}
              sign="cross"
              signColour="var(--closing)"
              onTap={close}
            />
            <LabeledIconButton
              label={translateText("Learn Teaching")}
              sign={familyOfPerk(id).sign}
              signColour={tones.good}
              oneTapAtATime
              onTap={() => buyTeachingLevel(id)}
            />
          </>
        )}
      </div>
    </HelpOverlayFrame>
  );
}

function PerkFigures({ perk: id, canLearn }: { readonly perk: number; readonly canLearn: boolean }) {
  // Also the key of the two moving spans. When the level goes from 2 to 3, React drops the old
  // element and mounts a new one, so that a CSS animation on it starts afresh; without the key
  // only the text would change.
  const level = useGame(() => perkLevel(id));
  const description = useGame(() => perkDescriptionText(id));
  const [current, next] = useGame(() => perkBonusTexts(id));
  const note = perkNoteText(id);
  // The bonus comparison is there twice: in words for screen readers, and with an arrow, hidden
  // from them, for the eye.
  return (
    <>
      <p className={styles.progress}>
        <span className="only-spoken">{translateText("Progress:")} </span>
        <span key={level} className={styles.moving}>
          {translateText("{} of {}", level, perkLevelCount(id))}
        </span>
      </p>
      <p className={styles.description}>{description}</p>
      {note && <p className={styles.note}>{note}</p>}
      {canLearn && familyOfPerk(id).comparesLevels && (
        <p className={styles.bonus}>
          <span className="only-spoken">
            {translateText("Current Bonus: {}, Next Bonus: {}", current, next)}
          </span>
          <span key={level} className={styles.moving} aria-hidden>
            {current}
            {"  ➜  "}
            <b className={styles.next}>{next}</b>
          </span>
        </p>
      )}
    </>
  );
}
