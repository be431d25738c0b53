import "@fontsource-variable/chivo";
import "./theme.css";
import "./titleFont.css";
import { StrictMode } from "react";
import { createRoot } from "react-dom/client";
import { App } from "./App";
import { watchNotices } from "./noticeBoard";
import { startApp } from "./startApp";

watchNotices();
void startApp();

createRoot(document.getElementById("root") as HTMLElement).render(
  <StrictMode>
    <App />
  </StrictMode>,
);
