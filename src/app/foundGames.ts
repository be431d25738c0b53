import { type FoundGame, findGames, goOnWithGame } from "../rules/saves/saveCopies";
import { restoreLanguage } from "../rules/settings/language";
import { session } from "../state/sessionValues";
import { getStage, setStage } from "./stage";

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
    setStage("lost");
  });
  await restoreLanguage();
}

/** Nothing stands for a new game. */
export async function chooseFoundGame(game?: FoundGame) {
  if (getStage() !== "lost") return;
  setStage("loading");
  try {
    await goOnWithGame(game, getFoundGames());
    goOn();
  } catch (error) {
    console.error("Save Error: ", error);
    setStage("lost");
  }
}
