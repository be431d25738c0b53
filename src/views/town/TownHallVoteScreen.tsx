/*
 * Shows the day's community output and one tile per infrastructure project, and passes the
 * player's pick to confirmTownHallVote when OK is tapped. The pick is held in the screen's own
 * state until then, so a tap on the backdrop asks for the card to be closed without recording
 * anything. OK can be tapped with no pick as well, and the rules then receive undefined. The help
 * is a further layer over the same frame, switched by its own flag, so opening and closing it
 * leaves the pick alone.
 */
import { useEffect, useState } from "react";
import { allInfrastructureProjects } from "../../content/town/projects";
import type { TownInfrastructure } from "../../content/town/types";
import { isBuildingOpen, nextInfrastructureTier } from "../../rules/town/infrastructure";
import { confirmTownHallVote, todaysCommunityOutput } from "../../rules/town/townHallVote";
import { closeCard } from "../../state/pages/pages";
import { formatNumberForLocale } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { IconTextButton } from "../../ui/buttons/IconTextButton";
import { CountingNumber } from "../../ui/CountingNumber";
import { HelpCard } from "../../ui/overlays/HelpCard";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { Sign } from "../../ui/pictures/Sign";
import { useGame } from "../../ui/useGame";
import { ProjectTile } from "./ProjectTile";
import styles from "./TownHallVoteScreen.module.css";

/** The town hall, where the player says once a day what the town shall build. */
export function TownHallVoteScreen() {
  // Undefined means that no project is picked. The pick is compared with the tiles by identity,
  // which works because both come from allInfrastructureProjects.
  const [chosen, setChosen] = useState<TownInfrastructure>();
  const [showsHelp, setShowsHelp] = useState(false);
  // A tap picks a project, and a second tap on the same one takes the pick back. From no pick,
  // tapping A gives A, tapping B then gives B, and tapping B again gives undefined, so that no
  // tile steps back any more.
  const choose = (project: TownInfrastructure) => {
    // Openness is asked for the tier that would be built next, at the moment of the tap. A tap on
    // a project that fails this leaves an earlier pick in place.
    if (isBuildingOpen(nextInfrastructureTier(project.id))) {
      setChosen(project === chosen ? undefined : project);
    }
  };
  return (
    <HelpOverlayFrame
      label={translateText("Vote")}
      onBackdropTap={() => closeCard("TownHallVoteScreen")}
      extraLayers={showsHelp && <VoteHelp onClose={() => setShowsHelp(false)} />}
    >
      <HelpCard dark title={translateText("Vote")} className={styles.card}>
        <p className={styles.goal}>{translateText("Today's community goal is...")}</p>
        <div className={styles.projects}>
          {allInfrastructureProjects.map((project) => (
            <ProjectTile
              key={project.id}
              project={project}
              isChosen={project === chosen}
              stepsBack={chosen !== undefined && project !== chosen}
              onTap={() => choose(project)}
            />
          ))}
        </div>
        <div className={styles.foot}>
          <Output />
          <button
            type="button"
            className={styles.help}
            aria-label={translateText("Show Help")}
            onClick={() => setShowsHelp(true)}
          >
            <Sign name="help" size="calc(3 * var(--h))" />
          </button>
        </div>
      </HelpCard>
      <IconTextButton
        className={styles.ok}
        text={translateText("  OK  ")}
        fontSize={20}
        onTap={() => confirmTownHallVote(chosen)}
      />
    </HelpOverlayFrame>
  );
}

/** Counts up to what the town does today. */
function Output() {
  // The number on show lags one step behind the real one on purpose: the first render hands 0 to
  // CountingNumber, and the effect then hands over the output. With an output of 1200 the value
  // goes from 0 to 1200; starting the state at 1200 would leave no change to count.
  const output = useGame(todaysCommunityOutput);
  const [shown, setShown] = useState(0);
  useEffect(() => setShown(output), [output]);
  return (
    <span className={styles.output}>
      <CountingNumber
        value={shown}
        format={(xp) => translateText("Community Output:  {} xp", formatNumberForLocale(xp))}
      />
    </span>
  );
}

/** Heights in percent of the frame's height, and how strong the colour is. */
const lessons = [
  {
    bars: [
      [1.5, 0.53],
      [6, 0.8],
      [10, 1],
    ],
    text: "Community XP gets higher every day, and is awarded daily.",
  },
  {
    bars: [
      [1.5, 0.53],
      [10, 1],
      [1.5, 0.53],
    ],
    text: "If a vote is recorded, the whole day’s XP will go to the chosen project.",
  },
  {
    bars: [
      [2.5, 0.8],
      [2.5, 0.8],
      [2.5, 0.8],
    ],
    text: "Otherwise the day’s XP will be spread evenly across the unfinished projects.",
  },
] as const;

/**
 * Draws each lesson as a small bar chart with its sentence. A bar of [10, 1] becomes a height of
 * calc(10 * var(--h)) at full opacity. The English sentence serves both as React key and as the
 * text to translate, so no two lessons may share one.
 */
function VoteHelp({ onClose }: { readonly onClose: () => void }) {
  return (
    <HelpOverlayFrame label={translateText("Show Help")} onBackdropTap={onClose} passTapsThrough>
      <HelpCard dark>
        {lessons.map(({ bars, text }) => (
          <div key={text} className={styles.lesson}>
            <span className={styles.chart} aria-hidden>
              {bars.map(([height, opacity], index) => (
                <span key={index} style={{ height: `calc(${height} * var(--h))`, opacity }} />
              ))}
            </span>
            <p className={styles.text}>{translateText(text)}</p>
          </div>
        ))}
      </HelpCard>
    </HelpOverlayFrame>
  );
}
