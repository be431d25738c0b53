import { useEffect, useState } from "react";
import { nameOfItem } from "../../../catalogue/itemNames";
import { terrainWater } from "../../../content/events/creek/ids";
import { riverOutfitItems } from "../../../content/items/gearSets";
import { paddle, riverShirt, summerCoin } from "../../../content/items/ids";
import { device } from "../../../device/device";
import { playerOwnsItem } from "../../../player/bags/ownership";
import { pictureOfItem } from "../../../player/knowledge/itemPictures";
import { creekToCoastRaceEnd, creekToCoastRaceReward } from "../../../rules/events/creek/creekRace";
import {
  bestRaceHours,
  challengeText,
  claimChallengeItem,
  claimOutfitColour,
  isClaimable,
  outfitPicture,
  type RaceChallenge,
  raceChallenges,
} from "../../../rules/events/creek/raceChallenges";
import { getStyleBonusTaken } from "../../../rules/events/creek/raceProgress";
import { riverTerrain } from "../../../rules/events/creek/riverBoard";
import { getCreekToCoastDuration } from "../../../state/values";
import { translateText } from "../../../text/translate";
import { IconTextButton } from "../../../ui/buttons/IconTextButton";
import { nextStep } from "../../../ui/buttons/nextStep";
import { CountingNumber } from "../../../ui/CountingNumber";
import { LockableImage } from "../../../ui/pictures/LockableImage";
import { Picture } from "../../../ui/pictures/Picture";
import { Sign } from "../../../ui/pictures/Sign";
import { useGame } from "../../../ui/useGame";
import { showAtOnce } from "../showAtOnce";
import styles from "./RaceResults.module.css";

const outfitColours = { pink: "#ad1457", orange: "#ffb74d", green: "#26a69a" } as const;
const beforeBonusMillis = 1800;

const brackets = [
  [40, "< 40"],
  [50, "40 - 49"],
  [60, "50 - 59"],
  [80, "60 - 79"],
] as const;

function bracketOf(hours: number) {
  return brackets.find(([below]) => hours < below)?.[1] ?? "80+";
}

const Stopwatch = () => <Picture name="stopwatch.png" className={styles.sign} />;

/** What the race has brought. It lies over the page, so that navigation goes on. */
export function RaceResults() {
  const hours = useGame(getCreekToCoastDuration);
  const best = useGame(bestRaceHours);
  const challenges = useGame(raceChallenges);
  const reward = creekToCoastRaceReward(hours);
  const coin = <Picture name={pictureOfItem(summerCoin)} className={styles.sign} />;
  const coinName = nameOfItem(summerCoin);
  return (
    <section className={styles.results} {...nextStep(translateText("Rewards"))} onClickCapture={showAtOnce}>
      <div className={styles.panel} data-new={best === hours || undefined}>
        <h2 className={styles.title}>{translateText("High Score")}</h2>
        <p className={styles.line}>
          <Picture name="move_forward.png" className={styles.sign} />
          <b className={styles.hours}>{best}</b>
          <Stopwatch />
        </p>
      </div>
      <div className={`${styles.panel} ${styles.rewards}`}>
        <h2 className={styles.title}>{translateText("Rewards")}</h2>
        {/* biome-ignore lint/a11y/noNoninteractiveTabindex: keys scroll it. */}
        <section className={styles.challenges} tabIndex={0} aria-label={translateText("Challenges")}>
          {challenges.map((challenge) => (
            <ChallengeCard key={challenge.colour ?? "paddle"} challenge={challenge} />
          ))}
        </section>
        <p
          className={styles.line}
          role="img"
          aria-label={translateText("Earn {} for how well you place in the race", coinName)}
        >
          ( <b className={styles.hours}>{bracketOf(hours)}</b> <Stopwatch /> = {reward} {coin} )
        </p>
        <p
          className={`${styles.line} ${styles.sum}`}
          role="img"
          aria-label={translateText("You finished in {} hours which rewards {} {}", hours, reward, coinName)}
        >
          <FinalTime hours={hours} /> <Stopwatch /> ➜ <b>{reward}</b>
          <span className={styles.coin}>{coin}</span>
        </p>
      </div>
      <IconTextButton
        className={challenges.some(isClaimable) ? `${styles.ok} ${styles.waits}` : styles.ok}
        text={translateText("  OK  ")}
        fontSize={20}
        onTap={creekToCoastRaceEnd}
      />
    </section>
  );
}

/** First the time on the water, from which the style bonus is then taken off. */
function FinalTime({ hours }: { readonly hours: number }) {
  const bonus = useGame(getStyleBonusTaken);
  const [isSettled, setSettled] = useState(bonus === 0);
  useEffect(() => device.timers.after(beforeBonusMillis, () => setSettled(true)), []);
  return (
    <b className={styles.hours}>
      <CountingNumber value={isSettled ? hours : hours + bonus} />
      {bonus > 0 && <span className={styles.bonus}>-{bonus}</span>}
    </b>
  );
}

function ChallengeCard({ challenge }: { readonly challenge: RaceChallenge }) {
  const { colour, isDone } = challenge;
  const canClaim = isClaimable(challenge);
  const claim = () => (colour ? claimOutfitColour(colour) : claimChallengeItem());
  return (
    <div className={styles.challenge}>
      <p className={styles.line} role="img" aria-label={challengeText(challenge)}>
        ( <b className={styles.hours}>{challenge.hours}</b> <Stopwatch />
        <ChallengeCondition challenge={challenge} /> =
        {colour ? (
          <span className={styles.frame} style={{ background: outfitColours[colour] }}>
            <Picture name={outfitPicture(riverShirt, colour)} className={styles.sign} />
          </span>
        ) : (
          <>
            <span>1</span> <Picture name={pictureOfItem(paddle)} className={styles.sign} />
          </>
        )}
        ){isDone && <Sign name="tick" className={styles.tick} />}
      </p>
      {!isDone && (canClaim || !colour) && (
        <button type="button" className={styles.claim} data-ready={canClaim || undefined} onClick={claim}>
          <ChallengeReward challenge={challenge} />
          <span>{canClaim ? translateText("Claim Reward") : nameOfItem(paddle)}</span>
        </button>
      )}
      {!isDone && !canClaim && colour && (
        <div className={styles.claim}>
          <ChallengeReward challenge={challenge} />
        </div>
      )}
    </div>
  );
}

function ChallengeCondition({ challenge: { colour } }: { readonly challenge: RaceChallenge }) {
  if (colour !== "orange" && colour !== "green") return null;
  const { colour: water, picture = "" } = riverTerrain(terrainWater);
  return (
    <span className={styles.frame} style={{ background: water }}>
      <Picture name={picture} className={styles.sign} />
      {colour === "green" && <Picture name="pixel_x.png" className={styles.crossed} />}
    </span>
  );
}

/** The pieces in the colour; those that the player has yet to get stand back. */
function ChallengeReward({ challenge: { colour } }: { readonly challenge: RaceChallenge }) {
  const owned = useGame(() => riverOutfitItems.map((piece) => playerOwnsItem(piece)));
  if (!colour) return <Picture name={pictureOfItem(paddle)} className={styles.piece} />;
  return (
    <span className={styles.pieces} aria-hidden>
      {riverOutfitItems.map((piece, index) => (
        <LockableImage key={piece} locked={!owned[index]}>
          <Picture name={outfitPicture(piece, colour)} className={styles.piece} />
        </LockableImage>
      ))}
    </span>
  );
}
