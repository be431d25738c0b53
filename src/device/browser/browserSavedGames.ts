import { PlatformError, type SavedGames } from "../savedGames";

declare global {
  interface Window {
    /** A phone app that shows the game in a page of its own can lend it the phone's games service. */
    readonly phoneSavedGames?: SavedGames;
  }
}

const refuse = () => Promise.reject(new PlatformError("not_available", "This browser has no games service."));

/** A browser by itself knows no games service, so nobody is signed in. */
const noSavedGames: SavedGames = {
  isMissing: true,
  isSignedIn: async () => false,
  signIn: refuse,
  list: refuse,
  save: refuse,
  load: refuse,
  remove: refuse,
};

export const browserSavedGames = window.phoneSavedGames ?? noSavedGames;
