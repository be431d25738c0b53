import {
  type MouseEvent,
  type ReactNode,
  type RefObject,
  useEffect,
  useLayoutEffect,
  useRef,
  useState,
} from "react";
import { translateText } from "../../text/translate";
import { afterNextFrame } from "../afterNextFrame";
import { beckoningButton } from "../buttons/beckoning";
import type { SignName } from "../pictures/signs";
import { bringIntoSight } from "../sizes";
import styles from "./HelpOverlayFrame.module.css";
import { isSeenThrough } from "./isSeenThrough";
import { letGoOfFocus, useModalFrame } from "./useModalFrame";

interface HelpOverlayFrameProps {
  /** What a screen reader calls the overlay. */
  readonly label: string;
  /** The card and what follows it, from top to bottom. */
  readonly children: ReactNode;
  /** Further overlays and parts above the card. */
  readonly extraLayers?: ReactNode;
  readonly backdropColour?: string;
  /** Runs on a tap beside the content and on Escape. */
  readonly onBackdropTap?: () => void;
  /** Runs on Escape and the phone's way back where a tap beside the content does nothing. */
  readonly onGoBack?: () => void;
  /** Lets a tap on the content count as one beside it, unless it meets a control. */
  readonly passTapsThrough?: boolean;
  /** The signs of buttons that glow under the card because of what it tells: a tap on one closes it and counts. */
  readonly pointsTo?: { readonly signs: readonly SignName[]; readonly close: () => void };
  /** Lays the content at the bottom, with so many percent of the frame's height free below it. */
  readonly spaceBelow?: number;
  /** Lays the content above this part of the page, which stays in sight. */
  readonly above?: RefObject<HTMLElement | null>;
  /** Only for a frame that stays drawn, so that it opens at once: whether it is hidden now. */
  readonly isClosed?: boolean;
}

/** The dimmed page that every overlay, card and dialog of the game lies on. */
export function HelpOverlayFrame(props: HelpOverlayFrameProps) {
  const {
    label,
    children,
    extraLayers,
    backdropColour,
    onBackdropTap,
    passTapsThrough = false,
    pointsTo,
    above,
    isClosed,
  } = props;
  const frame = useRef<HTMLDivElement>(null);
  const column = useRef<HTMLDivElement>(null);
  const spaceBelow = useSpaceFrom(above, frame) ?? props.spaceBelow;
  const behaviour = {
    goBack: onBackdropTap ?? props.onGoBack,
    isFree: (tap: globalThis.MouseEvent) => passTapsThrough || isSeenThrough(frame, tap),
    tapBeside: (tap: globalThis.MouseEvent) => {
      const button = pointsTo && isSeenThrough(frame, tap) && beckoningButton(pointsTo.signs, tap);
      if (!button) return onBackdropTap?.();
      pointsTo.close();
      button.click();
    },
  };
  useModalFrame(frame, behaviour, !isClosed);
  useEffect(() => {
    if (isClosed) return;
    return afterNextFrame(() => {
      if (!column.current) return;
      bringIntoSight(column.current);
      letKeysScroll(column.current);
    });
  }, [isClosed]);
  const [isDrawnAhead] = useState(isClosed);
  useEffect(() => {
    // The browser would lay out the hidden column only when it opens.
    if (isDrawnAhead) column.current?.getBoundingClientRect();
  }, [isDrawnAhead]);
  return (
    <div
      className={styles.frame}
      style={{ background: backdropColour }}
      {...(isClosed
        ? { "data-closed": true }
        : { role: "dialog", "aria-modal": true, "aria-label": label, tabIndex: -1 })}
      // Before a frame that stays drawn is hidden with the tapped button in it.
      onClickCapture={isClosed === undefined ? undefined : letGoAfterTap}
      ref={frame}
    >
      <div className={styles.scroller}>
        <div
          className={styles.column}
          style={{ marginBottom: spaceBelow === undefined ? undefined : `calc(${spaceBelow} * var(--h))` }}
          ref={column}
        >
          {children}
        </div>
      </div>
      {onBackdropTap && (
        <button type="button" className={styles.goBack} onClick={onBackdropTap}>
          {translateText("Go back (button)")}
        </button>
      )}
      {extraLayers}
    </div>
  );
}

/** On a tall phone, a long text is higher than the page; not every browser lets keys reach by itself what scrolls. */
function letKeysScroll({ parentElement: scroller }: Element) {
  if (scroller && scroller.scrollHeight > scroller.clientHeight) scroller.tabIndex = 0;
}

/** After a key (`detail` 0), `useModalFrame` returns the focus to where it was. */
function letGoAfterTap({ detail }: MouseEvent) {
  if (detail > 0) letGoOfFocus();
}

/** How far up the part of the page reaches, in percent of the frame's height. */
function useSpaceFrom(part: HelpOverlayFrameProps["above"], frame: RefObject<HTMLElement | null>) {
  const [space, setSpace] = useState<number>();
  useLayoutEffect(() => {
    if (!part) return;
    const measure = () => {
      if (!part.current || !frame.current) return;
      const { bottom, height } = frame.current.getBoundingClientRect();
      setSpace((100 * (bottom - part.current.getBoundingClientRect().top)) / height);
    };
    measure();
    // A window of another shape, as on a split screen.
    window.addEventListener("resize", measure);
    return () => window.removeEventListener("resize", measure);
  }, [part, frame]);
  return part && space;
}
