import { restoreLanguage } from "../shell/language";
import { type FoundGame, findGames, goOnWithGame } from "../state/saveCopies";
import { session } from "../state/valueTable";

/** The games among which the player has to choose before the start can go on. */
export const [getFoundGames, setFoundGames] = session<readonly FoundGame[]>([]);

let goOn: () => void = () => {};

/** Asks only when the database has lost its game, or an hour of it; whatever the player chooses, all are kept. */
export async function askForLostGame() {
  const games = await findGames();
  if (games.length === 0) return;
  await new Promise<void>((answered) => {
    goOn = answered;
    setFoundGames(games);
  });
  await restoreLanguage();
}

/** Nothing stands for a new game. */
export async function chooseFoundGame(game?: FoundGame) {
  const games = getFoundGames();
  if (games.length === 0) return;
  setFoundGames([]);
  try {
    await goOnWithGame(game, games);
    goOn();
  } catch (error) {
    console.error("Save Error: ", error);
    setFoundGames(games);
  }
}
