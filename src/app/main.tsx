import "@fontsource-variable/chivo";
import "./theme.css";
import "./titleFont.css";
import { type ComponentType, StrictMode } from "react";
import { createRoot } from "react-dom/client";
import { browserDevice } from "../device/browser/browserDevice";
import { isGameKept } from "../device/browser/database";
import { loadAnew } from "../device/browser/loadAnew";
import { isMissingScript, scriptsAnswer } from "../device/browser/missingScripts";
import { device, installDevice } from "../device/device";
import { prepareLanguageQuestion } from "../rules/pages/firstStart";
import { expectLanguage, restoreLanguage } from "../rules/settings/language";
import { everythingWritten, openStore } from "../state/store";
import { App } from "./App";
import { getStage, setStage, setStartStatus } from "./stage";

/** So long the page's own picture stands: most starts are over sooner than a loading screen is drawn. */
const patienceMillis = 800;

const root = createRoot(document.getElementById("root") as HTMLElement);

function draw(Game?: ComponentType) {
  root.render(
    <StrictMode>
      <App Game={Game} />
    </StrictMode>,
  );
}

/** A new player reads what comes first while the game is still on its way. */
async function greet() {
  await restoreLanguage();
  prepareLanguageQuestion();
  setStage("new");
  draw();
}

/** The first questions have theirs in the page; all others come with the game. */
async function areStylesThere() {
  const styles = document.querySelector<HTMLLinkElement>('link[rel=stylesheet][href^="./"]');
  if (!styles) return true;
  if (!styles.sheet) {
    await new Promise((settled) => {
      for (const outcome of ["load", "error"]) styles.addEventListener(outcome, settled);
    });
  }
  // Where a host gives a page instead, browsers tell no error: the styles are there, but without rules.
  return Boolean(styles.sheet?.cssRules.length);
}

/** What a new player has answered isn't asked again by the page that takes this one's place. */
async function keepAnswers() {
  await openStore();
  await everythingWritten();
}

/** Without a connection it takes until all can be had, and then the page is loaded anew. */
async function untilGameArrives() {
  try {
    const [{ Game }, { startApp }] = await Promise.all([import("./Game"), import("./startApp")]);
    if (await areStylesThere()) return { Game, startApp };
  } catch (error) {
    if (!isMissingScript(error)) throw error;
  }
  const status = "waiting for a connection";
  setStartStatus(status);
  document.querySelector(".starting p")?.replaceChildren(status);
  await scriptsAnswer("meta[name=soon]");
  if (getStage() === "new") await keepAnswers().catch(console.error);
  loadAnew();
  return new Promise<never>(() => {});
}

async function play() {
  const { Game, startApp } = await untilGameArrives();
  const late = new Promise<void>((isLate) => {
    device.timers.after(getStage() === "new" ? 0 : patienceMillis, isLate);
  });
  await Promise.race([startApp(), late]).finally(() => draw(Game));
}

async function start() {
  if (document.documentElement.dataset.start === "first") {
    // Some browsers forget what the game spoke, but not the game.
    if (!(await isGameKept())) await greet();
    window.fetchGame?.();
  }
  await play();
}

installDevice(browserDevice());
// The texts take a first start longest.
expectLanguage();
void start();
