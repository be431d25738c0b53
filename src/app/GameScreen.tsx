import { roseTintedGlasses } from "../content/items/ids";
import { isExpeditionsEchoOpen } from "../player/activity/echoPreparation";
import { isItemEquipped } from "../player/gear/equipmentSlots";
import { dismissAll } from "../rules/navigation/dismissAll";
import { isNavigationHidden } from "../rules/navigation/navigation";
import type { ScreenCall } from "../state/pages/cards";
import { useGame } from "../ui/useGame";
import { FirstStart } from "../views/help/FirstStart";
import { MainNavigationBar } from "../views/navigation/MainNavigationBar";
import { CloudConflictDialog } from "../views/saves/CloudConflictDialog";
import { Cards, OpenCards } from "./Cards";
import styles from "./GameScreen.module.css";
import { KeptPlacesMenu } from "./KeptPlacesMenu";
import { LiveRegion } from "./LiveRegion";
import { Messages } from "./Messages";
import { NamedView } from "./NamedView";
import { PageBody } from "./PageBody";
import { Rehearsal } from "./Rehearsal";
import { useFreeTap } from "./useFreeTap";

/**
 * The game from bottom to top. A card makes all `inert` that stands before it here (`useModalFrame`), so this is also
 * the order in which things cover one another.
 */
export function GameScreen() {
  const isAlone = useGame(isNavigationHidden);
  useFreeTap(dismissAll);
  return (
    <>
      <PageBody />
      <Messages ofGains />
      <OpenCards areUnderBar />
      <KeptPlacesMenu />
      {!isAlone && <MainNavigationBar />}
      <EchoStatus />
      <Cards />
      <FirstStart />
      <CloudConflictDialog />
      <Messages />
      <LiveRegion />
      <Tint />
      <Rehearsal />
    </>
  );
}

/** Tells how far the run of an expedition's echo has come, while there is one. */
function EchoStatus() {
  return useGame(isExpeditionsEchoOpen) && <NamedView call={echoStatusBar} onClose={() => {}} />;
}

const echoStatusBar: ScreenCall = { name: "EchoStatusBar" };

const wearsRoseTintedGlasses = () => isItemEquipped(roseTintedGlasses);

/** The world as seen through the Rose Tinted Glasses. */
function Tint() {
  return useGame(wearsRoseTintedGlasses) && <div className={styles.tint} aria-hidden />;
}
