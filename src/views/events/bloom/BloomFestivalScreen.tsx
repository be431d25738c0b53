/*
 * Shows the festival page, or the season's menu while there is nothing to play or collect. The top
 * bar holds the guide, the sum of stars and the turns left, which also end the festival on a tap.
 * Below the board, the status row shows the team with either the sum behind the turns or William's
 * collection. When the festival is over, the played area turns inert and the results are laid
 * beside it. The parts pass no props to one another but read the shared game state themselves.
 */
import { type CSSProperties, useEffect, useState } from "react";
import { bloomFlowerKinds } from "../../../content/events/bloom/flowers";
import { bloomTeamWilliam } from "../../../content/events/bloom/ids";
import { bloomFestivalEvent, seasonSpring } from "../../../content/events/ids";
import { device } from "../../../device/device";
import {
  baseTurns,
  collectedKinds,
  endBloomFestival,
  isBloomFestivalOver,
  isSumDoubled,
  starsBeforeDoubling,
  startBloomFestival,
} from "../../../rules/events/bloom/bloomFestival";
import { openEventHelp } from "../../../rules/events/eventMenu";
import { isTeamMemberSelected, selectedTeam } from "../../../rules/events/seasonalEvents";
import { isSeasonEventOpen } from "../../../rules/events/seasons";
import { openTeamMemberPage } from "../../../rules/events/teamMembers";
import { openCard } from "../../../state/pages/pages";
import {
  getBloomFestivalPickedFlowerIds,
  getBloomFestivalStarted,
  getHasChosenBloomFestivalPerk,
  getNumBloomFestivalStars,
  getNumTurnsRemainingBloomFestival,
} from "../../../state/values";
import { tones } from "../../../text/colours";
import { translateText } from "../../../text/translate";
import { PageHeader } from "../../../ui/bars/PageHeader";
import { LabeledIconButton } from "../../../ui/buttons/LabeledIconButton";
import { CountingNumber } from "../../../ui/CountingNumber";
import { messagesOfBoardRiseHere } from "../../../ui/overlays/messageSpot";
import { LockableImage } from "../../../ui/pictures/LockableImage";
import { Picture } from "../../../ui/pictures/Picture";
import { Sign } from "../../../ui/pictures/Sign";
import { useClock } from "../../../ui/useClock";
import { useGame } from "../../../ui/useGame";
import { EndEventButton } from "../EndEventButton";
import { eventColours } from "../eventColours";
import { SeasonalEventMenu } from "../SeasonalEventMenu";
import { BloomBoard } from "./BloomBoard";
import { BloomButtons } from "./BloomButtons";
import styles from "./BloomFestivalScreen.module.css";
import { BloomResultsView } from "./BloomResultsView";

/** How long the last pick flies to the sum. */
const pickMillis = 800;

/** The spring's festival: a walk over a board of flowers, day by day. */
export function BloomFestivalScreen() {
  const isStarted = useGame(getBloomFestivalStarted);
  const isOver = useGame(isBloomFestivalOver);
  // Follows the clock, so the page can change when the season ends even if the player does
  // nothing.
  const isOpen = useClock(() => Number(isSeasonEventOpen(seasonSpring))) === 1;
  // A running festival gives way to the menu once the season closes, but a finished one stays, so
  // that its results can still be collected. The hooks stand above this return because React needs
  // the same hooks in each render.
  if (!isStarted || (!isOpen && !isOver)) {
    return <SeasonalEventMenu season={seasonSpring} start={startBloomFestival} />;
  }
  const { colour, accent, dark, panel } = eventColours(bloomFestivalEvent);
  // Handed down as CSS variables for the styles of the page and its parts. The cast below is
  // needed because CSSProperties does not know such names.
  const shades = { "--colour": colour, "--accent": accent, "--dark": dark, "--panel": panel };
  // The results stand outside the inert area; inside it their buttons could not be tapped or
  // focused.
  return (
    <div className={styles.page} style={shades as CSSProperties}>
      <PageHeader
        title={translateText("Bloom Festival")}
        colour={colour}
        hasBoard
        onHelp={() => openEventHelp(bloomFestivalEvent)}
      />
      <div className={styles.area} inert={isOver} {...messagesOfBoardRiseHere}>
        <TopBar />
        <BloomBoard />
        <StatusRow />
        <BloomButtons />
      </div>
      {isOver && <BloomResultsView />}
    </div>
  );
}

/**
 * 11 turns or more are good, 4 to 10 fair, and 3 or fewer bad.
 */
function colourOfTurns(turns: number) {
  if (turns >= 11) return tones.good;
  return turns >= 4 ? tones.fair : tones.bad;
}

function TopBar() {
  const turns = useGame(getNumTurnsRemainingBloomFestival);
  return (
    <div className={styles.top}>
      <LabeledIconButton
        label={translateText("Open flower guide")}
        sign="guide"
        margins={[0, 0]}
        onTap={() => openCard("BloomFlowerGuide")}
      />
      <Sum />
      <EndEventButton
        label={translateText("Number of turns left: {}\nTap to quit.", turns)}
        question={translateText("End Festival?")}
        text={translateText("Its stars will bring no Spring Coins.")}
        className={styles.turns}
        style={{ color: colourOfTurns(turns) }}
        onEnd={endBloomFestival}
      >
        <Sign name="turns" />
        {turns}
      </EndEventButton>
    </div>
  );
}

/** The last pick is counted first, then William doubles all. */
function Sum() {
  // The stored sum, shown once the doubling has been told; until then the sum before doubling is
  // shown.
  const stars = useGame(getNumBloomFestivalStars);
  const picked = useGame(starsBeforeDoubling);
  const isDoubled = useGame(isSumDoubled);
  // Starts as true when the sum is already doubled, so reopening the page does not play the wait
  // again. Otherwise it turns true 800 milliseconds after the doubling: a sum of 40 is counted to
  // first, then 80 with its "x2".
  const [isTold, setTold] = useState(isDoubled);
  // What the timer call returns is given to React as the clean-up, run when the sum leaves the
  // page or isDoubled changes.
  useEffect(
    () => (isDoubled ? device.timers.after(pickMillis, () => setTold(true)) : undefined),
    [isDoubled],
  );
  return (
    <span className={styles.stars}>
      ★ <CountingNumber value={isTold ? stars : picked} />
      {isDoubled && isTold && <b className={styles.twice}>x2</b>}
    </span>
  );
}

/**
 * Before the perk is chosen the row explains the turns. Afterwards it shows the collection if
 * William is in the team, and otherwise just the faces.
 */
function StatusRow() {
  // Sorted by hire cost below, cheapest first, on a copy that leaves the selected team's order
  // alone.
  const team = useGame(() => selectedTeam(bloomFestivalEvent));
  const hasPerk = useGame(getHasChosenBloomFestivalPerk);
  const hasWilliam = useGame(() => isTeamMemberSelected(bloomFestivalEvent, bloomTeamWilliam));
  return (
    <div className={styles.status}>
      <span className={styles.team}>
        {team
          .toSorted((one, other) => one.hireCost - other.hireCost)
          .map(({ id, name, faceImage }) => (
            <button
              key={id}
              type="button"
              className={styles.member}
              aria-label={translateText(name)}
              onClick={() => openTeamMemberPage(bloomFestivalEvent, id)}
            >
              <Picture name={faceImage} className={styles.face} />
            </button>
          ))}
      </span>
      {!hasPerk && <TurnFormula />}
      {hasPerk && hasWilliam && <Collection />}
    </div>
  );
}

/** What the festival began with: gear that is changed later changes nothing. */
function TurnFormula() {
  // The bonus is worked back from the turns themselves, not read from the present gear: with a
  // base of 10 and 13 turns it shows 3. That holds as long as no turn has been used, and the
  // formula is gone once the perk is chosen.
  const turns = useGame(getNumTurnsRemainingBloomFestival);
  // With a base of 10, this colours the numbers as soon as the gear has added a turn.
  const colour = turns >= 11 ? tones.good : undefined;
  return (
    <span
      className={styles.formula}
      role="img"
      aria-label={translateText("Number of Turns: {}. Calculated as: 10 + ocean score / 2", turns)}
    >
      {baseTurns} + <Picture name="ocean_icon.png" className={styles.sign} />
      <sub>/2</sub>
      <span style={{ color: colour }}>{turns - baseTurns}</span> ➜{" "}
      <span style={{ color: colour }}>
        <Sign name="turns" /> {turns}
      </span>
    </span>
  );
}

/**
 * Up to 3 kinds are bad, 4 and 5 fair, 6 or more good.
 */
function colourOfKinds(kinds: number) {
  if (kinds <= 3) return tones.bad;
  return kinds <= 5 ? tones.fair : tones.good;
}

/** What William still waits for. */
function Collection() {
  // Decides which pictures are unlocked. The number beside them comes from collectedKinds instead,
  // so a change to what counts as collected touches both.
  const picked = useGame(getBloomFestivalPickedFlowerIds);
  const kinds = useGame(collectedKinds);
  return (
    <span className={styles.collection}>
      {bloomFlowerKinds.map(({ id, name, picture }) => (
        <LockableImage key={id} locked={!picked.includes(id)}>
          <Picture name={picture} label={translateText(name)} className={styles.kind} />
        </LockableImage>
      ))}
      <b style={{ color: colourOfKinds(kinds) }}>{kinds}</b>
    </span>
  );
}
