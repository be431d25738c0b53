import { type CSSProperties, Fragment, type ReactNode } from "react";
import { nameOfItem } from "../../../catalogue/itemNames";
import {
  blessingBear,
  blessingEagle,
  raceAcorn,
  raceBasket,
  raceHourglass,
  racePie,
  raceQuilt,
  raceTinyIdol,
  raceTorch,
  raceTreasureNotes,
  raceWoodenKey,
  terrainSand,
  terrainTrees,
  terrainWater,
} from "../../../content/events/creek/ids";
import { riverBlessings } from "../../../content/events/creek/raceItems";
import type { RiverBlessing, RiverItem } from "../../../content/events/creek/types";
import { creekToCoastEvent } from "../../../content/events/ids";
import { pictureOfItem } from "../../../player/knowledge/itemPictures";
import { eagleDistance, takeBlessing } from "../../../rules/events/creek/blessings";
import { raceVehicle } from "../../../rules/events/creek/creekRace";
import { offeredRaceItems, takeRiverItem } from "../../../rules/events/creek/raceItems";
import { raceItemForId, riverTerrain } from "../../../rules/events/creek/riverBoard";
import { getShowCreekToCoastActionHelp, setShowCreekToCoastActionHelp } from "../../../state/values";
import { contrastingShade } from "../../../text/colours";
import { percentText } from "../../../text/formatNumbers";
import { translateText } from "../../../text/translate";
import { ToggleSwitch } from "../../../ui/buttons/ToggleSwitch";
import { fittingSize } from "../../../ui/fittingSize";
import { Picture } from "../../../ui/pictures/Picture";
import { Sign } from "../../../ui/pictures/Sign";
import { VectorImage } from "../../../ui/pictures/VectorImage";
import { useGame } from "../../../ui/useGame";
import { coinPicture } from "../eventColours";
import styles from "./RaceCards.module.css";

const itemColour = "#795548";

interface RaceItemPictureProps {
  readonly item: RiverItem;
  readonly className?: string;
}

export function RaceItemPicture({ item, className }: RaceItemPictureProps) {
  return <Picture name={item.picture ?? pictureOfItem(item.item)} className={className} />;
}

/** What an item or an upgrade does, in the player's language. */
export function raceItemText({ effectText, labelItem }: RiverItem) {
  return labelItem === undefined
    ? translateText(effectText)
    : translateText(effectText, nameOfItem(labelItem));
}

/** Tall phones have larger letters, but no wider cards. */
const sizeOf = (text: string) => `min(3.7 * var(--w), ${fittingSize(12.5, 27, text)})`;

interface RaceCardProps {
  readonly colour: string;
  readonly label: string;
  readonly name?: string;
  readonly picture: ReactNode;
  readonly children: ReactNode;
  readonly onTap: () => void;
}

function RaceCard({ colour, label, name, picture, children, onTap }: RaceCardProps) {
  const shades = { "--fill": colour, "--border": contrastingShade(colour) } as CSSProperties;
  return (
    <button
      type="button"
      className={styles.card}
      data-nameless={!name || undefined}
      style={shades}
      aria-label={label}
      onClick={onTap}
    >
      {name && (
        <span className={styles.name} style={{ fontSize: sizeOf(name) }}>
          {name}
        </span>
      )}
      {picture}
      <span
        className={styles.effect}
        style={typeof children === "string" ? { fontSize: sizeOf(children) } : undefined}
      >
        {children}
      </span>
    </button>
  );
}

/** A row of cards with the switch between words and pictograms. */
function Offer({ children }: { readonly children: ReactNode }) {
  const usesWords = useGame(getShowCreekToCoastActionHelp);
  return (
    <div className={styles.offer}>
      <span className={styles.help}>
        <b aria-hidden>?</b>
        <ToggleSwitch
          label={translateText("Explain effects in words")}
          value={usesWords}
          onChanged={setShowCreekToCoastActionHelp}
        />
      </span>
      <div className={styles.cards}>{children}</div>
    </div>
  );
}

/** The items to choose from, at the start or at a trading post. */
export function ItemCards() {
  const offered = useGame(offeredRaceItems);
  const usesWords = useGame(getShowCreekToCoastActionHelp);
  return (
    <Offer>
      {offered.map((id) => {
        const item = raceItemForId(id);
        if (!item) return null;
        const text = raceItemText(item);
        const name = translateText(item.name);
        return (
          <RaceCard
            key={id}
            colour={itemColour}
            label={`${name}: ${text}`}
            name={name}
            picture={<RaceItemPicture item={item} className={styles.picture} />}
            onTap={() => takeRiverItem(id)}
          >
            {usesWords ? text : pictograms[id]}
          </RaceCard>
        );
      })}
    </Offer>
  );
}

/** What wildlife can lend the team. */
export function BlessingCards() {
  const usesWords = useGame(getShowCreekToCoastActionHelp);
  const distance = useGame(eagleDistance);
  return (
    <Offer>
      {riverBlessings.map((blessing) => {
        const text = translateText(blessing.effectText, distance);
        return (
          <RaceCard
            key={blessing.id}
            colour={blessing.colour}
            label={text}
            picture={<VectorImage name={blessing.image} className={styles.picture} />}
            onTap={() => takeBlessing(blessing.id)}
          >
            {usesWords ? text : <BlessingPictogram blessing={blessing} distance={distance} />}
          </RaceCard>
        );
      })}
    </Offer>
  );
}

interface BlessingPictogramProps {
  readonly blessing: RiverBlessing;
  readonly distance: number;
}

function BlessingPictogram({ blessing: { id }, distance }: BlessingPictogramProps) {
  const vehicle = useGame(() => raceVehicle().picture);
  if (id === blessingEagle) {
    return (
      <>
        <Line>
          <Small name="move_forward.png" /> +{distance}
        </Line>
        <Line>
          ( <Small name={vehicle} /> = {distance} )
        </Line>
      </>
    );
  }
  const terrain = riverTerrain(id === blessingBear ? terrainTrees : terrainWater);
  return (
    <>
      <Small name={terrain.picture ?? ""} />
      <Square terrain={terrain.id}>
        {id === blessingBear ? "-1" : "+1"}
        {id !== blessingBear && <Small name={coinPicture(creekToCoastEvent, true)} />}
      </Square>
    </>
  );
}

function Line({ children }: { readonly children: ReactNode }) {
  return <span className={styles.line}>{children}</span>;
}

function Good({ children }: { readonly children: ReactNode }) {
  return <span className={styles.good}>{children}</span>;
}

function Small({ name }: { readonly name: string }) {
  return <Picture name={name} className={styles.small} />;
}

/** A space of the river in small. */
function Square({ terrain, children }: { readonly terrain: number; readonly children?: ReactNode }) {
  return (
    <span
      className={styles.square}
      data-terrain={terrain}
      style={{ background: riverTerrain(terrain).colour }}
    >
      {children}
    </span>
  );
}

const acornRow = [
  [terrainWater, ""],
  [terrainSand, ""],
  [terrainSand, "-1"],
] as const;

const pictograms: Readonly<Record<number, ReactNode>> = {
  [raceBasket]: (
    <Line>
      <Small name="hp_icon.png" /> + 1
    </Line>
  ),
  [raceQuilt]: (
    <>
      <Line>
        <Small name="move_forward.png" /> <Good>+ 1</Good>
      </Line>
      <Square terrain={terrainSand}>{percentText(50)}</Square>
    </>
  ),
  [raceTorch]: (
    <>
      <Line>
        <Good>+1</Good> <Small name="summer_coin_heads.png" />
      </Line>
      <Sign name="nextEvent" />
    </>
  ),
  [raceHourglass]: (
    <Line>
      <Small name="stopwatch.png" /> <Good>- 2</Good>
    </Line>
  ),
  [raceAcorn]: (
    <>
      {[acornRow, acornRow.toReversed()].map((row, index) => (
        <Fragment key={row[0]?.[0]}>
          {index > 0 && <span className={styles.dots}>•••</span>}
          <Line>
            {row.map(([terrain, text], place) => (
              <Square key={place} terrain={terrain}>
                {text}
              </Square>
            ))}
          </Line>
        </Fragment>
      ))}
    </>
  ),
  [racePie]: (
    <Line>
      <VectorImage name="town-hall.svg" className={styles.yellow} /> <Good>+ 3</Good>
    </Line>
  ),
  [raceTreasureNotes]: (
    <Line>
      <VectorImage name="treasure.svg" className={styles.yellow} /> <Good>+ 3</Good>
    </Line>
  ),
  [raceTinyIdol]: (
    <Line>
      <Small name="shortcut_icon.png" /> <Good>+ 1</Good>
    </Line>
  ),
  [raceWoodenKey]: (
    <>
      <Line>
        <Small name="stopwatch.png" /> <Good>- 2</Good>
      </Line>
      <span className={styles.square} style={{ background: "#424242" }}>
        <Small name="storm.png" />
      </span>
    </>
  ),
};
