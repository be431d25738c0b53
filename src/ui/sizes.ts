export type DeviceType = "Mobile" | "Tablet";

let usableScreenWidth = 390;
let usableScreenHeight = 844;

/** The frame tells its own size; what is measured in script follows from it. */
export function setUsableScreenSize(width: number, height: number) {
  usableScreenWidth = width;
  usableScreenHeight = height;
}

export function percentOfScreenWidth(percent: number) {
  return (usableScreenWidth * percent) / 100;
}

export function percentOfScreenHeight(percent: number) {
  return (usableScreenHeight * percent) / 100;
}

/** The size in pixels of a text of the nominal size; 14 is common body text. */
export function scaledFontSize(nominalSize: number) {
  return (usableScreenHeight / 200) * (nominalSize / 3);
}

/** Taller than 20:9, where some screens take a narrower layout. */
export function isVeryTallScreen() {
  return percentOfScreenHeight(45) > percentOfScreenWidth(100);
}

export function deviceType(): DeviceType {
  return usableScreenWidth < 600 ? "Mobile" : "Tablet";
}
