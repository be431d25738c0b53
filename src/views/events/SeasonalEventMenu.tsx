/*
 * Builds the page from which an event is prepared and started. SeasonalEventMenu finds the event
 * belonging to the season, keeps the open tab and the focused team member in local state, and
 * passes the event down to its parts. Those parts read balances, team and costs through useGame,
 * and hand purchases, the team reset and the start to the rules functions. The colours travel as
 * CSS variables set on the outermost element, so the style sheet can use them throughout.
 */
import { type CSSProperties, useState } from "react";
import { itemForId } from "../../catalogue/itemLookup";
import { nameOfItem } from "../../catalogue/itemNames";
import type { SeasonalEventDefinition, SeasonId, TeamMember } from "../../content/events/types";
import { rareShell } from "../../content/items/ids";
import { isExpeditionsEchoOpen } from "../../player/activity/echoPreparation";
import { countItemInInventory } from "../../player/bags/bags";
import { pictureOfItem } from "../../player/knowledge/itemPictures";
import {
  buyEventShopItem,
  eventBaseCost,
  eventStartCost,
  hasShellsToStart,
  hiredCost,
  openEventHelp,
  resetSelectedTeam,
  startSeasonalEvent,
} from "../../rules/events/eventMenu";
import { coinBalance, seasonalEventForId, selectedTeam } from "../../rules/events/seasonalEvents";
import { seasonForId } from "../../rules/events/seasons";
import { openItemCard } from "../../state/pages/openItemCard";
import { formatAbbreviatedCount, formatNumberForLocale } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { TabButton } from "../../ui/buttons/TabButton";
import { CountingNumber } from "../../ui/CountingNumber";
import { messagesOfBoardRiseHere, messagesRiseHere } from "../../ui/overlays/messageSpot";
import { Picture } from "../../ui/pictures/Picture";
import { Sign } from "../../ui/pictures/Sign";
import { useGame } from "../../ui/useGame";
import { eventColours } from "./eventColours";
import { PossibleRewards } from "./PossibleRewards";
import styles from "./SeasonalEventMenu.module.css";
import { ShopOfferRow } from "./ShopOfferRow";
import { TeamTab } from "./TeamTab";

interface SeasonalEventMenuProps {
  readonly season: SeasonId;
  /** What the event's board does once the shells are paid. */
  readonly start: () => void;
}

/** What a seasonal event's page shows while it isn't being played: the shop, the team, and the start. */
export function SeasonalEventMenu({ season, start }: SeasonalEventMenuProps) {
  // Starts on the rewards. The same flag picks the content, the active tab and dot, and whether
  // the reset button can be seen; that button is hidden by visibility rather than removed, so it
  // keeps its space and the balance does not shift.
  const [showsTeam, setShowsTeam] = useState(false);
  // Held here and not in TeamTab because the reset button outside the tab must clear it, and
  // because TeamTab is unmounted whenever the rewards are shown.
  const [focused, setFocused] = useState<TeamMember>();
  // The bar of an echo run lies on the title.
  const isTitleCovered = useGame(isExpeditionsEchoOpen);
  // The menu is given a season, not an event: the season's definition names its event, and that id
  // leads to the event's own definition.
  const event = seasonalEventForId(seasonForId(season).event);
  const { colour, accent, dark, panel } = eventColours(event.id);
  const shades = { "--colour": colour, "--accent": accent, "--dark": dark, "--panel": panel };
  // Used for the spoken labels of both tabs, which get opposite values, so one is announced as
  // active and the other as inactive.
  const stateText = (isActive: boolean) => translateText(isActive ? "Active" : "Inactive");
  return (
    <div className={styles.menu} style={shades as CSSProperties}>
      <span className={styles.gains} {...messagesRiseHere} />
      <div className={styles.panel}>
        <h1 className={styles.title} data-covered={isTitleCovered || undefined} {...messagesOfBoardRiseHere}>
          {translateText("{} Menu", translateText(event.title))}
        </h1>
        <div className={styles.tabs}>
          <TabButton
            picture="rewards.png"
            caption={translateText("Rewards")}
            label={translateText("Rewards Tab: {}", stateText(!showsTeam))}
            active={!showsTeam}
            activeColour={accent}
            inactiveColour={dark}
            onTap={() => setShowsTeam(false)}
          />
          <TabButton
            picture="people_icon.png"
            caption={translateText("Team")}
            label={translateText("Team Tab: {}", stateText(showsTeam))}
            active={showsTeam}
            activeColour={accent}
            inactiveColour={dark}
            onTap={() => setShowsTeam(true)}
          />
        </div>
        <div className={styles.balance}>
          <button
            type="button"
            className={styles.small}
            aria-label={translateText("Open help menu")}
            onClick={() => openEventHelp(event.id)}
          >
            <Sign name="help" />
          </button>
          <Balance event={event} />
          <button
            type="button"
            className={styles.small}
            style={{ visibility: showsTeam ? undefined : "hidden" }}
            aria-label={translateText("Reset team")}
            onClick={() => {
              // Resetting the team does not touch the local focus, so the next line clears that
              // separately; without it a member could stay focused after the team is gone.
              resetSelectedTeam(event.id);
              setFocused(undefined);
            }}
          >
            <Sign name="reset" />
          </button>
        </div>
        <div className={styles.content}>
          {showsTeam ? (
            <TeamTab event={event} focused={focused} onFocus={setFocused} />
          ) : (
            <RewardsTab event={event} />
          )}
        </div>
        <TabDots event={event} second={showsTeam} />
      </div>
      <StartBar event={event} onStart={() => startSeasonalEvent(season, start)} />
    </div>
  );
}

/**
 * Shared by the parts of the menu that need the whole event definition and not merely its id.
 */
interface OfEvent {
  readonly event: SeasonalEventDefinition;
}

function Balance({ event }: OfEvent) {
  // Two different sources: the event's coins come from its own balance, the shells from a count of
  // the inventory.
  const coins = useGame(() => coinBalance(event.id));
  const shells = useGame(() => countItemInInventory(rareShell));
  const label = translateText(
    "You have {} {}, and {} {}",
    formatAbbreviatedCount(coins),
    nameOfItem(event.coinItem),
    formatAbbreviatedCount(shells),
    nameOfItem(rareShell),
  );
  // The label speaks for both amounts at once, which is why it is built before the pairs are
  // drawn. The pairs are declared as const so that each stays an item with its number instead of
  // widening to a mixed array.
  return (
    <span className={styles.owned} role="img" aria-label={label}>
      {[[event.coinItem, coins] as const, [rareShell, shells] as const].map(([item, count]) => (
        <span key={item} className={styles.amount}>
          <Picture name={pictureOfItem(item)} className={styles.coin} />
          <span>
            x <CountingNumber value={count} format={formatAbbreviatedCount} />
          </span>
        </span>
      ))}
    </span>
  );
}

/**
 * Lists the event's shop in the order of its prices. Each row gets its texts, pictures and actions
 * ready-made; an item of the lootContainer kind also gets the possible chest rewards beneath it,
 * and all such items share the event's one reward list.
 */
function RewardsTab({ event }: OfEvent) {
  const { dark, accent } = eventColours(event.id);
  // An offer is too dear only if the balance is below the price: with 50 coins an item for 50 can
  // be bought, one for 51 is marked. The balance is read once here and compared in every row.
  const balance = useGame(() => coinBalance(event.id));
  // While an echo run is open, a warning stands above the offers that gained items will not
  // outlast it.
  const isRunOpen = useGame(isExpeditionsEchoOpen);
  return (
    <>
      {isRunOpen && (
        <p className={styles.warning}>
          {translateText(
            "* Items gained during the expedition are temporary and will not leave the expedition",
          )}
        </p>
      )}
      {event.shopPrices.map(([item, price]) => (
        <ShopOfferRow
          key={item}
          name={nameOfItem(item)}
          picture={pictureOfItem(item)}
          price={price}
          coinPicture={pictureOfItem(event.coinItem)}
          buyLabel={translateText("Buy {} for {} {}", nameOfItem(item), price, nameOfItem(event.coinItem))}
          isTooDear={balance < price}
          colour={dark}
          buttonColour={accent}
          onBuy={() => buyEventShopItem(event.id, item)}
          onLook={() => openItemCard(item)}
        >
          {itemForId(item)?.kind === "lootContainer" && <PossibleRewards rewards={event.chestRewards} />}
        </ShopOfferRow>
      ))}
    </>
  );
}

/**
 * The pair is the state of the two tabs in order: with second false it is true, false, giving a
 * white dot and then a grey one. The index can serve as key because there are exactly two dots and
 * they never change places.
 */
function TabDots({ event, second }: OfEvent & { readonly second: boolean }) {
  return (
    <span className={styles.dots}>
      {[!second, second].map((isActive, index) => (
        <Picture
          key={index}
          name={`${isActive ? "white" : "grey"}_circle_${event.dotColour}.png`}
          className={styles.dot}
        />
      ))}
    </span>
  );
}

/**
 * Sets out what a start costs, from the hired members through the subtotals to the sum, beside the
 * start button. The breakdown into base and team appears only when somebody is hired; otherwise
 * the total stands alone.
 */
function StartBar({ event, onStart }: OfEvent & { readonly onStart: () => void }) {
  // Sorted for display from the cheapest to the dearest member. toSorted returns a new array, so
  // the selected team itself keeps its order, which an in-place sort would disturb.
  const team = useGame(() => selectedTeam(event.id));
  const hired = useGame(() => hiredCost(event.id));
  const total = useGame(() => eventStartCost(event.id));
  // Only marks the total as missing shells. The button stays tappable, and a tap goes on to
  // startSeasonalEvent either way.
  const isAffordable = useGame(() => hasShellsToStart(event.id));
  const shells = nameOfItem(rareShell);
  // Speaks the base cost, the team's cost and the total even when the drawing leaves out the first
  // two because nobody is hired.
  const costLabel = translateText(
    "Cost breakdown. Base cost, {}. Hired team, {}. Total cost, {} {}",
    eventBaseCost,
    hired,
    total,
    shells,
  );
  // The sign between members and costs depends on the team's size: none for an empty team, an
  // arrow for one member, a brace for more. The brace gets the number of members as a CSS
  // variable. It is hidden from screen readers, as it only links the two sides visually.
  return (
    <div className={styles.start}>
      <div className={styles.hired}>
        {team
          .toSorted((one, other) => one.hireCost - other.hireCost)
          .map(({ id, name, faceImage, hireCost }) => (
            <span
              key={id}
              className={styles.member}
              role="img"
              aria-label={translateText("Team member {}. {} {}", translateText(name), hireCost, shells)}
            >
              <Picture name={faceImage} className={styles.hiredFace} />x {hireCost}
            </span>
          ))}
      </div>
      <span className={styles.bracket} style={{ "--members": team.length } as CSSProperties} aria-hidden>
        {team.length === 1 && " ➜ "}
        {team.length > 1 && "}"}
      </span>
      <div className={styles.costs} role="img" aria-label={costLabel}>
        {team.length > 0 && (
          <>
            <CostLine picture="checkmark.png" cost={eventBaseCost} />
            <CostLine picture="people_icon.png" cost={hired} />
          </>
        )}
        <span className={`${styles.cost} ${styles.total}`} data-missing={!isAffordable || undefined}>
          <Picture name={pictureOfItem(rareShell)} className={styles.costSign} />
          <CountingNumber value={total} format={asCost} />
        </span>
      </div>
      <button
        type="button"
        className={styles.go}
        aria-label={translateText("Start event for {} {}", total, shells)}
        onClick={onStart}
      >
        <Picture name={event.picture} className={styles.goPicture} />
      </button>
    </div>
  );
}

/**
 * Puts a minus before the formatted number, since a cost is paid out: 500 becomes "-500". It also
 * serves as the format of the counting total, so the sum and the lines above it look alike.
 */
const asCost = (cost: number) => `-${formatNumberForLocale(cost)}`;

/**
 * Takes a picture name rather than an item, because the subtotals are marked with general signs
 * while the total shows the shell.
 */
function CostLine({ picture, cost }: { readonly picture: string; readonly cost: number }) {
  return (
    <span className={styles.cost}>
      <Picture name={picture} className={styles.costSign} />
      <span>{asCost(cost)}</span>
    </span>
  );
}
