import { musicTrackBearSong } from "../../../content/audio/ids";
import { bearBoardSpaces } from "../../../content/events/bear/board";
import { tomeOfWater } from "../../../content/items/ids";
import { device } from "../../../device/device";
import { isExpeditionsEchoOpen } from "../../../player/activity/echoPreparation";
import { addItemStackToInventory, inventoryFullText } from "../../../player/bags/bags";
import { showItems } from "../../../player/knowledge/itemAmounts";
import { announce, showMessage } from "../../../state/notices";
import { openCard } from "../../../state/pages/pages";
import { sessionOfGame } from "../../../state/sessionValues";
import {
  getAssistiveMode,
  getHasSeenBearGameScreen,
  getLastBearGameRewardMillis,
  getNumBearGamesWon,
  getPrefersGridLabelsForBearGame,
  setHasSeenBearGameScreen,
  setLastBearGameRewardMillis,
  setNumBearGamesWon,
} from "../../../state/values";
import { formatDurationCompact, formatDurationWords } from "../../../text/formatDurations";
import { translateText } from "../../../text/translate";
import { announceAudioTrack } from "../../audio/music";
import { hasBearWon, isBearGameOver, isValidBearMove, movePiece, newBearGame, pieceOn } from "./bearGame";
import { bearModeAfter, moveComputerBear } from "./computerBear";
import { greetPlayer, sayOpponentLine } from "./emily";
import { getNumBearGamePlayers, setNumBearGamePlayers } from "./numBearGamePlayers";

/** Also the time between two free potions. */
export const bearGameRewardIntervalMillis = 72_000_000;
const winsForReward = 5;
const tomesForWin = 2;

/** The game on the page. */
export const [getBearGame, setBearGame] = sessionOfGame(newBearGame("preferCenter"));

export function setUpBearGame() {
  setBearGame(newBearGame(bearModeAfter(getNumBearGamesWon())));
}

/** The player comes to the page. */
export function openBearGamePage() {
  if (!getHasSeenBearGameScreen() && getAssistiveMode()) openCard("ScreenReaderNoteOverlay");
  setHasSeenBearGameScreen(true);
  setUpBearGame();
  greetPlayer();
}

export function updateNumPlayers(players: number) {
  setNumBearGamePlayers(players);
  setUpBearGame();
}

/** What a space is called, as the player wants it. */
export function bearSpaceLabel(space: number) {
  const { gridLabel = "", centreLabel = "" } = bearBoardSpaces[space] ?? {};
  return getPrefersGridLabelsForBearGame() ? gridLabel : centreLabel;
}

/** Whether a tap on the space does anything now. */
export function isBearSpaceUsable(space: number) {
  const game = getBearGame();
  if (isBearGameOver(game)) return false;
  if (isValidBearMove(game, space)) return true;
  const piece = pieceOn(game, space);
  return piece === game.turn && (piece === "hunter" || getNumBearGamePlayers() === 2);
}

/** Chooses a piece, lets it go, or moves the chosen one. */
export function onBearSpaceTap(space: number) {
  if (!isBearSpaceUsable(space)) return;
  const game = getBearGame();
  const label = bearSpaceLabel(space);
  if (isValidBearMove(game, space) && game.selected !== undefined) {
    moveTo(space);
  } else if (game.selected === space) {
    const { selected: _, ...rest } = game;
    setBearGame(rest);
    if (game.turn === "hunter") announce(translateText("{} hunter no longer selected", label));
  } else {
    setBearGame({ ...game, selected: space });
    if (game.turn === "hunter") announce(translateText("{} hunter selected", label));
  }
}

function moveTo(space: number) {
  const before = getBearGame();
  let game = movePiece(before, before.selected ?? -1, space);
  const moved = before.turn === "hunter" ? "Hunter moved to: {}" : "Bear moved to: {}";
  announce(translateText(moved, bearSpaceLabel(space)));
  const isAlone = getNumBearGamePlayers() === 1;
  const answer = isAlone ? moveComputerBear(game) : undefined;
  if (answer) {
    game = answer;
    announce(translateText("Bear moved to: {}", bearSpaceLabel(game.bear)));
  }
  setBearGame(game);
  if (!isBearGameOver(game) || hasBearWon(game)) return;
  if (isAlone) countWin();
  // At once: whoever closes the page before the card is read has won all the same.
  if (getNumBearGamesWon() > winsForReward) grantBearGameReward();
}

function countWin() {
  setNumBearGamesWon(getNumBearGamesWon() + 1);
  // From then on Emily has something to give away each day.
  if (getNumBearGamesWon() === winsForReward) setLastBearGameRewardMillis(device.clock.now());
}

/** The player has read who won; the next game begins. */
export function closeBearGameOver() {
  const game = getBearGame();
  if (!isBearGameOver(game)) return;
  const bearHasWon = hasBearWon(game);
  if (!bearHasWon) announceAudioTrack(musicTrackBearSong);
  sayOpponentLine({ hasBearWon: bearHasWon });
  setUpBearGame();
}

export function nextBearGameRewardMillis() {
  return getLastBearGameRewardMillis() + bearGameRewardIntervalMillis;
}

function grantBearGameReward() {
  // What an echo run's bag holds ends with the run: the tomes wait for its end.
  if (device.clock.now() <= nextBearGameRewardMillis() || isExpeditionsEchoOpen()) return;
  setLastBearGameRewardMillis(device.clock.now());
  if (!addItemStackToInventory([tomeOfWater, tomesForWin])) {
    showMessage(inventoryFullText());
    return;
  }
  showItems(tomesForWin, tomeOfWater);
}

/** How long Emily's next reward takes; nothing before she gives any, or once it is there. */
export function bearRewardRemainingMillis() {
  if (getNumBearGamesWon() < winsForReward) return 0;
  return Math.max(0, nextBearGameRewardMillis() - device.clock.now());
}

/** A tap on her portrait. */
export function showRewardTimeNotice() {
  if (getNumBearGamesWon() < winsForReward) return;
  const remaining = bearRewardRemainingMillis();
  if (remaining === 0) return showMessage(translateText("reward is available"));
  const format = getAssistiveMode() ? formatDurationWords : formatDurationCompact;
  showMessage(translateText("reward available in: {}", format(remaining)));
}
