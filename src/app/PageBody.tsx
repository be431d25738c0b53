import {
  Activity,
  memo,
  type RefObject,
  useCallback,
  useInsertionEffect,
  useLayoutEffect,
  useRef,
} from "react";
import { isNavigationHidden, isPageUsable } from "../navigation/navigation";
import { eventOfPage, pageTitle } from "../navigation/pageTitle";
import { darkSkillColour, skillWithPage } from "../player/levels/skills";
import { getCurrentPage } from "../state/pages";
import type { AppState } from "../state/types";
import { formattingLocale } from "../text/translate";
import { afterNextFrame } from "../ui/afterNextFrame";
import { ErrorBoundary } from "../ui/ErrorBoundary";
import { letGoOfFocus } from "../ui/overlays/useModalFrame";
import { useGame } from "../ui/useGame";
import styles from "./GameScreen.module.css";
import { layOutHidden } from "./layOutHidden";
import { pageScreens } from "./screens";
import { usePressedPage } from "./usePressedPage";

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

/** The current page, and out of sight the one that a finger is about to open. */
export function PageBody() {
  const current = useGame(getCurrentPage);
  const pressed = usePressedPage(current);
  const shownPage = useRef(current);
  const pages = pressed ? [current, pressed] : [current];
  return pages.map((page) => (
    <Activity key={page} mode={page === current ? "visible" : "hidden"}>
      <Page page={page} isAhead={page !== current} shownPage={shownPage} locale={formattingLocale()} />
    </Activity>
  ));
}

interface PageProps {
  readonly page: AppState;
  /** Whether it is only drawn so that it opens at once. */
  readonly isAhead: boolean;
  /** The one that the player saw last. */
  readonly shownPage: RefObject<AppState>;
  /** Draws it anew in another language. */
  readonly locale: string;
}

const Page = memo(function Page({ page, isAhead, shownPage }: PageProps) {
  const colour = useGame(() => colourOf(page));
  const isAlone = useGame(isNavigationHidden);
  const isUsable = useGame(isPageUsable);
  const body = useRef<HTMLElement>(null);
  const keepBody = useCallback((element: HTMLElement) => {
    body.current = element;
    return letGoOfFocus;
  }, []);
  useLayoutEffect(() => {
    if (shownPage.current === page || !body.current) return;
    shownPage.current = page;
    // Screen readers and keyboards go on from the top of the new page.
    return afterNextFrame(() => body.current?.focus({ preventScroll: true }));
  }, [page, shownPage]);
  useInsertionEffect(() => {
    if (isAhead) queueMicrotask(layOutAhead);
  }, [isAhead]);
  const Screen = pageScreens[page];
  return (
    <main
      className={isAlone ? `${styles.body} ${styles.alone}` : styles.body}
      style={{ background: colour }}
      data-ahead={isAhead || undefined}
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
});

function layOutAhead() {
  const page = document.querySelector<HTMLElement>("main[data-ahead]");
  if (page) layOutHidden(page);
}
