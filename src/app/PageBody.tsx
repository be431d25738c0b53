import { useCallback, useLayoutEffect, useRef } from "react";
import { isNavigationHidden, isPageUsable, skillOfPage } from "../navigation/navigation";
import { eventOfPage, pageTitle } from "../navigation/pageTitle";
import { darkSkillColour } from "../player/levels/skills";
import { getCurrentPage } from "../state/pages";
import type { AppState } from "../state/types";
import { afterNextFrame } from "../ui/afterNextFrame";
import { ErrorBoundary } from "../ui/ErrorBoundary";
import { shieldFromSecondTap } from "../ui/overlays/tapShield";
import { letGoOfFocus } from "../ui/overlays/useModalFrame";
import { useGame } from "../ui/useGame";
import styles from "./GameScreen.module.css";
import { pageScreens } from "./screens";
import { UnbuiltPage } from "./UnbuiltPage";

const mountainColour = "#04275c";

/** What lies behind the page, so that it is known before it is read. */
function pageColour() {
  const skill = skillOfPage();
  if (skill) return darkSkillColour(skill);
  const page = getCurrentPage();
  return page === "mountain_expedition" ? mountainColour : eventOfPage(page)?.colour;
}

/** What a page without a colour or picture of its own lies on. */
const grounds: { readonly [Page in AppState]?: "leather" | "cloth" | "wood" } = {
  inventory: "leather",
  journal: "leather",
  equipment: "cloth",
  home: "wood",
  shop: "wood",
  trading: "wood",
};

/** The current page. */
export function PageBody() {
  const page = useGame(getCurrentPage);
  const colour = useGame(pageColour);
  const isAlone = useGame(isNavigationHidden);
  const isUsable = useGame(isPageUsable);
  const body = useRef<HTMLElement>(null);
  const keepBody = useCallback((element: HTMLElement) => {
    body.current = element;
    return letGoOfFocus;
  }, []);
  const shownPage = useRef(page);
  useLayoutEffect(() => {
    if (shownPage.current === page || !body.current) return;
    shownPage.current = page;
    shieldFromSecondTap(body.current);
    // Whoever listens or types goes on from the top of the new page.
    return afterNextFrame(() => body.current?.focus({ preventScroll: true }));
  }, [page]);
  const Page = pageScreens[page] ?? UnbuiltPage;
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
          <Page />
        </ErrorBoundary>
      </div>
    </main>
  );
}
