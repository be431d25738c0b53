import { Fragment } from "react";
import { HelpCard } from "../../ui/overlays/HelpCard";
import { Picture } from "../../ui/pictures/Picture";
import styles from "./ExplainerBlocks.module.css";

interface ExplainerBlock {
  readonly name: string;
  readonly picture: string;
  readonly colour: string;
  readonly text: string;
}

/** A card of things that belong together, each with its colour, picture and rule; the names stand in one column. */
export function ExplainerBlocks({ blocks }: { readonly blocks: readonly ExplainerBlock[] }) {
  return (
    <HelpCard>
      <div className={styles.blocks}>
        {blocks.map(({ name, picture, colour, text }) => (
          <Fragment key={name}>
            <span className={styles.bar} style={{ background: colour }} />
            <Picture name={picture} className={styles.picture} />
            <h2 className={styles.name}>{name}</h2>
            <p className={styles.text}>{text}</p>
          </Fragment>
        ))}
      </div>
    </HelpCard>
  );
}
