import type { ComponentProps } from "react";
import { Picture } from "../../ui/pictures/Picture";
import styles from "./TitlePage.module.css";

/** Stroke widths and how much of each shows: together they make a glow. */
const outlines = [
  [5, 0.13],
  [4, 0.2],
  [3, 0.2],
  [2, 0.53],
  [1, 1],
] as const;

/** What a new player sees first of the game, and what lies below it. */
export function TitlePage({ children, ...frame }: ComponentProps<"div">) {
  return (
    <div className={styles.page} {...frame}>
      <Picture name="app_icon.png" className="title-picture" />
      <GameTitle />
      {children}
    </div>
  );
}

/** The game's name in the light of its rings. */
function GameTitle() {
  return (
    <h1 className={styles.title}>
      <span className="only-spoken">Osrel Wilds</span>
      <svg className={styles.letters} viewBox="0 0 300 60" aria-hidden="true">
        <defs>
          <radialGradient
            id="title-rings"
            gradientUnits="userSpaceOnUse"
            cx="150"
            cy="45"
            r="65"
            spreadMethod="repeat"
          >
            <stop offset="0" stopColor="#fa33ce" />
            <stop offset="0.5" stopColor="#54e6e6" />
            <stop offset="1" stopColor="#f33c6c" />
          </radialGradient>
        </defs>
        {outlines.map(([width, opacity]) => (
          <text key={width} x="150" y="42" stroke="url(#title-rings)" strokeWidth={width} opacity={opacity}>
            Osrel Wilds
          </text>
        ))}
        <text x="150" y="42" className={styles.fill}>
          Osrel Wilds
        </text>
      </svg>
    </h1>
  );
}
