import { useCallback, useLayoutEffect, useRef } from "react";
import type { AppState } from "../content/pages";
import { darkSkillColour, skillWithPage } from "../player/levels/skills";
import { isNavigationHidden, isPageUsable } from "../rules/navigation/navigation";
import { eventOfPage, pageTitle } from "../rules/navigation/pageTitle";
import { getCurrentPage } from "../state/pages/pages";
import { afterNextFrame } from "../ui/afterNextFrame";
import { letGoOfFocus } from "../ui/overlays/useModalFrame";
import { useGame } from "../ui/useGame";
import { ErrorBoundary } from "./ErrorBoundary";
import styles from "./GameScreen.module.css";
import { pageScreens } from "./screens";

const mountainColour = "#04275c";

/** The ground behind the page, by which players know it before they read. */
function colourOf(page: AppState) {
  const skill = skillWithPage(page);
  if (skill) return darkSkillColour(skill);
  return page === "mountain_expedition" ? mountainColour : eventOfPage(page)?.colour;
}

/** What a page without a colour or picture of its own lies on. */
const grounds: { readonly [Page in AppState]?: "leather" | "cloth" | "wood" | "stone" } = {
  inventory: "leather",
  journal: "leather",
  equipment: "cloth",
  home: "wood",
  shop: "wood",
  trading: "wood",
  bear_game: "wood",
  combat: "stone",
};

/** The current page. */
export function PageBody() {
  const page = useGame(getCurrentPage);
  const colour = useGame(() => colourOf(page));
  const isAlone = useGame(isNavigationHidden);
  const isUsable = useGame(isPageUsable);
  const body = useRef<HTMLElement>(null);
  const keepBody = useCallback((element: HTMLElement) => {
    body.current = element;
    return letGoOfFocus;
  }, []);
  const shownPage = useRef(page);
  useLayoutEffect(() => {
    if (shownPage.current === page) return;
    shownPage.current = page;
    // Screen readers and keyboards go on from the top of the new page.
    return afterNextFrame(() => body.current?.focus({ preventScroll: true }));
  }, [page]);
  const Screen = pageScreens[page];
  return (
    <main
      key={page}
      className={isAlone ? `${styles.body} ${styles.alone}` : styles.body}
      style={{ background: colour }}
      data-ground={grounds[page]}
      aria-label={pageTitle(page)}
      tabIndex={-1}
      ref={keepBody}
    >
      {!isUsable && <h1 className="only-spoken">{pageTitle(page)}</h1>}
      <div className={styles.page} inert={!isUsable}>
        <ErrorBoundary about={page}>
          <Screen />
        </ErrorBoundary>
      </div>
    </main>
  );
}
