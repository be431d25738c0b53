import styles from "./Sign.module.css";
import { shapeOfVector, vectorsFile } from "./vectorShapes";

interface VectorImageProps {
  /** As the records have it, with or without an ending. */
  readonly name: string;
  /** Any CSS length; without one the image is as tall as the text around it. */
  readonly size?: string;
  /** What a screen reader says; leave it out where a text beside the image says the same. */
  readonly label?: string;
  readonly className?: string;
}

/** An image of one colour, which is that of the text. */
export function VectorImage({ name, size, label, className = "" }: VectorImageProps) {
  const id = name.replace(/\.svg$/, "");
  const shape = shapeOfVector(id);
  return (
    <svg
      className={`${styles.sign} ${className}`}
      viewBox="0 0 512 512"
      style={size ? { width: size, height: size } : undefined}
      role="img"
      aria-label={label}
      aria-hidden={!label}
    >
      {shape ? <path {...shape} /> : <use href={`${vectorsFile}#${id}`} />}
    </svg>
  );
}
