import { itemForId } from "../../catalogue/itemLookup";
import { getItemDisplayName } from "../../catalogue/itemNames";
import type { ItemBase } from "../../content/items/types";
import { woodcuttingSkill } from "../../content/progression/ids";
import { isExpeditionsEchoOpen } from "../../player/activity/echoPreparation";
import { getItemImageFile } from "../../player/knowledge/itemPictures";
import { skillForId } from "../../player/levels/skills";
import { openScreenHelp } from "../../rules/help/openScreenHelp";
import {
  claimFreePotion,
  freePotionCountdownText,
  freePotionReward,
  freePotionWaitMillis,
  shopGrade,
  shopGradeWord,
  toggleFreePotionReward,
} from "../../rules/shop/freePotion";
import { openItemCard } from "../../state/pages/openItemCard";
import { getRewardAsMiniMasteryPotions } from "../../state/values";
import { translateText } from "../../text/translate";
import { PageHeader } from "../../ui/bars/PageHeader";
import { IconTextButton } from "../../ui/buttons/IconTextButton";
import { useLongPress } from "../../ui/buttons/useLongPress";
import { WithLongPressButton } from "../../ui/buttons/WithLongPressButton";
import { HighlightFrame } from "../../ui/overlays/HighlightFrame";
import { LockableImage } from "../../ui/pictures/LockableImage";
import { Picture } from "../../ui/pictures/Picture";
import { useGame } from "../../ui/useGame";
import styles from "./ShopPage.module.css";

/** Where a free potion waits every 20 hours. */
export function ShopPage() {
  const grade = useGame(shopGrade);
  return (
    <div className={styles.page}>
      <PageHeader title={translateText("Shop")} colour="#9c6840" onHelp={() => openScreenHelp("shop")} />
      <Picture
        name={`shop${grade}`}
        label={translateText("{} shop", shopGradeWord())}
        className={styles.picture}
      />
      <HighlightFrame width={90} borderWidth={1}>
        <FreeOffer />
      </HighlightFrame>
    </div>
  );
}

/** The seconds that the button shows; drawn anew only when they change. */
function waitText() {
  const millis = freePotionWaitMillis();
  return millis > 0 ? freePotionCountdownText(millis) : undefined;
}

function FreeOffer() {
  const [potion, count] = useGame(freePotionReward);
  const isMini = useGame(getRewardAsMiniMasteryPotions);
  const wait = useGame(waitText);
  const hasToWait = useGame(isExpeditionsEchoOpen) || wait !== undefined;
  const longPress = useLongPress(toggleFreePotionReward);
  const item = itemForId(potion) as ItemBase;
  const name = getItemDisplayName(item);
  return (
    <WithLongPressButton
      label={name}
      longPressLabel={translateText("switch potion")}
      onLongPress={toggleFreePotionReward}
    >
      <LockableImage locked={hasToWait}>
        <div className={styles.offer} {...longPress}>
          <button type="button" className={styles.potion} onClick={() => openItemCard(potion)}>
            <Picture name={getItemImageFile(item)} label={name} className={styles.potionPicture} />
            {`x ${count}`}
          </button>
          <div className={styles.words}>
            <b>{name}</b>
            <span>{translateText(isMini ? "+100% XP gain for 10 minutes" : "+100% XP gain for 1 hour")}</span>
          </div>
          <IconTextButton
            text={wait ?? translateText(" Free ")}
            colour={skillForId(woodcuttingSkill)?.colour}
            fontSize={17}
            onTap={claimFreePotion}
          />
        </div>
      </LockableImage>
    </WithLongPressButton>
  );
}
