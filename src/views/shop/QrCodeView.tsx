import { encodeQR } from "qr";
import { translateText } from "../../text/translate";
import styles from "./QrCodeView.module.css";

interface QrCodeViewProps {
  readonly text: string;
  readonly colour: string;
  /** The colour of the three corner marks by which a camera finds the code. */
  readonly eyeColour: string;
}

const eyeSize = 7;

/** A square QR code on the ground on which it lies. */
export function QrCodeView({ text, colour, eyeColour }: QrCodeViewProps) {
  // The library always draws a margin, the ground here is one already.
  const rows = encodeQR(text, "raw", { ecc: "low", border: 1 })
    .slice(1, -1)
    .map((row) => row.slice(1, -1));
  const size = rows.length;
  const isEye = (x: number, y: number) =>
    (x < eyeSize && (y < eyeSize || y >= size - eyeSize)) || (x >= size - eyeSize && y < eyeSize);
  const path = (wanted: (x: number, y: number) => boolean) =>
    rows
      .flatMap((row, y) => row.map((dark, x) => (dark && wanted(x, y) ? `M${x} ${y}h1v1h-1z` : "")))
      .join("");
  return (
    <svg
      className={styles.code}
      viewBox={`0 0 ${size} ${size}`}
      role="img"
      aria-label={translateText("qr code")}
      shapeRendering="crispEdges"
    >
      <path d={path((x, y) => !isEye(x, y))} fill={colour} />
      <path d={path(isEye)} fill={eyeColour} />
    </svg>
  );
}
