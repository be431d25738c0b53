import { type CSSProperties, Fragment, type ReactNode } from "react";
import { raceComradery, raceTreasureMap } from "../../../content/events/creek/ids";
import { riverUpgrades } from "../../../content/events/creek/raceItems";
import type { RiverUpgrade } from "../../../content/events/creek/types";
import { creekToCoastEvent } from "../../../content/events/ids";
import { rareShell } from "../../../content/items/ids";
import { pictureOfItem } from "../../../player/knowledge/itemPictures";
import { isUpgradeMade, isUpgradeReady, makeRiverUpgrade } from "../../../rules/events/creek/raceItems";
import { chosenRaceItems, raceItemForId } from "../../../rules/events/creek/riverBoard";
import { selectedTeam } from "../../../rules/events/seasonalEvents";
import { teamMemberPerkText } from "../../../rules/events/teamMembers";
import { translateText } from "../../../text/translate";
import { oneTapAtATime } from "../../../ui/buttons/secondTaps";
import { HelpOverlayFrame } from "../../../ui/overlays/HelpOverlayFrame";
import { LockableImage } from "../../../ui/pictures/LockableImage";
import { Picture } from "../../../ui/pictures/Picture";
import { Sign } from "../../../ui/pictures/Sign";
import { VectorImage } from "../../../ui/pictures/VectorImage";
import { useGame } from "../../../ui/useGame";
import { eventColours } from "../eventColours";
import { RaceItemPicture, raceItemText } from "./RaceCards";
import styles from "./RacePanels.module.css";

interface RacePanelProps {
  readonly title: string;
  readonly onClose: () => void;
  readonly children: ReactNode;
}

function RacePanel({ title, onClose, children }: RacePanelProps) {
  const { colour, accent, guide, panel } = eventColours(creekToCoastEvent);
  const shades = { "--colour": colour, "--accent": accent, "--guide": guide, "--panel": panel };
  return (
    <HelpOverlayFrame label={title} onBackdropTap={onClose} passTapsThrough>
      <div className={styles.panel} style={shades as CSSProperties}>
        <h2 className={styles.title}>{title}</h2>
        {children}
      </div>
    </HelpOverlayFrame>
  );
}

type PanelProps = Pick<RacePanelProps, "onClose">;

/** Who races, and what each does for the team. */
export function TeamMembersPanel({ onClose }: PanelProps) {
  const team = useGame(() => selectedTeam(creekToCoastEvent));
  return (
    <RacePanel title={translateText("Team Members")} onClose={onClose}>
      {team.map((member) => (
        <p key={member.id} className={styles.row}>
          <Picture name={member.faceImage} className={styles.picture} />
          <span className="only-spoken">{translateText(member.name)}: </span>
          <span className={styles.text}>{teamMemberPerkText(member)}</span>
        </p>
      ))}
    </RacePanel>
  );
}

/** What the team carries, and what it is good for. */
export function RaceItemsPanel({ onClose }: PanelProps) {
  const items = useGame(chosenRaceItems);
  return (
    <RacePanel title={translateText("Items")} onClose={onClose}>
      {items.map((id) => {
        const item = raceItemForId(id);
        return (
          item && (
            <p key={id} className={styles.row}>
              <RaceItemPicture item={item} className={styles.picture} />
              <span className="only-spoken">{translateText(item.name)}: </span>
              <span className={styles.text}>{raceItemText(item)}</span>
            </p>
          )
        );
      })}
    </RacePanel>
  );
}

/** What can be made of the items, and what has been. */
export function UpgradesPanel({ onClose }: PanelProps) {
  const ready = useGame(() => riverUpgrades.filter((one) => isUpgradeReady(one) && !isUpgradeMade(one)));
  const made = useGame(() => riverUpgrades.filter(isUpgradeMade));
  return (
    <RacePanel title={translateText("Upgrades")} onClose={onClose}>
      {ready.map((upgrade) => (
        <div key={upgrade.id} className={styles.ready}>
          <UpgradeTile upgrade={upgrade} isMade={false} />
          <button
            type="button"
            className={styles.make}
            aria-label={translateText("Make: {}", translateText(upgrade.name))}
            onClick={() => makeRiverUpgrade(upgrade.id)}
            {...oneTapAtATime}
          >
            <Sign name="plus" className={styles.plus} />
            {upgrade.id === raceComradery && (
              <span className={styles.cost}>
                <Picture name={pictureOfItem(rareShell)} className={styles.sign} /> -50
              </span>
            )}
          </button>
        </div>
      ))}
      {made.map((upgrade) => (
        <UpgradeTile key={upgrade.id} upgrade={upgrade} isMade />
      ))}
      <p className={styles.note}>{translateText("* Item effects will still work after upgrading")}</p>
    </RacePanel>
  );
}

function UpgradeTile({ upgrade, isMade }: { readonly upgrade: RiverUpgrade; readonly isMade: boolean }) {
  return (
    <div className={styles.upgrade} data-made={isMade || undefined}>
      <b>{translateText(upgrade.name)}</b>
      <LockableImage locked={!isMade}>
        <span className={styles.formula} aria-hidden>
          {upgrade.ingredients.map((id, index) => {
            const item = raceItemForId(id);
            return (
              <Fragment key={id}>
                {index > 0 && "+"}
                {item && <RaceItemPicture item={item} className={styles.part} />}
              </Fragment>
            );
          })}
          =
          <RaceItemPicture item={upgrade} className={styles.picture} />
        </span>
      </LockableImage>
      <UpgradeEffect upgrade={upgrade} />
    </div>
  );
}

function UpgradeEffect({ upgrade }: { readonly upgrade: RiverUpgrade }) {
  const text = raceItemText(upgrade);
  if (upgrade.id === raceComradery) {
    return (
      <span className={styles.formula} role="img" aria-label={text}>
        -10 <Picture name="stopwatch.png" className={styles.sign} />
      </span>
    );
  }
  if (upgrade.id === raceTreasureMap) {
    return (
      <span className={styles.formula} role="img" aria-label={text}>
        +5 <VectorImage name="treasure.svg" className={styles.sign} />
      </span>
    );
  }
  return <span>{text}</span>;
}
