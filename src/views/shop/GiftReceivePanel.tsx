import { useState } from "react";
import { receiveGift, receiverCode } from "../../rules/shop/gift";
import { closeCard } from "../../state/pages/pages";
import { translateText } from "../../text/translate";
import { LabeledIconButton } from "../../ui/buttons/LabeledIconButton";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { CodeScannerView } from "./CodeScannerView";
import styles from "./Gift.module.css";
import { GiftCode } from "./GiftCode";

/** Shows a friend's phone for whom the gift shall be, then takes it. */
export function GiftReceivePanel() {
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
