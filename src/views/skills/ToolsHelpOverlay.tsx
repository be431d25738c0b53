import { itemForId } from "../../catalogue/itemLookup";
import { copperAxe, copperPickaxe, copperSpear, smallCattailBasket } from "../../content/items/ids";
import type { ItemId } from "../../content/items/types";
import {
  craftingSkill,
  fishingSkill,
  gatheringSkill,
  miningSkill,
  woodcuttingSkill,
} from "../../content/progression/ids";
import type { SkillId } from "../../content/progression/types";
import { skillDisplayName } from "../../player/levels/skills";
import { skillOfPage } from "../../rules/navigation/navigation";
import { translateText } from "../../text/translate";
import { Picture } from "../../ui/pictures/Picture";
import { useGame } from "../../ui/useGame";
import { FirstHelp } from "../help/FirstHelp";
import styles from "../help/helpTexts.module.css";

const firstTools: { readonly [skill: SkillId]: ItemId } = {
  [miningSkill]: copperPickaxe,
  [fishingSkill]: copperSpear,
  [gatheringSkill]: smallCattailBasket,
};

export function ToolsHelpOverlay() {
  const skill = useGame(() => skillOfPage()?.id ?? woodcuttingSkill);
  const text = translateText("Tools make the work go faster, but they aren't required.");
  return (
    <FirstHelp card="ToolsHelpOverlay" label={text}>
      <Picture name={itemForId(firstTools[skill] ?? copperAxe)?.imageFile ?? ""} className={styles.picture} />
      <p className={styles.text}>{text}</p>
      <p className={styles.text}>
        {translateText("Most tools can be made with the {} skill!", skillDisplayName(craftingSkill))}
      </p>
    </FirstHelp>
  );
}
