import { Activity } from "react";
import { FirstStart } from "../help/views/FirstStart";
import { roseTintedGlasses } from "../items/data/ids";
import { dismissAll } from "../navigation/dismissAll";
import { isNavigationHidden } from "../navigation/navigation";
import { isExpeditionsEchoOpen } from "../player/activity/echoPreparation";
import { isItemEquipped } from "../player/gear/equipmentSlots";
import { isLanguageAsked } from "../shell/firstStart";
import { MainNavigationBar } from "../shell/views/MainNavigationBar";
import type { ScreenCall } from "../state/cards";
import { cardKey, getOverlayPage, setOverlayPage } from "../state/pages";
import { CloudConflictDialog } from "../state/views/CloudConflictDialog";
import { useGame } from "../ui/useGame";
import { Cards } from "./Cards";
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
  // A first start is over sooner when it draws only what can be seen.
  const isCovered = useGame(isLanguageAsked);
  useFreeTap(dismissAll);
  return (
    <>
      <Activity mode={isCovered ? "hidden" : "visible"}>
        <PageBody />
      </Activity>
      <Messages ofGains />
      <Slot shown={getOverlayPage} onClose={() => setOverlayPage(undefined)} />
      <KeptPlacesMenu />
      {!isAlone && <MainNavigationBar />}
      <Slot shown={echoStatusBar} onClose={() => {}} />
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

interface SlotProps {
  readonly shown: () => ScreenCall | undefined;
  readonly onClose: () => void;
}

function Slot({ shown, onClose }: SlotProps) {
  const call = useGame(shown);
  return call && <NamedView key={cardKey(call)} call={call} onClose={onClose} />;
}

/** Tells how far the run of an expedition's echo has come, while there is one. */
const echoStatusBar = (): ScreenCall | undefined =>
  isExpeditionsEchoOpen() ? { name: "EchoStatusBar" } : undefined;

const wearsRoseTintedGlasses = () => isItemEquipped(roseTintedGlasses);

/** The world as seen through the Rose Tinted Glasses. */
function Tint() {
  return useGame(wearsRoseTintedGlasses) && <div className={styles.tint} aria-hidden />;
}
