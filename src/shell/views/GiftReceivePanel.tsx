/*
 * Lets the player receive a gift by two codes: the panel shows the player's own, and a scanner
 * laid over it reads one from another phone. A code that is found goes to receiveGift, and the
 * scanner closes.
 */
import { useState } from "react";
import { translateText } from "../../text/translate";
import { HelpOverlayFrame } from "../../ui/HelpOverlayFrame";
import { LabeledIconButton } from "../../ui/LabeledIconButton";
import { receiveGift, receiverCode } from "../gift";
import { closeCard } from "../pages";
import { CodeScannerView } from "./CodeScannerView";
import styles from "./Gift.module.css";
import { GiftCode } from "./GiftCode";

/** Shows a friend's phone for whom the gift shall be, then takes it. */
export function GiftReceivePanel() {
  // The scanner is mounted only while this is true, and the state goes when the panel does.
  const [scannerOpen, setScannerOpen] = useState(false);
  const closeScanner = () => setScannerOpen(false);
  return (
    <HelpOverlayFrame
      label={translateText("Show QR Code")}
      onBackdropTap={() => closeCard("GiftReceivePanel")}
      extraLayers={
        scannerOpen && (
          <CodeScannerView
            onClose={closeScanner}
            onFound={(code) => {
              // Only the scanner is closed here; the panel stays until its backdrop is tapped.
              receiveGift(code);
              closeScanner();
            }}
          />
        )
      }
    >
      <GiftCode code={receiverCode()} />
      <div className={styles.scan}>
        {translateText("Open QR Scanner")}
        <LabeledIconButton
          sign="scan"
          label={translateText("open QR code scanner")}
          onTap={() => setScannerOpen(true)}
        />
      </div>
    </HelpOverlayFrame>
  );
}
