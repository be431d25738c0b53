import styles from "./Sign.module.css";

interface VectorImageProps {
  /** As the records have it, with or without an ending. */
  readonly name: string;
  /** Any CSS length; without one the image is as tall as the text around it. */
  readonly size?: string;
  /** What a screen reader says; leave it out where a text beside the image says the same. */
  readonly label?: string;
  readonly className?: string;
}

const file = `${import.meta.env.BASE_URL}assets/vectors.svg`;

/** An image of one colour, which is that of the text. */
export function VectorImage({ name, size, label, className = "" }: VectorImageProps) {
  return (
    <svg
      className={`${styles.sign} ${className}`}
      viewBox="0 0 512 512"
      style={size ? { width: size, height: size } : undefined}
      role="img"
      aria-label={label}
      aria-hidden={!label}
    >
      <use href={`${file}#${name.replace(/\.svg$/, "")}`} />
    </svg>
  );
}
