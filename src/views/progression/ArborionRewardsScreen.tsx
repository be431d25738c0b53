/*
 * Lists the reward tiers in an overlay, each with its time limit, its items and a button to claim
 * them. Whether a tier is reached, claimable or received is asked of the rules and not kept here;
 * a tap hands the tier to claimArborionReward, and the card shows whatever the rules then answer.
 * Help opens as a card of its own, and a tap on the backdrop closes this screen.
 */
import type { CSSProperties } from "react";
import { itemForId } from "../../catalogue/itemLookup";
import { getItemDisplayName } from "../../catalogue/itemNames";
import type { ItemId } from "../../content/items/types";
import { arborionRewardTiers } from "../../content/progression/arborionRewards";
import type { ArborionRewardTier } from "../../content/progression/types";
import { getItemImageFile } from "../../player/knowledge/itemPictures";
import {
  claimArborionReward,
  isArborionRewardClaimable,
  isArborionRewardReceived,
  isArborionTierReached,
} from "../../rules/progression/arborionRewards";
import { closeCard, openCard } from "../../state/pages/pages";
import { translateText } from "../../text/translate";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { LockableImage } from "../../ui/pictures/LockableImage";
import { Picture } from "../../ui/pictures/Picture";
import { Sign } from "../../ui/pictures/Sign";
import { useGame } from "../../ui/useGame";
import styles from "./ArborionRewardsScreen.module.css";

/** What it is worth to defeat the Arborion in time. */
export function ArborionRewardsScreen() {
  const title = translateText("Arborion Rewards");
  // The time limit is the key of a tier, so no two tiers may share the same limitSeconds.
  return (
    <HelpOverlayFrame label={title} onBackdropTap={() => closeCard("ArborionRewardsScreen")}>
      <div className={styles.panel}>
        <h2 className={styles.title}>{title}</h2>
        <button
          type="button"
          className={styles.help}
          aria-label={translateText("Show Help")}
          onClick={() => openCard("ArborionHelpOverlay")}
        >
          <Sign name="help" />
        </button>
        {arborionRewardTiers.map((tier) => (
          <Tier key={tier.limitSeconds} tier={tier} />
        ))}
      </div>
    </HelpOverlayFrame>
  );
}

/**
 * The button is never disabled: a tap calls claimArborionReward in whatever state the tier is, so
 * it is for that function to decide whether anything is paid out.
 */
function Tier({ tier }: { readonly tier: ArborionRewardTier }) {
  const { isReached, isClaimable, isReceived } = useGame(() => ({
    isReached: isArborionTierReached(tier),
    isClaimable: isArborionRewardClaimable(tier),
    isReceived: isArborionRewardReceived(tier),
  }));
  // With "|| undefined" a false answer leaves the data attribute out. React would otherwise write
  // data-claimable="false", which a selector for the bare attribute matches too.
  return (
    <section className={styles.tier} style={{ "--colour": tier.colour } as CSSProperties}>
      <h3 className={styles.limit}>{translateText("{} Seconds", tier.limitSeconds)}</h3>
      <button
        type="button"
        className={styles.card}
        data-claimable={isClaimable || undefined}
        data-received={isReceived || undefined}
        onClick={() => claimArborionReward(tier)}
      >
        <span>
          <LockableImage locked={isReached}>
            <span className={styles.items}>
              {tier.items.map((item) => (
                <Reward key={item} item={item} isNamed={tier.items.length === 1} />
              ))}
            </span>
          </LockableImage>
        </span>
        {isClaimable && <span className={styles.claim}>{translateText("Claim Reward")}</span>}
        {isReceived && (
          <>
            <Sign name="tick" className={styles.tick} />
            <span className="only-spoken">{translateText("completed¦reward")}</span>
          </>
        )}
      </button>
    </section>
  );
}

/**
 * An item that is alone in its tier has its name written out, and the picture's label is then
 * empty so that the name isn't read twice. Among several items it shows "x 1", and the name moves
 * to the picture's label.
 */
function Reward({ item: id, isNamed }: { readonly item: ItemId; readonly isNamed: boolean }) {
  const item = itemForId(id);
  // An unknown id draws nothing but still counts in tier.items.length, which decides isNamed.
  if (!item) return null;
  const name = getItemDisplayName(item);
  return (
    <span className={styles.reward}>
      <span className={styles.ground}>
        <Picture name={getItemImageFile(item)} label={isNamed ? "" : name} className={styles.picture} />
      </span>
      {isNamed ? name : "x 1"}
    </span>
  );
}
