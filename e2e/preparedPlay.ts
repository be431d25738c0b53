import { phoneWindow } from "../tools/browser/phone.js";
import { type Game, openPreparedGame, prepareGame } from "../tools/browser/preparedGame.js";
import { address, browser, winterDay } from "./browser";
import { ownClocks } from "./player";

/** When the game was last seen. */
export const preparedAt = winterDay;

interface PreparedPlay {
  /** Brings the game, past the story and its first helps, as far as the test needs it. */
  readonly prepare: (game: Game) => void;
  /** When the game was last seen, if not in winter. */
  readonly at?: number;
  readonly viewport?: { readonly width: number; readonly height: number };
  /** How long the player stays away before the page opens. */
  readonly awayMillis?: number;
}

/** Opens a game that its own rules have brought so far. */
export async function playPrepared({ prepare, awayMillis = 0, at = preparedAt, ...phone }: PreparedPlay) {
  const save = await prepareGame((game) => {
    game.leaveStoryBehind();
    game.skipFirstHelps();
    prepare(game);
  }, at);
  const context = await browser.newContext({ ...phoneWindow, ...phone });
  // However long a busy machine needs to open the page, the player wasn't away meanwhile.
  await context.clock.setFixedTime(at + awayMillis);
  // Whoever has played for so long has all pictures and sounds; here, more than a thousand files would be on their way.
  await context.addInitScript(() =>
    Object.defineProperty(navigator, "connection", { value: { saveData: true } }),
  );
  const page = await context.newPage();
  await openPreparedGame(page, address, save);
  await page.getByRole("button", { name: "Skills Menu", exact: true }).waitFor();
  await context.clock.setSystemTime(at + awayMillis);
  ownClocks.add(page);
  return page;
}
