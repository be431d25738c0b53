import { useEffect, useState } from "react";
import { pictureStem } from "../../catalogue/pictureStem";
import { device } from "../../device/device";
import { waitForPicture } from "./latePictures";
import styles from "./Picture.module.css";

interface PictureProps {
  /** The file name under the game's pictures, with or without an ending. */
  readonly name: string;
  /** What a screen reader says; leave it out where a text beside the picture says the same. */
  readonly label?: string;
  readonly className?: string;
  /** For long lists: it loads when it is scrolled near. */
  readonly lazy?: boolean;
}

/** Keep the browser from forgetting a picture; by their full addresses. */
const kept = new Map<string, HTMLImageElement>();

function addressOf(stem: string) {
  return `${import.meta.env.BASE_URL}assets/${stem}.webp`;
}

function fullAddressOf(stem: string) {
  return new URL(addressOf(stem), document.baseURI).href;
}

/**
 * A picture as a CSS image. A page that shows a few pictures hundreds of times names each once in a custom property:
 * that takes a quarter of the time.
 */
export function pictureInStyle(name: string) {
  return `url("${fullAddressOf(pictureStem(name))}")`;
}

/** A slow phone shows the screen itself first. */
const restMillis = 600;

/** Soon loads the pictures that a screen will show next, so that none of them appears late. */
export function preloadPictures(names: () => readonly string[]) {
  return device.timers.after(restMillis, () => {
    for (const stem of names().map(pictureStem)) {
      if (stem) keep(fullAddressOf(stem));
    }
  });
}

function keep(address: string) {
  if (kept.has(address)) return;
  const image = new Image();
  image.src = address;
  kept.set(address, image);
}

/** Keeps at hand what a view shows, so that it has its pictures at once when it is drawn again. */
export function keepPicturesOf(view: Element) {
  for (const { src, loading } of view.getElementsByTagName("img")) {
    if (loading === "eager") keep(src);
  }
}

/** A picture of the game, or a tile with initials for one that hasn't arrived or is not drawn yet. */
export function Picture({ name, label = "", className = "", lazy = false }: PictureProps) {
  const [failed, setFailed] = useState<string>();
  const stem = pictureStem(name);
  if (stem === "" || failed === stem) {
    return <Initials stem={stem} label={label} className={className} setFailed={setFailed} />;
  }
  return (
    <img
      className={`${styles.picture} ${className}`}
      src={addressOf(stem)}
      alt={label}
      loading={lazy ? "lazy" : "eager"}
      draggable={false}
      onError={() => setFailed(stem)}
    />
  );
}

interface InitialsProps {
  readonly stem: string;
  readonly label: string;
  readonly className: string;
  readonly setFailed: (stem?: string) => void;
}

function Initials({ stem, label, className, setFailed }: InitialsProps) {
  useEffect(() => {
    if (stem) return waitForPicture(addressOf(stem), () => setFailed());
  }, [stem, setFailed]);
  const role = label ? { role: "img", "aria-label": label } : { "aria-hidden": true };
  return (
    <span className={`${styles.tile} ${className}`} {...role}>
      {initials(stem)}
    </span>
  );
}

function initials(stem: string) {
  return stem
    .split("_")
    .map((word) => word.charAt(0).toUpperCase())
    .join("")
    .slice(0, 3);
}
