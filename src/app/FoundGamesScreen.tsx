import { isGameLost } from "../rules/saves/saveCopies";
import { formatDateAndTime } from "../text/formatDates";
import { translateText } from "../text/translate";
import { IconTextButton } from "../ui/buttons/IconTextButton";
import { Picture } from "../ui/pictures/Picture";
import { Sign } from "../ui/pictures/Sign";
import { useGame } from "../ui/useGame";
import styles from "./FoundGamesScreen.module.css";
import { chooseFoundGame, getFoundGames } from "./foundGames";
import { LiveRegion } from "./LiveRegion";
import { Messages } from "./Messages";

/** Stands in the way of the start until the player has chosen the game to go on with. */
export function FoundGamesScreen() {
  const games = useGame(getFoundGames);
  return (
    <>
      <main className={styles.screen}>
        <Picture name="app_icon_1" className={styles.picture} />
        <h1>{translateText("A copy of your game was found.")}</h1>
        <p>{translateText("The game itself is missing or damaged.")}</p>
        <p>{translateText("Tap the one that you want to go on with. Any other waits in “Saved Games”.")}</p>
        {games.map((game) => (
          <button
            type="button"
            key={`${game.slot} ${game.lastPlayedMillis}`}
            className={styles.game}
            onClick={() => chooseFoundGame(game)}
          >
            <strong translate={game.slot ? "no" : undefined}>
              {game.slot ?? translateText("Your game")}
            </strong>
            <span>{translateText("Last played: {}", formatDateAndTime(game.lastPlayedMillis))}</span>
            <Sign name="start" size="calc(4 * var(--h))" className={styles.sign} />
          </button>
        ))}
        {isGameLost() && <IconTextButton text={translateText("New Game")} onTap={() => chooseFoundGame()} />}
      </main>
      <Messages />
      <LiveRegion />
    </>
  );
}
