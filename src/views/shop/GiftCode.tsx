import { useMemo } from "react";
import { randomBelow } from "../../device/chance";
import { device } from "../../device/device";
import styles from "./Gift.module.css";
import { QrCodeView } from "./QrCodeView";

function randomLightColour() {
  return `rgb(${[0, 1, 2].map(() => 155 + randomBelow(100, device.chance)).join(" ")})`;
}

/** A code in colours of its own, drawn anew with each code. */
export function GiftCode({ code }: { readonly code: string }) {
  const [colour, eyeColour] = useMemo(() => [code, code].map(randomLightColour), [code]);
  return (
    <div className={styles.code}>
      <QrCodeView text={code} colour={colour ?? ""} eyeColour={eyeColour ?? ""} />
    </div>
  );
}
