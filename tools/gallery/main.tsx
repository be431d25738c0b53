import "@fontsource-variable/chivo";
import "../../src/app/theme.css";
import "../../src/app/titleFont.css";
import { StrictMode } from "react";
import { createRoot } from "react-dom/client";
import { supportedLanguages } from "../../src/content/settings/languages";
import { browserDevice } from "../../src/device/browser/browserDevice";
import { memoryDevice } from "../../src/device/memoryDevice";
import { openGame } from "../../src/rules/engine";
import { selectLanguage } from "../../src/rules/settings/language";
import { Gallery } from "./Gallery";
import { giveTheGalleryItsGame } from "./game";

// A game of its own in memory: whoever looks at the gallery keeps his own.
const { clock, timers, visibility, translationFiles } = browserDevice();
await openGame({ ...memoryDevice(), clock, timers, visibility, translationFiles });
giveTheGalleryItsGame();
Object.assign(globalThis, { game: { selectLanguage, supportedLanguages } });

createRoot(document.getElementById("root") as HTMLElement).render(
  <StrictMode>
    <Gallery />
  </StrictMode>,
);
