import { openCard } from "../state/pages/pages";
import { getGameNumber } from "../state/replaceGame";
import { translateText } from "../text/translate";
import { IconTextButton } from "../ui/buttons/IconTextButton";
import { useGame } from "../ui/useGame";
import { BuildErrorPanel } from "./BuildErrorPanel";
import { OpenCards } from "./Cards";
import { LiveRegion } from "./LiveRegion";
import { Messages } from "./Messages";
import styles from "./StoppedScreens.module.css";
import { getLoadError, isCopyThere, playCopy, playHere } from "./startApp";
import { reportUnreadableGame } from "./startStatus";

/** The game runs in one window at a time. */
export function ElsewhereScreen() {
  return (
    <main className={styles.screen}>
      <h1>{translateText("Osrel Wilds is open in another window.")}</h1>
      <IconTextButton text={translateText("Play here")} fontSize={18} onTap={playHere} />
    </main>
  );
}

function reload() {
  window.location.reload();
}

/** A game that can't be opened is left as it is; the player can try again, report it or take an older one. */
export function UnreadableScreen() {
  // A backup that could be read has taken its place.
  if (useGame(getGameNumber) > 1) reload();
  return (
    <>
      <main className={styles.screen}>
        <h1>{translateText("Your game could not be read. It is untouched.")}</h1>
        <BuildErrorPanel error={getLoadError()} />
        <IconTextButton text={translateText("Try again")} fontSize={18} onTap={reload} />
        {useGame(isCopyThere) && (
          <IconTextButton text={translateText("Go on with a copy")} fontSize={18} onTap={playCopy} />
        )}
        <IconTextButton text={translateText("Backup Saves")} onTap={() => openCard("SaveFilesScreen")} />
        <IconTextButton
          text={translateText("report a bug")}
          sign="bug"
          onTap={() => reportUnreadableGame(getLoadError())}
        />
        <OpenCards />
      </main>
      <Messages />
      <LiveRegion />
    </>
  );
}
