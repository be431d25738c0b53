import { useEffect, useRef, useState } from "react";
import { device } from "../../device/device";
import { translateText } from "../../text/translate";
import { LoadingSpinner } from "../../ui/bars/LoadingSpinner";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import styles from "./CodeScannerView.module.css";

interface CodeScannerViewProps {
  /** Hears of one code only: a camera sees the same one many times a second. */
  readonly onFound: (text: string) => void;
  readonly onClose: () => void;
}

/** What the camera sees, until there is a code in it. */
export function CodeScannerView({ onFound, onClose }: CodeScannerViewProps) {
  const video = useRef<HTMLVideoElement>(null);
  const latest = useRef(onFound);
  latest.current = onFound;
  const [isRefused, setIsRefused] = useState(false);
  useEffect(() => {
    let isOver = false;
    const found = (text: string) => {
      if (isOver) return;
      isOver = true;
      latest.current(text);
    };
    const scan = device.codeScanner.scan(video.current as HTMLVideoElement, found);
    scan.then(
      (stop) => isOver && stop(),
      () => setIsRefused(true),
    );
    return () => {
      isOver = true;
      scan.then(
        (stop) => stop(),
        () => {},
      );
    };
  }, []);
  return (
    <HelpOverlayFrame
      label={translateText("QR Scanner")}
      backdropColour="#000000"
      onBackdropTap={onClose}
      passTapsThrough
    >
      <div className={styles.waiting} role="status">
        {isRefused ? translateText("The camera can't be used.") : <LoadingSpinner />}
      </div>
      <video className={styles.view} ref={video} playsInline muted />
    </HelpOverlayFrame>
  );
}
