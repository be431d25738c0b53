import type { CSSProperties, ReactNode } from "react";
import type { SkillId } from "../../content/progression/types";
import { skillForId } from "../../player/levels/skills";
import type { Success } from "../../state/notices";
import { tones } from "../../text/colours";
import { tintOnTile } from "../legibleColour";
import styles from "./Celebration.module.css";
import { Flash } from "./Flash";
import { Rays } from "./Rays";

interface CelebrationProps {
  readonly success: Success;
  /** In whose colour a new level shines. */
  readonly skill?: SkillId;
}

const colours: Readonly<Record<Success, string>> = {
  opening: tones.good,
  level: "#ffffff",
  lastLevel: "#ffc020",
  find: "#ff41e7",
};

function lightOf({ success, skill }: CelebrationProps) {
  const own = success === "level" ? skillForId(skill)?.colour : undefined;
  return { "--light": own ? tintOnTile(own) : colours[success] } as CSSProperties;
}

/** The light behind the text that tells of a success. It stands in the text's own element, before its words. */
export function Celebration(props: CelebrationProps) {
  const { success } = props;
  return (
    <span className={styles.light} style={lightOf(props)}>
      {success === "opening" ? <span className={styles.ring} /> : <Rays className={styles.rays} />}
    </span>
  );
}

/** What is greatest shines around the whole page too, and is noticed from the corner of the eye. */
export function PageShine(props: CelebrationProps): ReactNode {
  const isGreat = props.success === "find" || props.success === "lastLevel";
  return isGreat && <span className={styles.page} style={lightOf(props)} aria-hidden />;
}

/** The glow around a tile that tells of a success, and a light that runs over it once. */
export function TileShine({ afterMillis, ...props }: CelebrationProps & { readonly afterMillis: number }) {
  return (
    <span className={styles.tile} style={lightOf(props)} aria-hidden>
      <Flash afterMillis={afterMillis} />
    </span>
  );
}
