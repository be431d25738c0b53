import { type ReactNode, useState } from "react";
import { giftCode } from "../../rules/shop/gift";
import { showMessage } from "../../state/notices";
import { closeCard } from "../../state/pages/pages";
import { translateText } from "../../text/translate";
import { LabeledIconButton } from "../../ui/buttons/LabeledIconButton";
import { HelpCard } from "../../ui/overlays/HelpCard";
import { HelpOverlayFrame } from "../../ui/overlays/HelpOverlayFrame";
import { LockableImage } from "../../ui/pictures/LockableImage";
import { Sign } from "../../ui/pictures/Sign";
import { CodeScannerView } from "./CodeScannerView";
import styles from "./Gift.module.css";
import { GiftCode } from "./GiftCode";

const wayToCode = ["menu", "settings", "moreSettings", "code"] as const;

/** Leads through passing a copy of Vanguard's Valor to a friend's phone. */
export function GiftSharePage() {
  const [scannerOpen, setScannerOpen] = useState(false);
  const [code, setCode] = useState<string>();
  const found = (receiver: string) => {
    showMessage(translateText("QR code detected"));
    setCode(giftCode(receiver));
    setScannerOpen(false);
  };
  const title = translateText("Share this item with a friend!");
  return (
    <HelpOverlayFrame
      label={title}
      onBackdropTap={() => closeCard("GiftSharePage")}
      extraLayers={scannerOpen && <CodeScannerView onClose={() => setScannerOpen(false)} onFound={found} />}
    >
      <HelpCard dark title={title}>
        <Step title="Step 1">
          {translateText("Have your friend open their app to the QR code in the settings menu:")}
          <span className={styles.way}>
            (
            {wayToCode.map((sign, index) => (
              <span key={sign} className={styles.way}>
                {index > 0 && <Sign name="arrow" size="calc(2 * var(--h))" />}
                <Sign name={sign} size="calc(3 * var(--h))" />
              </span>
            ))}
            )
          </span>
        </Step>
        <Step title="Step 2">
          <span className={styles.scanStep}>
            {translateText("Click this button and scan your friend's QR code")}
            <LabeledIconButton
              sign="scan"
              label={translateText("open QR code scanner")}
              onTap={() => setScannerOpen(true)}
            />
          </span>
        </Step>
        <LockableImage locked={code === undefined}>
          <Step title="Step 3">{translateText("Have your friend scan the QR code below:")}</Step>
        </LockableImage>
      </HelpCard>
      {code && <GiftCode code={code} />}
    </HelpOverlayFrame>
  );
}

function Step({ title, children }: { readonly title: string; readonly children: ReactNode }) {
  return (
    <section className={styles.step}>
      <h3 className={styles.heading}>{translateText(title)}</h3>
      {children}
    </section>
  );
}
