import { useState } from "react";
import styles from "./Picture.module.css";

interface PictureProps {
  /** The file name under the game's pictures, with or without an ending. */
  readonly name: string;
  /** What a screen reader says; leave it out where a text beside the picture says the same. */
  readonly label?: string;
  readonly className?: string;
}

const missing = new Set<string>();

/** A picture of the game, or a tile with initials for one that is not drawn yet. */
export function Picture({ name, label = "", className = "" }: PictureProps) {
  const [, setFailed] = useState("");
  const stem = name.replace(/\.(png|svg)$/, "");
  if (missing.has(stem)) {
    const role = label ? { role: "img", "aria-label": label } : { "aria-hidden": true };
    return (
      <span className={`${styles.tile} ${className}`} {...role}>
        {initials(stem)}
      </span>
    );
  }
  return (
    <img
      className={`${styles.picture} ${className}`}
      src={`${import.meta.env.BASE_URL}assets/${stem}.webp`}
      alt={label}
      draggable={false}
      onError={() => {
        missing.add(stem);
        setFailed(stem);
      }}
    />
  );
}

function initials(stem: string) {
  return stem
    .split("_")
    .map((word) => word.charAt(0).toUpperCase())
    .join("")
    .slice(0, 3);
}
