import { echosEmbrace } from "../../content/items/ids";
import { legacyTelegraph, teachingSkookumSwings } from "../../content/progression/ids";
import { baseCritChance } from "../../player/fight/rolls";
import { isItemEquipped } from "../../player/gear/equipmentSlots";
import { getUpgradeCurrentValue, perkForId, perkLevel } from "../../player/levels/perks";
import { critChanceBonus, critChanceGearBonus } from "../../rules/combat/critChance";
import { closeCard } from "../../state/pages/pages";
import { fractionAsPercentText, percentText } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { HelpCard } from "../../ui/overlays/HelpCard";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { Picture } from "../../ui/pictures/Picture";
import { useGame } from "../../ui/useGame";
import styles from "../help/helpTexts.module.css";

const hitsThrice = () => isItemEquipped(echosEmbrace);

/** What the chance of a critical blow is made up of. */
function chanceParts() {
  const teaching = translateText(perkForId(teachingSkookumSwings)?.title ?? "");
  return [
    translateText("- Base chance: {}%", fractionAsPercentText(baseCritChance)),
    ...(perkLevel(legacyTelegraph) > 0 ? [translateText("- Telegraph Legacy: 40%")] : []),
    `- ${teaching}: ${percentText(fractionAsPercentText(getUpgradeCurrentValue(teachingSkookumSwings)))}`,
    translateText("- Equipment: {}%", fractionAsPercentText(critChanceGearBonus())),
  ].join("\n");
}

export function CriticalStrikesCard() {
  const chance = useGame(critChanceBonus) + baseCritChance;
  const blows = translateText(useGame(hitsThrice) ? "3 times" : "twice");
  const title = translateText("Critical Strike");
  return (
    <HelpOverlayFrame label={title} onBackdropTap={() => closeCard("CriticalStrikesCard")} passTapsThrough>
      <HelpCard className={styles.card}>
        <Picture name="critical_strike_icon.png" className={styles.picture} />
        <h2 className={styles.title}>{title}</h2>
        <p className={styles.text}>
          {translateText(
            "Every successful attack has a {}% chance to be a critical strike:",
            fractionAsPercentText(chance),
          )}
        </p>
        <p className={styles.points}>{useGame(chanceParts)}</p>
        <p className={styles.text}>{translateText("Critical strikes roll {} for damage", blows)}</p>
      </HelpCard>
    </HelpOverlayFrame>
  );
}
