import { type ReactNode, type RefObject, useLayoutEffect, useRef, useState } from "react";
import { translateText } from "../../text/translate";
import styles from "./HelpOverlayFrame.module.css";
import { useModalFrame } from "./useModalFrame";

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
  /** Lays the content at the bottom, with so many percent of the frame's height free below it. */
  readonly spaceBelow?: number;
  /** Lays the content above this part of the page, which stays in sight. */
  readonly above?: RefObject<HTMLElement | null>;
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
    above,
  } = props;
  const frame = useRef<HTMLDivElement>(null);
  const column = useRef<HTMLDivElement>(null);
  const spaceBelow = useSpaceFrom(above, frame) ?? props.spaceBelow;
  useModalFrame(frame, {
    close: onBackdropTap,
    goBack: props.onGoBack,
    isFree: (target) => passTapsThrough || !column.current?.contains(target),
  });
  return (
    <div
      className={styles.frame}
      style={{ background: backdropColour }}
      role="dialog"
      aria-modal
      aria-label={label}
      tabIndex={-1}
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

/** How far up the part of the page reaches, in percent of the frame's height. */
function useSpaceFrom(part: HelpOverlayFrameProps["above"], frame: RefObject<HTMLElement | null>) {
  const [space, setSpace] = useState<number>();
  useLayoutEffect(() => {
    if (!part?.current || !frame.current) return;
    const { bottom, height } = frame.current.getBoundingClientRect();
    setSpace((100 * (bottom - part.current.getBoundingClientRect().top)) / height);
  }, [part, frame]);
  return part && space;
}
