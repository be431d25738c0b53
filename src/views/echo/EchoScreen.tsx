/*
 * Builds the echo's home screen: a tab with the shop, a tab with the perks, and buttons to leave,
 * get help or start a run. EchoScreen keeps only the choice of tab; balances, points and the open
 * state are read from the game in the parts that need them. Purchases, perk resets and the start
 * go to the rules, and the screen shows the outcome through the values it reads. The subject tells
 * whether the screen was opened from the map, which matters only when a run starts.
 */
import { useState } from "react";
import { combatLocationById } from "../../catalogue/enemies";
import { nameOfItem } from "../../catalogue/itemNames";
import { expeditionsEchoLocation } from "../../content/combat/ids";
import { type EchoShopOffer, echoShopOffers, mostPerkPoints } from "../../content/echo/echoShop";
import { expeditionsEchoPerks } from "../../content/progression/echoPerks";
import { isExpeditionsEchoOpen } from "../../player/activity/echoPreparation";
import { pictureOfItem } from "../../player/knowledge/itemPictures";
import { unspentPerkPoints } from "../../player/levels/perks";
import { chooseCombatLocation } from "../../rules/combat/selectedLocation";
import { resetEchoPerks, startExpeditionsEcho } from "../../rules/echo/echoRun";
import { buyFromEchoShop } from "../../rules/echo/echoShop";
import { openItemCard } from "../../state/pages/openItemCard";
import { closeCard, openCard } from "../../state/pages/pages";
import { getNumExpeditionsEchoEthereals, getNumPerkPoints } from "../../state/values";
import { formatAbbreviatedCount } from "../../text/formatNumbers";
import { translateText } from "../../text/translate";
import { IconTextButton } from "../../ui/buttons/IconTextButton";
import { LabeledIconButton } from "../../ui/buttons/LabeledIconButton";
import { TabButton } from "../../ui/buttons/TabButton";
import { CountingNumber } from "../../ui/CountingNumber";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { messagesRiseHere } from "../../ui/overlays/messageSpot";
import { Picture } from "../../ui/pictures/Picture";
import { useGame } from "../../ui/useGame";
import { PossibleRewards } from "../events/PossibleRewards";
import { ShopOfferRow } from "../events/ShopOfferRow";
import { PerkTile } from "../progression/PerkTile";
import styles from "./EchoScreen.module.css";
import { EchoTitle } from "./EchoTitle";

/**
 * Both tabs get this pair of colours, and the active one also colours the shop's buy buttons.
 */
const activeColour = "#6a147b";
const inactiveColour = "#2e0a36";

/**
 * Backdrop, cross and start all leave through here, so the card's name stands in one place.
 */
function close() {
  closeCard("EchoScreen");
}

/** A run that is begun from the map also leads to its place there. */
function start(fromMap: boolean) {
  // The result is kept because the screen closes in either case, while the way to the map's place
  // is taken only after a successful start.
  const hasBegun = startExpeditionsEcho();
  close();
  // The lookup can come back empty, and the check below then leaves the selected location and the
  // map as they are.
  const location = combatLocationById(expeditionsEchoLocation);
  // From here on a run has begun from the map. The location is chosen first and the map closed
  // after it, which leaves the player at the echo's place. A start from elsewhere stops here and
  // keeps the earlier selection.
  if (!hasBegun || !fromMap || !location) return;
  chooseCombatLocation(location);
  closeCard("CombatLocationMap");
}

/** The home of the expedition's echo: what ethereals buy, the perks of the next runs, and the start. */
export function EchoScreen({ subject }: { readonly subject: "map" | undefined }) {
  // One flag is enough for two tabs, and the screen opens on the rewards. The dots below derive
  // from it as well: false gives a white dot followed by a grey one, true the reverse.
  const [showsPerks, setShowsPerks] = useState(false);
  // An open echo only makes the start button quiet; it stays clickable, and startExpeditionsEcho
  // decides what a press does.
  const isOpen = useGame(isExpeditionsEchoOpen);
  // Spoken with the tab's name, since the colours alone wouldn't tell a screen reader which tab is
  // active.
  const stateText = (isActive: boolean) => translateText(isActive ? "Active" : "Inactive");
  const name = translateText("Expedition's Echo");
  // Spread into both TabButtons, so they can't drift apart in colour.
  const tabs = { activeColour, inactiveColour };
  return (
    <HelpOverlayFrame label={name} backdropColour="rgb(0 0 0 / 88%)" onBackdropTap={close}>
      <div className={styles.screen}>
        <header className={styles.header} {...messagesRiseHere}>
          <EchoTitle />
          <p className={styles.question}>{translateText("How far can you make it?")}</p>
        </header>
        <div className={styles.tabs}>
          <TabButton
            {...tabs}
            picture="rewards.png"
            caption={translateText("Rewards")}
            label={translateText("Rewards Tab: {}", stateText(!showsPerks))}
            active={!showsPerks}
            onTap={() => setShowsPerks(false)}
          />
          <TabButton
            {...tabs}
            picture="perks.png"
            caption={translateText("Perks")}
            label={translateText("Perks Tab: {}", stateText(showsPerks))}
            active={showsPerks}
            onTap={() => setShowsPerks(true)}
          />
        </div>
        <div className={styles.content}>{showsPerks ? <PerksTab /> : <RewardsTab />}</div>
        <span className={styles.dots}>
          {[!showsPerks, showsPerks].map((isActive, index) => (
            <Picture
              key={index}
              name={isActive ? "white_circle.png" : "grey_circle.png"}
              className={styles.dot}
            />
          ))}
        </span>
      </div>
      <div className={styles.buttons}>
        <LabeledIconButton
          label={translateText("Go back")}
          sign="cross"
          signColour="var(--closing)"
          margins={[0, 0]}
          onTap={close}
        />
        <LabeledIconButton
          label={translateText("Open help overlay")}
          sign="help"
          margins={[0, 0]}
          onTap={() => openCard("EchoHelpOverlay")}
        />
        <button
          type="button"
          className={styles.start}
          data-quiet={isOpen || undefined}
          aria-label={translateText("Start expedition's echo")}
          onClick={() => start(subject === "map")}
        >
          <Picture name="pixel_play.png" className={styles.play} />
        </button>
      </div>
    </HelpOverlayFrame>
  );
}

/**
 * The balance is read once here and compared with each price, so a purchase updates the coin line
 * and the rows together. Offers are keyed by their price, which therefore has to differ between
 * offers; two at the same price would share a key.
 */
function RewardsTab() {
  const balance = useGame(getNumExpeditionsEchoEthereals);
  // While the echo is open, the warning about temporary items stands above the offers, where a
  // player sees it before buying.
  const isOpen = useGame(isExpeditionsEchoOpen);
  return (
    <>
      <p
        className={styles.balance}
        role="img"
        aria-label={translateText("You have {} Ethereals", formatAbbreviatedCount(balance))}
      >
        <Picture name="ethereal.png" className={styles.coin} />
        <span>
          x <CountingNumber value={balance} format={formatAbbreviatedCount} />
        </span>
      </p>
      {isOpen && (
        <p className={styles.warning}>
          {translateText(
            "* Items gained during the expedition are temporary and will not leave the expedition",
          )}
        </p>
      )}
      {echoShopOffers.map((offer) => (
        <Offer key={offer.price} offer={offer} isTooDear={balance < offer.price} />
      ))}
    </>
  );
}

/**
 * The comparison in the caller is strict, so a balance of 50 still affords a price of 50, and 49
 * doesn't.
 */
function Offer({ offer, isTooDear }: { readonly offer: EchoShopOffer; readonly isTooDear: boolean }) {
  // An offer without an item sells a perk point. That one test picks the name and the picture, and
  // it leaves out onLook, as there is no item card to open. The notes serve as their own keys and
  // must differ within an offer.
  const { item, price, notes, rewards } = offer;
  // The limit concerns perk points alone: for an item the first test is already false. At the
  // limit the row is treated like one that is too dear, whatever the balance.
  const hasAllPoints = useGame(() => item === undefined && getNumPerkPoints() >= mostPerkPoints);
  // The name is also put into the buy label, so it is settled before the row is built.
  const name = item === undefined ? translateText("Perk Point") : nameOfItem(item);
  return (
    <ShopOfferRow
      name={name}
      picture={item === undefined ? "perk_point.png" : pictureOfItem(item)}
      price={price}
      coinPicture="ethereal.png"
      buyLabel={translateText("Buy {} for {} Ethereals", name, price)}
      isTooDear={isTooDear || hasAllPoints}
      colour="#241328"
      buttonColour={activeColour}
      onBuy={() => buyFromEchoShop(offer)}
      onLook={item === undefined ? undefined : () => openItemCard(item)}
    >
      {notes.map((note) => (
        <span key={note} className={styles.note}>
          {translateText(note)}
        </span>
      ))}
      {rewards && <PossibleRewards rewards={rewards} />}
    </ShopOfferRow>
  );
}

/**
 * Perk tiles receive only an id, and a tap opens the detail card for that id; nothing is spent in
 * this tab directly.
 */
function PerksTab() {
  // These are the points still free to spend, while the shop's limit looks at getNumPerkPoints
  // instead. The two are read separately and shouldn't be swapped.
  const points = useGame(unspentPerkPoints);
  return (
    <>
      <div className={styles.points}>
        <p
          className={styles.balance}
          role="img"
          aria-label={translateText("Unspent Perk Points: {}", formatAbbreviatedCount(points))}
        >
          <Picture name="perk_point.png" className={styles.coin} />
          <span>
            x <CountingNumber value={points} format={formatAbbreviatedCount} />
          </span>
        </p>
        <IconTextButton
          text={translateText("Reset Perks")}
          colour="#e69f00"
          textColour="#181818"
          onTap={resetEchoPerks}
        />
      </div>
      <div className={styles.perks}>
        {expeditionsEchoPerks.map(({ id }) => (
          <PerkTile key={id} perk={id} onTap={() => openCard("PerkDetailPopup", id)} />
        ))}
      </div>
    </>
  );
}
