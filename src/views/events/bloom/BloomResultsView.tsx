/*
 * Shows the outcome of a finished festival: the high score, the hat as a reward for enough stars,
 * and the Spring Coins earned. The hat and the coins are taken separately, the hat with its own
 * button and the coins with OK. Values come from the festival rules, and this view works out none
 * of the rewards itself.
 */
import { nameOfItem } from "../../../catalogue/itemNames";
import { luckyHat, springCoin } from "../../../content/items/ids";
import { playerOwnsItem } from "../../../player/bags/ownership";
import { pictureOfItem } from "../../../player/knowledge/itemPictures";
import {
  bloomHighScore,
  bloomRewardStars,
  canClaimBloomReward,
  claimBloomReward,
  collectBloomFestivalCoins,
  earnedSpringCoins,
  isSumDoubled,
  starsPerSpringCoin,
} from "../../../rules/events/bloom/bloomFestival";
import { openItemCard } from "../../../state/pages/openItemCard";
import { getNumBloomFestivalStars } from "../../../state/values";
import { translateText } from "../../../text/translate";
import { IconTextButton } from "../../../ui/buttons/IconTextButton";
import { nextStep } from "../../../ui/buttons/nextStep";
import { CountingNumber } from "../../../ui/CountingNumber";
import { Picture } from "../../../ui/pictures/Picture";
import { Sign } from "../../../ui/pictures/Sign";
import { useGame } from "../../../ui/useGame";
import { showAtOnce } from "../showAtOnce";
import styles from "./BloomResultsView.module.css";

/** What a finished festival has brought. It lies over the page, so that navigation goes on. */
export function BloomResultsView() {
  const stars = useGame(getNumBloomFestivalStars);
  const highScore = useGame(bloomHighScore);
  // Decides what the hat's button does: it claims the hat when ready, and otherwise opens the
  // item's card so the player can see what it is.
  const canClaim = useGame(canClaimBloomReward);
  // Once the hat is owned, a tick stands beside the rule and the button is gone, whatever canClaim
  // says.
  const ownsHat = useGame(() => playerOwnsItem(luckyHat));
  const isDoubled = useGame(isSumDoubled);
  // Used for both the visible sum and its spoken label, so the two agree within a render.
  const coins = earnedSpringCoins();
  // One element placed twice below, which React allows because an element is just a description.
  const coin = <Picture name={pictureOfItem(springCoin)} className={styles.sign} />;
  // The capture handler runs before the handlers of the buttons inside, so showAtOnce comes first
  // on a tap. The visible rates come from bloomRewardStars and starsPerSpringCoin, but the spoken
  // labels have 100 and 10 written into their texts, so these must be changed together. While the
  // hat can be claimed, OK gets an extra class but still collects the coins when tapped.
  return (
    <section
      className={styles.results}
      data-doubled={isDoubled || undefined}
      {...nextStep(translateText("Rewards"))}
      onClickCapture={showAtOnce}
    >
      <div className={styles.panel}>
        <h2 className={styles.title}>{translateText("High Score")}</h2>
        <p className={styles.line}>
          <Picture name="high_score_icon.png" className={styles.sign} />
          <b className={styles.star}>
            <CountingNumber value={highScore} /> ★
          </b>
        </p>
      </div>
      <div className={styles.panel}>
        <h2 className={styles.title}>{translateText("Rewards")}</h2>
        <p
          className={styles.line}
          role="img"
          aria-label={translateText("Earn 100 stars to unlock {}", nameOfItem(luckyHat))}
        >
          ( <b className={styles.star}>{bloomRewardStars} ★</b> = 1
          <Picture name={pictureOfItem(luckyHat)} className={styles.sign} /> )
          {ownsHat && <Sign name="tick" className={styles.tick} />}
        </p>
        {!ownsHat && (
          <button
            type="button"
            className={styles.reward}
            data-ready={canClaim || undefined}
            onClick={canClaim ? claimBloomReward : () => openItemCard(luckyHat)}
          >
            <Picture name={pictureOfItem(luckyHat)} className={styles.hat} />
            <span>{canClaim ? translateText("Claim Reward") : nameOfItem(luckyHat)}</span>
          </button>
        )}
        <p
          className={styles.line}
          role="img"
          aria-label={translateText("Earn 1 {} for every 10 ★", nameOfItem(springCoin))}
        >
          ( <b className={styles.star}>{starsPerSpringCoin} ★</b> = 1 {coin} )
        </p>
        <p
          className={`${styles.line} ${styles.sum}`}
          role="img"
          aria-label={translateText(
            "You earned {} ★ which rewards {} {}",
            stars,
            coins,
            nameOfItem(springCoin),
          )}
        >
          <b className={styles.star}>{stars} ★</b> ➜ <b>{coins}</b> {coin}
        </p>
      </div>
      <IconTextButton
        className={canClaim ? `${styles.ok} ${styles.waits}` : styles.ok}
        text={translateText("  OK  ")}
        fontSize={20}
        onTap={collectBloomFestivalCoins}
      />
    </section>
  );
}
