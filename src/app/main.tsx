import "@fontsource-variable/chivo";
import "./theme.css";
import "./titleFont.css";
import { StrictMode } from "react";
import { createRoot } from "react-dom/client";
import { device } from "../device/device";
import { App } from "./App";
import { watchNotices } from "./noticeBoard";
import { startApp } from "./startApp";

/** So long the page's own picture stands: most starts are over sooner than a loading screen is drawn. */
const patienceMillis = 800;

function draw() {
  createRoot(document.getElementById("root") as HTMLElement).render(
    <StrictMode>
      <App />
    </StrictMode>,
  );
}

/** The page's own picture needs no styles, so they come after it; but WebKit runs scripts without waiting for them. */
function stylesThere() {
  const styles = document.querySelector<HTMLLinkElement>('link[rel=stylesheet][href^="./"]');
  if (styles && !styles.sheet) return new Promise((there) => styles.addEventListener("load", there));
}

watchNotices();
const started = startApp();
const late = new Promise<void>((isLate) => {
  device.timers.after(patienceMillis, isLate);
});
void Promise.race([started, late]).finally(stylesThere).finally(draw);
