/*
 * Shows a card with a legend for the two day signs and one tile for each flower kind in the
 * content list. The signs come from the board, so the guide and the boxes cannot drift apart. Both
 * the backdrop and the OK button close it.
 */
import type { CSSProperties } from "react";
import { bloomFlowerKinds } from "../../../content/events/bloom/flowers";
import type { FlowerKind } from "../../../content/events/bloom/types";
import { bloomFestivalEvent } from "../../../content/events/ids";
import { starValue } from "../../../rules/events/bloom/bloomBoard";
import { closeCard } from "../../../state/pages/pages";
import { translateText } from "../../../text/translate";
import { IconTextButton } from "../../../ui/buttons/IconTextButton";
import { fittingSize } from "../../../ui/fittingSize";
import { HelpOverlayFrame } from "../../../ui/overlays/HelpOverlayFrame";
import { Picture } from "../../../ui/pictures/Picture";
import { useGame } from "../../../ui/useGame";
import { eventColours } from "../eventColours";
import { bloomingSign, growingSign } from "./BloomBoard";
import styles from "./BloomCards.module.css";

/**
 * Uses the name under which the top bar opens this card; the two must stay the same.
 */
const close = () => closeCard("BloomFlowerGuide");

/** What each flower is worth, and when. */
export function BloomFlowerGuide() {
  const { colour, accent, dark, panel } = eventColours(bloomFestivalEvent);
  const title = translateText("Flower Guide");
  return (
    <HelpOverlayFrame label={title} onBackdropTap={close}>
      <div
        className={styles.guide}
        style={{ "--colour": colour, "--accent": accent, "--dark": dark, "--panel": panel } as CSSProperties}
      >
        <h2 className={styles.title}>{title}</h2>
        <p className={styles.legend}>
          <Picture name={growingSign} className={styles.sign} />➜ {translateText("# days until bloom")}
        </p>
        <p className={styles.legend}>
          <Picture name={bloomingSign} className={styles.sign} />➜ {translateText("# bloom days")}
        </p>
        <div className={styles.kinds}>
          {bloomFlowerKinds.map((kind) => (
            <KindCard key={kind.id} kind={kind} />
          ))}
        </div>
      </div>
      <IconTextButton className={styles.ok} text={translateText("  OK  ")} fontSize={20} onTap={close} />
    </HelpOverlayFrame>
  );
}

/**
 * The tile counts as one image with one spoken label, so its signs and bare numbers are put into
 * sentences there.
 */
function KindCard({ kind }: { readonly kind: FlowerKind }) {
  const { id, name, picture, fewestStars, mostStars, daysToBloom, daysInBloom } = kind;
  // Asks the rules for the value of a flower with the kind's fewest stars and its full days, none
  // of them passed. It is worked out for all kinds, since a hook may not depend on a condition,
  // though a kind with a range does not show it.
  const least = useGame(() => starValue({ kind: id, stars: fewestStars, daysToBloom, daysInBloom }));
  // A fixed kind shows the value from the rules. One with 2 to 6 stars shows "2★ - 6★" straight
  // from its content data.
  const stars = fewestStars === mostStars ? `${least}★` : `${fewestStars}★ - ${mostStars}★`;
  // Joined with line breaks, in the order in which the tile shows its parts.
  const label = [
    translateText(name),
    stars,
    translateText("Takes {} days to bloom.", daysToBloom),
    translateText("Blooms for {} days.", daysInBloom),
  ].join("\n");
  return (
    <div className={styles.kind} role="img" aria-label={label}>
      <Picture name={picture} className={styles.flower} />
      <div className={styles.about}>
        <b style={{ fontSize: fittingSize(12.5, 27, translateText(name)) }}>{translateText(name)}</b>
        <span className={styles.stars}>{stars}</span>
        <span className={styles.legend}>
          <Picture name={growingSign} className={styles.sign} />
          {daysToBloom}
          <Picture name={bloomingSign} className={styles.sign} />
          {daysInBloom}
        </span>
      </div>
    </div>
  );
}
